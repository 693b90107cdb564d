import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

/**
 * A request that is sent once for any number of presses. Its screen can't be left before the answer, for which nobody
 * waits longer than the request's own limit. It resolves to what leads on from there, if anything does.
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
