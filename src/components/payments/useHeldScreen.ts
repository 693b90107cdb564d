import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

/** Whether a navigation action goes back by one screen, by the header, the phone's back key or a swipe. */
const isStepBack = ({ type, payload }: { type: string; payload?: object }) =>
  type === 'GO_BACK' || (type === 'POP' && (payload as { count?: number } | undefined)?.count === 1);

/**
 * Keeps the customer from leaving a screen by accident. `ask` asks for a confirmation, and resolves if they want to
 * leave. The navigation then goes on, but a single step back calls `stepBack` instead, if the screen has one. Returns
 * a function that ends the hold and then runs its argument; only the first call counts.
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
