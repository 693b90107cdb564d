import { useEffect, useEffectEvent, useRef } from 'react';
import { getSession } from '@/core/session/onLogout';
import { askToStop, sayUnconfirmed } from './dialogs';
import { useHeldScreen } from './useHeldScreen';

type Options = {
  /** Asks whether to stop the payment. Rejects if the customer stays. */
  ask?: () => Promise<void>;
  /** Called for a single step back, in place of going to the screen before. */
  stepBack?: () => void;
  /** Tells the customer that the outcome is unknown, after something else closed the screen, such as the app lock. */
  sayInterrupted?: () => Promise<void>;
};

/** One attempt to pay, as long as the calling component lives. It keeps the customer on the screen and ends once. */
export function usePaymentAttempt({
  ask = askToStop,
  stepBack,
  sayInterrupted = sayUnconfirmed,
}: Options = {}) {
  const isOver = useRef(false);
  const release = useHeldScreen(async () => {
    await ask();
    isOver.current = true;
  }, stepBack);

  const interrupt = useEffectEvent(() => void sayInterrupted());
  useEffect(() => {
    const session = getSession();
    return () => {
      if (!isOver.current && session === getSession()) interrupt();
      isOver.current = true;
    };
  }, []);

  return {
    isOver: () => isOver.current,
    /** Ends the attempt. Returns false if it had ended before. */
    end() {
      const isFirst = !isOver.current;
      isOver.current = true;
      return isFirst;
    },
    /** Lets the customer leave the screen, and runs the next step. */
    release,
  };
}
