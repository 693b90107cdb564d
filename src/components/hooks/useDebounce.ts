import { useEffect, useState } from 'react';

/** The value, updated only once it has stayed the same for `delay` milliseconds. */
export function useDebounce<Value>(value: Value, delay = 500) {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}
