import { StyleSheet } from 'react-native';
import { useDynamicValue } from '@/design-system/first';
import { Circle, Path, Rect, Svg } from '@/design-system/svg';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';

const LIGHT = { ground: colors.purple800, near: colors.purple900, far: colors.purple700 };
const DARK = { ground: colors.purple900, near: colorsDark.purple100, far: colors.purple800 };

const white = colorsCommon.brandWhite;

/** Props for texts on a card, since the card doesn't grow with the phone's font size. */
export const printed = { numberOfLines: 1, adjustsFontSizeToFit: true, maxFontSizeMultiplier: 1.2 };

/** The card's picture: hills, with the brand's logo at the top and the card scheme's logo at the bottom. */
export function CardArt() {
  const { ground, near, far } = useDynamicValue(LIGHT, DARK);
  return (
    <Svg viewBox="0 0 320 200" width={0} height={0} style={styles.fill}>
      <Rect width={320} height={200} fill={ground} />
      <Path d="M0 74c64-40 122-34 176 2s104 32 144-4v128H0z" fill={far} fillOpacity={0.45} />
      <Path d="M0 150c52-32 108-30 160-4s110 24 160-10v64H0z" fill={near} fillOpacity={0.75} />
      <Path d="M0 150c52-32 108-30 160-4s110 24 160-10" stroke={colors.pink300} strokeOpacity={0.35} />
      {/* The brand's logo, in its colours for a purple background. */}
      <Circle cx={235.9} cy={34.4} r={17} stroke={white} strokeWidth={9.8} />
      <Path d="M241.3 39.9l12 12" stroke={colors.pink300} strokeWidth={9.8} strokeLinecap="round" />
      <Path
        d="M269.2 17.5l17 33.9 17-33.9"
        stroke={white}
        strokeWidth={9.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={267} cy={170} r={17} fill={colors.red500} />
      <Circle cx={291} cy={170} r={17} fill={colors.gold400} />
      <Path d="M279 157.96a17 17 0 0 1 0 24.08a17 17 0 0 1 0-24.08z" fill={colors.gold500} />
    </Svg>
  );
}

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
