import { usePreventRemove, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

/**
 * Holds the customer on a screen that shouldn't be left lightly, by whatever way back. `ask` resolves for those who
 * leave all the same. The function that comes back ends the hold and then does what it is given; only the first one counts.
 */
export function useHeldScreen(ask: () => Promise<void>) {
  const { dispatch } = useNavigation();
  const [leave, setLeave] = useState<() => void>();
  const isAsking = useRef(false);
  const release = (then: () => void) => setLeave((first: (() => void) | undefined) => first ?? then);

  usePreventRemove(!leave, ({ data }) => {
    if (isAsking.current) return;
    isAsking.current = true;
    const stay = () => {
      isAsking.current = false;
    };
    ask().then(() => release(() => dispatch(data.action)), stay);
  });
  useEffect(() => leave?.(), [leave]);
  return release;
}
