/*
 * Turns a motion into a view that repeats it on phones. One animated value runs from 0 to 1 in
 * each round, and the motion's own function decides what the view shows.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { MOMENTS, useIsMoving, type Motion } from './motion';

/** A view that repeats a motion while the screen is in front. */
export function Moving({ motion, style, ...others }: ViewProps & { motion: Motion }) {
  const { duration, property, at } = motion;
  const [time] = useState(() => new Animated.Value(0));
  const isMoving = useIsMoving();
  useEffect(() => {
    if (!isMoving) return undefined;
    const round = Animated.timing(time, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const loop = Animated.loop(round);
    loop.start();
    // Puts time back to 0, so a view at rest shows `at(0)`.
    return () => loop.reset();
  }, [time, duration, isMoving]);
  // After 400 of 800 ms time is 0.5, which gives `at(0.5)`.
  const value = time.interpolate({ inputRange: MOMENTS, outputRange: MOMENTS.map(at) as number[] });
  const moved = property === 'opacity' ? { opacity: value } : { transform: [{ [property]: value }] };
  return <Animated.View {...others} style={[style, moved]} />;
}
