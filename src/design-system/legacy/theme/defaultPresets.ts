import { defaultFontFamilies, type defaultVariables } from './defaultVariables';

/** The design roles beneath every legacy theme. */
export const defaultPresets = ({ color, space, font }: typeof defaultVariables) => ({
  background: color.white,
  foreground: color.black,
  color: {
    primary: color.purple,
    secondary: color.cyan,
    success: color.green,
    warning: color.orange,
    danger: color.red,
    info: color.blue,
    highlight: color.amber,
    normal: color.gray,
  },
  typography: {
    fontFamily: defaultFontFamilies,
    fontSize: { small: font.size[1], base: font.size[2], large: font.size[3] },
    lineHeight: { small: font.line[1], base: font.line[2], large: font.line[3] },
    fontWeight: { light: '200', regular: '400', bold: '600' },
    color: { title: color.gray[9], subtitle: color.gray[6], paragraph: color.gray[8] },
  },
  canvas: { background: color.gray[1] },
  border: {
    size: { thin: 1, regular: 2, thick: 4 },
    radius: { small: 1, base: 3, large: 6 },
    color: color.gray[3],
  },
  spacing: { xLarge: space[5], large: space[4], medium: space[3], small: space[2], xSmall: space[1] },
  screen: {
    phone: { minWidth: 240, maxWidth: 736 },
    tablet: { minWidth: 737, maxWidth: 1024 },
    desktop: { minWidth: 1025, maxWidth: 1599 },
    wide: { minWidth: 1600 },
  },
});
