/*
 * Rotates an arrow by animating one number, 0 for closed and 1 for open, which is mapped to an
 * angle. A change of isOpen starts from wherever the number stands, so a quick second press turns
 * the arrow back from there.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from '@/components/display';
import { useTheme } from '@/design-system/first';
import { ChevronRightSmallIcon } from '@/design-system/icons';

/** Points to the right, or down while the accordion is open. */
export function Chevron({ isOpen }: { isOpen: boolean }) {
  const { accordion } = useTheme();
  const duration = useReducedMotion() ? 0 : 300;
  // Kept in state, so that later renders use the same value; it starts at the present position,
  // without a first turn.
  const [openness] = useState(() => new Animated.Value(Number(isOpen)));
  useEffect(() => {
    Animated.timing(openness, {
      toValue: Number(isOpen),
      duration,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [isOpen, duration, openness]);
  // After 150 of the 300 ms the number is 0.5 and the angle 45 degrees.
  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <ChevronRightSmallIcon color={accordion.icon} />
    </Animated.View>
  );
}
