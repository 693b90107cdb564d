import { StyleSheet } from 'react-native';
import { useDynamicValue } from '@/design-system/first';
import { Circle, Path, Svg } from '@/design-system/svg';
import { colors, colorsDark } from '@/design-system/tokens';

const LIGHT = { hill: colors.purple100, near: colors.pink100 };
const DARK = { hill: colorsDark.purple200, near: colorsDark.pink100 };

/** The background picture of the prize draw's cards and screens. Texts can stand on it. */
export function MagicArt() {
  const { hill, near } = useDynamicValue(LIGHT, DARK);
  return (
    <Svg
      viewBox="0 0 360 120"
      width={0}
      height={0}
      style={styles.fill}
      {...{ preserveAspectRatio: 'xMaxYMax slice' }}
    >
      <Path d="M150 120c20-52 70-78 120-70s80-12 90-36v106z" fill={hill} />
      <Path d="M230 120c14-30 48-44 78-38s44-6 52-16v54z" fill={near} />
    </Svg>
  );
}

/** The sign of the prize draw, beside or above its titles. */
export function MagicStars() {
  const color = useDynamicValue(colors.gold300, colorsDark.gold700);
  return (
    <Svg viewBox="0 0 80 30" width={56} height={21}>
      <Path d="M64 1l4 10 10 4-10 4-4 10-4-10-10-4 10-4z" fill={color} />
      <Path d="M10 7l2.5 6 6 2.5-6 2.5-2.5 6-2.5-6-6-2.5 6-2.5z" fill={color} />
      <Circle cx={35} cy={24} r={3} fill={color} />
    </Svg>
  );
}

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
