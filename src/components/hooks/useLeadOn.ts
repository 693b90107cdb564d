import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * Returns a function that runs the next step after an answer: at once if the calling screen is in front, otherwise
 * when the customer comes back to it. The step never runs if the screen was closed.
 */
export function useLeadOn() {
  const [next, setNext] = useState<() => void>();
  useFocusEffect(
    useCallback(() => {
      if (!next) return;
      setNext(undefined);
      next();
    }, [next]),
  );
  return (step: () => void) => setNext(() => step);
}
