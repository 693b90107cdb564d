/*
 * Raises the opacity of its children from 0 to 1 after mounting, or at once if less motion is
 * wanted.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** Fades its children in, for content that replaces other content. */
export function FadeIn({ children, duration = 100 }: { children: ReactNode; duration?: number }) {
  const isMotionReduced = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0));
  // If the duration or the motion setting changes, a new timing goes on from the present opacity,
  // not from 0. New children alone don't fade in again; that takes a new mount, such as through
  // another `key`.
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: 1,
      duration: isMotionReduced ? 0 : duration,
      easing: Easing.cubic,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [opacity, isMotionReduced, duration]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
