import { useEffect } from 'react';
import type { Animated } from 'react-native';
import { useReducedMotion } from '../display/useReducedMotion';

/** Plays an animation again and again while the component is shown, except for people who asked for less motion. */
export function useLoop(animation: Animated.CompositeAnimation) {
  const isReduced = useReducedMotion();
  useEffect(() => {
    if (isReduced) return;
    animation.start();
    return () => animation.reset();
  }, [animation, isReduced]);
}
