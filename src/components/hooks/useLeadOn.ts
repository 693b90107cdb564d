import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * For what follows on the calling screen once an answer has come: at once, or when the customer comes back to the screen.
 * Whoever has closed it isn't bothered.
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
