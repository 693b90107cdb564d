import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

/** One step back, by the header, the phone's key or a swipe. */
const isStepBack = ({ type, payload }: { type: string; payload?: object }) =>
  type === 'GO_BACK' || (type === 'POP' && (payload as { count?: number } | undefined)?.count === 1);

/**
 * Holds the customer on a screen that shouldn't be left lightly, by whatever way back. `ask` resolves for those who
 * leave all the same. They go where they wanted, and one step back leads to `stepBack` if the screen has a step of its
 * own there. The function that comes back ends the hold and then does what it is given; only the first one counts.
 */
export function useHeldScreen(ask: () => Promise<void>, stepBack?: () => void) {
  const { dispatch } = useNavigation();
  const [leave, setLeave] = useState<() => void>();
  const isAsking = useRef(false);
  const release = (then: () => void) => setLeave((first: (() => void) | undefined) => first ?? then);

  usePreventRemove(!leave, ({ data: { action } }) => {
    if (isAsking.current) return;
    isAsking.current = true;
    const stay = () => {
      isAsking.current = false;
    };
    ask().then(() => release(() => (stepBack && isStepBack(action) ? stepBack() : dispatch(action))), stay);
  });

  useEffect(() => leave?.(), [leave]);
  return release;
}
