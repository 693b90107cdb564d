import { useEffect, useState } from 'react';

/** Shows placeholders for a moment when the partners change, while their logos load. */
export function usePlaceholders(areThereAtFirst: boolean) {
  const [areShown, setShown] = useState(areThereAtFirst);
  useEffect(() => {
    if (!areShown) return;
    const timer = setTimeout(() => setShown(false), 200 + Math.random() * 400);
    return () => clearTimeout(timer);
  }, [areShown]);
  return [areShown, () => setShown(true)] as const;
}
