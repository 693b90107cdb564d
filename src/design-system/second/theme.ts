import { Platform } from 'react-native';
import { scales } from './tokens/scales';
import { shadows } from './tokens/shadows';
import { colors, colorsCommon, colorsDark } from './tokens/themeColors';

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
