import { useEffect, useEffectEvent, useState } from 'react';
import { useIsSeen } from './useIsSeen';

/** The milliseconds for which content waits for an answer above it. */
const PATIENCE = 2000;

export type Part = {
  name: string;
  /** Its height isn't known yet. */
  isLoading?: boolean;
};

const none: readonly string[] = [];

/**
 * Takes the parts of a screen, and returns the names of those that wait for their first answer. A part that loads again
 * later, such as after "Try again", isn't among them, so that nothing below it disappears.
 *
 * `late` has the parts whose answer was too late for their place. Show these below everything else, so that the content
 * beneath them needn't wait and never moves under a finger. They get their place back once the customer has left the
 * screen.
 */
export function useLate(parts: readonly Part[]) {
  const isSeen = useIsSeen();
  const [late, setLate] = useState(none);
  if (!isSeen && late !== none) setLate(none);

  const [answered, setAnswered] = useState(none);
  const isNew = ({ name }: Part) => !answered.includes(name);
  const namesOf = (some: readonly Part[]) => some.filter(isNew).map(({ name }) => name);
  const loading = namesOf(parts.filter(({ isLoading }) => isLoading));
  const ready = namesOf(parts.filter(({ isLoading }) => !isLoading));
  if (ready.length > 0) setAnswered([...answered, ...ready]);

  const isWaiting = isSeen && loading.some((name) => !late.includes(name));
  const goOn = useEffectEvent(() => setLate([...new Set([...late, ...loading])]));
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => goOn(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return { loading, late };
}

/**
 * The same for one part of a screen. Once it is ready, the rows below it can be shown. If it is late, they are shown
 * without it, and it must no longer move them. `isLoading` is undefined until the wait begins.
 */
export function useShortWait(isLoading: boolean | undefined) {
  const { loading, late } = useLate(isLoading === undefined ? [] : [{ name: 'part', isLoading }]);
  const isLate = late.length > 0;
  return { isReady: loading.length === 0 || isLate, isLate };
}
