/*
 * Draws a fixed picture of circles, squiggles and stars in a 360 by 240 view box. It fills its
 * parent, and `slice` scales the drawing until it covers the whole area, cropping what overflows
 * at the right or the bottom.
 */
import { StyleSheet } from 'react-native';
import { Circle, Path, Svg } from '@/design-system/svg';
import { colors } from '@/design-system/tokens';

/** The decoration behind a payment that has won the prize draw. */
export const WinArt = () => (
  <Svg
    viewBox="0 0 360 240"
    width={0}
    height={0}
    style={styles.fill}
    {...{ preserveAspectRatio: 'xMinYMin slice' }}
  >
    <Circle cx={330} cy={10} r={120} fill={colors.purple700} fillOpacity={0.5} />
    <Circle cx={20} cy={250} r={90} fill={colors.purple900} fillOpacity={0.5} />
    <Path
      d="M150 30c16-14 30 12 46-2s30 12 46-2"
      stroke={colors.pink300}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Path d="M24 74c10-10 20 8 30-2" stroke={colors.cyan400} strokeWidth={3} strokeLinecap="round" />
    <Path d="M120 64l4 10 10 4-10 4-4 10-4-10-10-4 10-4z" fill={colors.gold300} />
    <Path d="M332 206l4 10 10 4-10 4-4 10-4-10-10-4 10-4z" fill={colors.gold300} />
    <Circle cx={92} cy={36} r={4} fill={colors.cyan400} />
    <Circle cx={232} cy={96} r={4} fill={colors.pink300} />
  </Svg>
);

/**
 * The percentages give the picture its size, as the `width` and `height` props are 0. Absolute
 * positioning keeps it out of the layout.
 */
const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
