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

/** The same for one part of a screen. */
export const useIsLate = (isLoading: boolean) => useLate(isLoading ? ['part'] : none).length > 0;
