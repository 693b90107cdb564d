import * as brand from './BrandColors';
import type { defaultVariables } from './defaultVariables';

export const baseVariables = {
  typography: {
    fontFamily: {
      WorkSans: {
        base: 'WorkSans-Regular',
        thin: 'WorkSans-Thin',
        extraLight: 'WorkSans-ExtraLight',
        light: 'WorkSans-Light',
        regular: 'WorkSans-Regular',
        medium: 'WorkSans-Medium',
        semibold: 'WorkSans-SemiBold',
        bold: 'WorkSans-Bold',
        extraBold: 'WorkSans-ExtraBold',
        black: 'WorkSans-Black',
      },
      Aeonik: { bold: 'Aeonik-Bold' },
    },
  },
};

/** One colour in place of a palette of ten shades. */
export const ten = (color: string): string[] => Array.from({ length: 10 }, () => color);

const textStyle = (fontFamily: string, fontSize: number, lineHeight: number) => ({
  fontFamily,
  fontSize,
  lineHeight,
  color: brand.MIDNIGHT,
});

/** The brand's design roles. */
export function basePresets({
  color,
  typography,
  space,
  font,
}: typeof defaultVariables & typeof baseVariables) {
  const { WorkSans, Aeonik } = typography.fontFamily;
  return {
    color: {
      primary: ten(brand.PURPLE),
      secondary: ten(brand.CYAN),
      tertiary: ten(brand.PINK),
      success: ten(brand.APPLE),
      warning: ten(brand.GOLD),
      danger: ten(brand.RED),
      normal: [...color.gray.slice(0, 5), ...brand.BRAND_GRAY],
      backdrop: ten(brand.MIDNIGHT),
      midnight: ten(brand.MIDNIGHT),
      purple: ten(brand.PURPLE),
      light: ten(brand.LIGHT_TINT),
      midTint: ten(brand.MID_TINT),
      jewel: brand.JEWEL,
      white: brand.WHITE,
      black: brand.BLACK,
      pink: brand.PINK,
      disabled: brand.DARK_GRAY,
    },
    typography: {
      fontFamily: {
        base: WorkSans.base,
        light: WorkSans.light,
        regular: WorkSans.regular,
        semibold: WorkSans.semibold,
        bold: Aeonik.bold,
      },
      fontSize: { xLarge: font.size[5] },
      fontWeight: { thin: '300', light: '400', regular: '500', semibold: '600', bold: '700' },
      color: {
        header: color.gray[0],
        title: brand.MIDNIGHT,
        paragraph: brand.MIDNIGHT,
        primary: brand.PURPLE,
        highlight: brand.PURPLE,
      },
      title1: textStyle(Aeonik.bold, 34, 45),
      title2: textStyle(Aeonik.bold, 28, 42),
      title3: textStyle(Aeonik.bold, 22, 32),
      title4: textStyle(Aeonik.bold, 18, 26),
      headline: textStyle(WorkSans.semibold, 16, 24),
      subhead: textStyle(WorkSans.regular, 15, 22),
      body: textStyle(WorkSans.regular, 16, 24),
      footnote: textStyle(WorkSans.regular, 13, 22),
      caption: textStyle(WorkSans.regular, 12, 18),
      label: textStyle(Aeonik.bold, 14, 18),
    },
    input: {
      color: {
        normal: brand.PURPLE,
        focus: brand.BLUE_RIBBON,
        error: brand.MAROON_FLUSH,
        success: brand.JEWEL,
        disabled: brand.LIGHT_TINT,
      },
    },
    canvas: { background: brand.BRAND_GRAY[0], highlight: brand.BRAND_GRAY[1] },
    border: {
      radius: { base: space[2], medium: space[3], large: space[5] },
      color: brand.BRAND_GRAY[1],
    },
    navigation: { barColor: brand.WHITE, label: '#9A91AC' },
    card: { background: `${brand.MIDNIGHT}08` },
    select: { background: brand.WHITE },
    notification: {
      information: brand.BLUE_RIBBON,
      success: brand.JEWEL,
      warning: brand.GOLD,
      error: brand.MAROON_FLUSH,
    },
    modalOverlay: { backgroundColor: `${brand.BLACK}B3` },
  };
}
