/*
 * Draws a card as an SVG whose shine and logo appear stroke by stroke when it mounts. Two animated
 * values hold how much of each line is still undrawn; the effect runs both down to zero together,
 * and DrawnLine receives them along with the full lengths.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { DrawnLine, useReducedMotion } from '@/components/display';
import { useDynamicValue } from '@/design-system/first';
import { Circle, Rect, Svg } from '@/design-system/svg';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';

/** The lengths of the two drawn lines, in the units of the SVG. */
const SHINE = 150;
/**
 * Has to cover the whole path of the mark: its two strokes measure √(9² + 17²) ≈ 19.2 each, about
 * 38.5 together.
 */
const MARK = 46;

type Props = { width?: number; height?: number; style?: StyleProp<ViewStyle> };

/** An animation that draws the logo and a shine on a new card, once. */
export function CardAnimation({ width = 150, height = 150, style }: Props) {
  const ground = useDynamicValue(colors.purple75, colorsDark.purple100);
  const isStill = useReducedMotion();
  // Created once and kept in state, so a new render doesn't put the lines back to undrawn.
  const [left] = useState(() => ({ shine: new Animated.Value(SHINE), mark: new Animated.Value(MARK) }));
  useEffect(() => {
    // With reduced motion the duration is 0, so the finished lines appear at once. Otherwise the
    // easing is symmetrical: after 500 of the 1000 ms, the shine has 75 of its 150 units left.
    const draw = (line: Animated.Value) =>
      Animated.timing(line, {
        toValue: 0,
        duration: isStill ? 0 : 1000,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: false,
      });
    const motion = Animated.parallel([draw(left.mark), draw(left.shine)]);
    motion.start();
    // Stops the timers on unmount, and before a changed motion setting starts a new run from
    // wherever the lines are.
    return () => motion.stop();
  }, [left, isStill]);
  return (
    <Svg viewBox="0 0 150 150" width={width} height={height} style={style}>
      <Circle cx={75} cy={75} r={70} fill={ground} />
      <Rect x={17} y={38} width={116} height={74} rx={11} fill={colors.purple800} />
      <DrawnLine
        d="M17 92c30-22 58-20 78-6s28 10 38 4"
        stroke={colors.pink300}
        strokeWidth={4}
        length={SHINE}
        left={left.shine}
      />
      <Rect x={30} y={52} width={19} height={15} rx={5} fill={colors.gold300} />
      <DrawnLine
        d="M98 52l9 17 9-17"
        stroke={colorsCommon.brandWhite}
        strokeWidth={6}
        length={MARK}
        left={left.mark}
      />
    </Svg>
  );
}
