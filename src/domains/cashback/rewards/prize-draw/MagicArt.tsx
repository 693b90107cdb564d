/*
 * Draws the two decorations of the prize draw, a background of circles and a group of stars, in
 * colours that follow the light or dark theme.
 */
import { StyleSheet } from 'react-native';
import { useDynamicValue } from '@/design-system/first';
import { Circle, Path, Svg } from '@/design-system/svg';
import { colors, colorsDark } from '@/design-system/tokens';

/**
 * Both themes need the same keys, since the picture picks one of these objects as a whole.
 */
const LIGHT = { purple: colors.purple100, pink: colors.pink100 };
const DARK = { purple: colorsDark.purple200, pink: colorsDark.pink100 };

/** The background picture of the prize draw's cards and screens. Texts can stand on it. */
export function MagicArt() {
  const { purple, pink } = useDynamicValue(LIGHT, DARK);
  return (
    <Svg
      viewBox="0 0 360 360"
      width={0}
      height={0}
      style={styles.fill}
      {...{ preserveAspectRatio: 'xMinYMin slice' }}
    >
      <Circle cx={330} cy={-4} r={84} fill={purple} />
      <Circle cx={364} cy={66} r={46} fill={pink} />
      <Circle cx={-8} cy={150} r={60} fill={purple} />
      <Circle cx={44} cy={196} r={20} fill={pink} />
      <Circle cx={250} cy={340} r={70} fill={purple} />
    </Svg>
  );
}

/** The sign of the prize draw, beside or above its titles. */
export function MagicStars() {
  // The stars' size keeps the ratio of the view box: 80 by 30 at a scale of 0.7 is 56 by 21.
  const color = useDynamicValue(colors.gold300, colorsDark.gold700);
  return (
    <Svg viewBox="0 0 80 30" width={56} height={21}>
      <Path d="M64 1l4 10 10 4-10 4-4 10-4-10-10-4 10-4z" fill={color} />
      <Path d="M10 7l2.5 6 6 2.5-6 2.5-2.5 6-2.5-6-6-2.5 6-2.5z" fill={color} />
      <Circle cx={35} cy={24} r={3} fill={color} />
    </Svg>
  );
}

/**
 * Lies over the whole parent without taking up room in its layout, so the parent's size has to
 * come from elsewhere. The picture covers that area from the top left corner: in a parent of 360
 * by 720 it is scaled by 2, and its right half is cut off.
 */
const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
