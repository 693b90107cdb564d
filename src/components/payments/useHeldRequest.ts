import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

/**
 * Sends a request once for any number of presses. The customer can't leave the screen until the answer has come or
 * the request has timed out. `request` resolves to the next step, such as a move to another screen, or to nothing.
 */
export function useHeldRequest(request: () => Promise<(() => void) | undefined | void>) {
  const [isRunning, setRunning] = useState(false);
  const [leadOn, setLeadOn] = useState<() => void>();
  const isSent = useRef(false);
  usePreventRemove(isRunning, () => {});
  useEffect(() => {
    if (!leadOn) return;
    isSent.current = false;
    leadOn();
  }, [leadOn]);

  const send = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setRunning(true);
    let next: Awaited<ReturnType<typeof request>>;
    try {
      next = await request();
    } finally {
      setRunning(false);
      setLeadOn(() => () => next?.());
    }
  };
  return [send, isRunning] as const;
}
