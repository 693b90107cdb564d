import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type ColorMode, useColorModeValue } from '@/design-system/mode/colorMode';
import { Svg } from '@/design-system/svg';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';

export type IllustrationProps = {
  width?: number;
  height?: number;
  /** The mode of the background, if it stays the same in both modes of the app. */
  mode?: ColorMode;
  /** The name for screen readers, which skip an illustration without one. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The colours of illustrations by their role, so that one drawing serves both modes. */
const palettes = {
  light: {
    /** The shape behind everything. */
    ground: colors.purple75,
    /** Objects in the background. */
    faint: colors.purple100,
    /** Paper, screens, whatever is white in the world. */
    paper: colorsCommon.brandWhite,
    /** Writing on paper. */
    line: colors.purple100,
    purple: colors.purple800,
    cyan: colors.cyan400,
    cyanDeep: colors.cyan500,
    pink: colors.pink300,
    pinkDeep: colors.pink500,
    accent: colors.gold300,
    brand: colorsCommon.brandPrimaryPurple as string,
    /** The letters of logos. */
    ink: colors.grey1000,
  },
  dark: {
    ground: colorsDark.purple100,
    faint: colorsDark.purple200,
    paper: colorsDark.purple900,
    line: colorsDark.purple800,
    purple: colorsDark.purple400,
    cyan: colorsDark.cyan700,
    cyanDeep: colors.cyan500,
    pink: colorsDark.pink700,
    pinkDeep: colorsDark.pink500,
    accent: colorsDark.gold700,
    brand: colorsCommon.brandWhite as string,
    ink: colorsCommon.brandWhite,
  },
};

export type Palette = { [Name in keyof typeof palettes.light]: string };

/** Makes an illustration of a drawing in a box of the given size, which is also its size on screens. */
export const illustration = (boxWidth: number, boxHeight: number, draw: (palette: Palette) => ReactNode) =>
  function Illustration({ width = boxWidth, height = boxHeight, mode, ...props }: IllustrationProps) {
    const appMode = useColorModeValue();
    const palette = palettes[mode ?? appMode];
    return (
      <Svg viewBox={`0 0 ${boxWidth} ${boxHeight}`} width={width} height={height} {...props}>
        {draw(palette)}
      </Svg>
    );
  };
