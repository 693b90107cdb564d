import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { MOMENTS, useIsMoving, type Motion } from './motion';

/** Plays a motion again and again while the screen is in front. Returns the style that moves. */
export function useLoop({ duration, property, at }: Motion) {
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
    return () => loop.reset();
  }, [time, duration, isMoving]);
  const value = time.interpolate({ inputRange: MOMENTS, outputRange: MOMENTS.map(at) as number[] });
  return property === 'opacity' ? { opacity: value } : { transform: [{ [property]: value }] };
}
