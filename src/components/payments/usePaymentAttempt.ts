import { useEffect, useEffectEvent, useRef } from 'react';
import { getSession } from '@/core/session/onLogout';
import { askToStop, sayUnconfirmed } from './dialogs';
import { useHeldScreen } from './useHeldScreen';

type Options = {
  /** Rejects for those who stay. */
  ask?: () => Promise<void>;
  /** Where one step back leads, if not to the screen before. */
  stepBack?: () => void;
  /** Tells those whom something else than their own will has taken away, such as the app lock. */
  sayInterrupted?: () => Promise<void>;
};

/** One attempt to pay, for as long as the calling component is there. It holds its screen and ends once. */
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
    /** False if the attempt was over already, however often its end is reported. */
    end() {
      const isFirst = !isOver.current;
      isOver.current = true;
      return isFirst;
    },
    /** Lets the customer go, and does what leads on. */
    release,
  };
}
