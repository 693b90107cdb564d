import { useEffect, useState } from 'react';

/** The value as it was once it had stayed the same for a while. */
export function useDebounce<Value>(value: Value, delay = 500) {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}
