import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';
import { useReducedMotion } from '../display/useReducedMotion';

/** A movement that repeats itself. */
export type Motion = {
  /** The milliseconds of one round. */
  duration: number;
  property: 'opacity' | 'rotate' | 'translateX' | 'translateY';
  /** The property's value at a moment of the round, between 0 and 1. */
  at: (moment: number) => number | string;
};

const STEPS = 40;

/** The moments whose values the phone or the browser joins by straight lines. */
export const MOMENTS = Array.from({ length: STEPS + 1 }, (_, step) => step / STEPS);

/** Whether endless animations play: only in front, and not for people who asked for less motion. */
export const useIsMoving = () => {
  const isReduced = useReducedMotion();
  return useIsScreenInFront() && !isReduced;
};
