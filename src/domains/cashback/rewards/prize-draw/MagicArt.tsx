import { StyleSheet } from 'react-native';
import { useDynamicValue } from '@/design-system/first';
import { Circle, Path, Svg } from '@/design-system/svg';
import { colors, colorsDark } from '@/design-system/tokens';

const LIGHT = { hill: colors.purple100, near: colors.pink100, star: colors.gold300 };
const DARK = { hill: colorsDark.purple200, near: colorsDark.pink100, star: colorsDark.gold400 };

/** The background picture of the prize draw's cards and screens. */
export function MagicArt() {
  const { hill, near, star } = useDynamicValue(LIGHT, DARK);
  return (
    <Svg
      viewBox="0 0 360 120"
      width={0}
      height={0}
      style={styles.fill}
      {...{ preserveAspectRatio: 'xMinYMin slice' }}
    >
      <Path d="M150 120c20-52 70-78 120-70s80-12 90-36v106z" fill={hill} />
      <Path d="M230 120c14-30 48-44 78-38s44-6 52-16v54z" fill={near} />
      <Path d="M318 14l4 10 10 4-10 4-4 10-4-10-10-4 10-4z" fill={star} />
      <Path d="M262 20l2.5 6 6 2.5-6 2.5-2.5 6-2.5-6-6-2.5 6-2.5z" fill={star} />
      <Circle cx={288} cy={40} r={3} fill={star} />
    </Svg>
  );
}

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
