/*
 * Draws a ring whose angle derives from one animated value between 0 and 1.
 */
import { useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { useLoop } from './useLoop';

function createMotion() {
  const turn = new Animated.Value(0);
  // Linear, so equal times give equal angles: 225 of 900 ms is 90 degrees.
  const round = Animated.timing(turn, {
    toValue: 1,
    duration: 900,
    easing: Easing.linear,
    useNativeDriver: Platform.OS !== 'web',
  });
  // Both ends look the same, so a new round begins without a jump.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return { rotate, animation: Animated.loop(round) };
}

/** A ring that turns. */
export function Spinner() {
  const styles = useStyles();
  // The initialiser runs once per mounted ring, so later renders keep the same value and
  // animation.
  const [{ rotate, animation }] = useState(createMotion);
  useLoop(animation);
  return <Animated.View style={[styles.ring, { transform: [{ rotate }] }]} aria-hidden />;
}

const useStyles = makeDynamicStyles(() => ({
  ring: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 5,
    borderColor: DynamicValue(colors.purple100, colorsDark.grey500),
    borderTopColor: DynamicValue(colorsCommon.brandPrimaryPurple, colorsCommon.brandWhite),
  },
}));
