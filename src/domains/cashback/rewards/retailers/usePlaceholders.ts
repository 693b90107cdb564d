import { useEffect, useState } from 'react';

/** Placeholders stand for a moment in the place of other partners, whose logos arrive meanwhile. */
export function usePlaceholders(areThereAtFirst: boolean) {
  const [areShown, setShown] = useState(areThereAtFirst);
  useEffect(() => {
    if (!areShown) return;
    const timer = setTimeout(() => setShown(false), 200 + Math.random() * 400);
    return () => clearTimeout(timer);
  }, [areShown]);
  return [areShown, () => setShown(true)] as const;
}
