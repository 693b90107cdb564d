import { Platform } from 'react-native';
import { scales } from './tokens/scales';
import { shadows } from './tokens/shadows';
import { colors, colorsCommon, colorsDark } from './tokens/themeColors';

/** Screen width in points at which each named range begins. */
export const breakpoints = { xs: 0, sm: 480, md: 768, lg: 992, xl: 1280, superLarge: 2000, tvLike: 4000 };
export type Range = keyof typeof breakpoints;

const shared = {
  ...scales,
  platform: Platform.OS,
  globalStyle: { variants: shadows },
};
const plain = { white: '#ffffff', black: '#000000' } as const;

/** The themes for style sheets. Both modes share the sizes, but each has colours that the other lacks. */
export const lightTheme = Object.freeze({
  ...shared,
  colorMode: 'light',
  colors: { ...colors, ...colorsCommon, ...plain },
});
export const darkTheme = Object.freeze({
  ...shared,
  colorMode: 'dark',
  colors: { ...colorsDark, ...colorsCommon, ...plain },
});

export type Theme = typeof lightTheme | typeof darkTheme;
