import { ten } from './basePresets';
import * as brand from './BrandColors';
import type { defaultVariables } from './defaultVariables';

const white = { color: brand.WHITE };

/** The changes of dark mode to the brand's design roles. */
export const darkPresets = ({ color }: typeof defaultVariables) => ({
  background: brand.BLACK,
  color: { primary: ten(brand.LIGHT_TINT), midnight: ten(brand.LIGHT_TINT) },
  typography: {
    color: {
      title: color.gray[1],
      paragraph: color.gray[2],
      primary: color.gray[0],
      highlight: brand.PINK,
    },
    title1: white,
    title2: white,
    title3: white,
    title4: white,
    headline: white,
    subhead: white,
    body: white,
    footnote: white,
    caption: white,
    label: white,
  },
  input: {
    color: {
      normal: brand.WHITE,
      focus: brand.CYAN,
      error: brand.ROSE,
      success: brand.APPLE,
      disabled: brand.LIGHT_TINT,
    },
  },
  canvas: { background: '#333333', highlight: '#464646' },
  border: { color: '#4a4a4a' },
  navigation: { barColor: brand.BLACK, label: '#8A8A8A' },
  card: { background: `${brand.WHITE}19` },
  select: { background: '#333333' },
  notification: {
    information: brand.PINK,
    success: brand.APPLE,
    warning: brand.GOLD,
    error: brand.MAROON_FLUSH,
  },
  modalOverlay: { backgroundColor: `${brand.BLACK}E6` },
});
