import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useColorModeValue } from '@/design-system/mode';
import { Circle, Svg } from '@/design-system/svg';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { DrawnLine } from './DrawnLine';
import { useReducedMotion } from './useReducedMotion';

/** The length of the tick's line, in the units of the drawing. */
const LENGTH = 62;

/** A tick that draws itself once, as a sign of success. */
export function DrawnTick({ size = 120 }: { size?: number }) {
  const isDark = useColorModeValue() === 'dark';
  const isStill = useReducedMotion();
  const [left] = useState(() => new Animated.Value(LENGTH));
  useEffect(() => {
    const motion = Animated.timing(left, {
      toValue: 0,
      duration: isStill ? 0 : 300,
      delay: isStill ? 0 : 150,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [left, isStill]);
  return (
    <Svg viewBox="0 0 100 100" width={size} height={size}>
      <Circle cx={50} cy={50} r={48} fill={isDark ? colorsDark.green100 : colors.green50} />
      <Circle cx={50} cy={50} r={36} fill={isDark ? colorsDark.green500 : colors.green500} />
      <DrawnLine
        d="M35 51.5l10.5 10.5L66 40"
        stroke={isDark ? colorsDark.grey25 : colorsCommon.brandWhite}
        strokeWidth={7}
        length={LENGTH}
        left={left}
      />
    </Svg>
  );
}
