import { useEffect, useEffectEvent, useState } from 'react';
import { useIsSeen } from './useIsSeen';

/** The milliseconds for which content waits for an answer above it. */
const PATIENCE = 2000;

const none: readonly never[] = [];

/**
 * Takes the names of the sections that are loading, and returns those that were too late for their place. Show these
 * below everything else, so that the content beneath them needn't wait and never moves under a finger. They get their
 * place back once the customer has left the screen.
 */
export function useLate<Name extends string>(loading: readonly Name[]): readonly Name[] {
  const isSeen = useIsSeen();
  const [late, setLate] = useState<readonly Name[]>(none);
  if (!isSeen && late !== none) setLate(none);

  const isWaiting = isSeen && loading.some((name) => !late.includes(name));
  const goOn = useEffectEvent(() => setLate([...new Set([...late, ...loading])]));
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => goOn(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return late;
}

/**
 * The same for one part of a screen. Once it is ready, the rows below it can be shown. If it is late, they are shown
 * without it, and it must no longer move them.
 */
export function useShortWait(isLoading: boolean) {
  const isLate = useLate(isLoading ? ['part'] : none).length > 0;
  return { isReady: !isLoading || isLate, isLate };
}
