/*
 * Fades its children in after mounting, over 100 ms or without a transition when motion is
 * reduced.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from '@/components/display';

/** Something that takes the place of something else, and not with a jump. */
export function FadeIn({ children }: { children: ReactNode }) {
  const isMotionReduced = useReducedMotion();
  // State keeps the same animated value across renders; a new one each time would put the children
  // back to transparent.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: 1,
      duration: isMotionReduced ? 0 : 100,
      easing: Easing.cubic,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [opacity, isMotionReduced]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
