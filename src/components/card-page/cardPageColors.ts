/*
 * Assigns design tokens to the roles that colours play on the card page, once for light and once
 * for dark mode. The page's script turns each key into a CSS variable, so `underline` becomes
 * `--underline` in the stylesheet; a renamed key must be renamed there too.
 */
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';

const { brandMidnight, brandPrimaryPurple, brandWhite } = colorsCommon;

/**
 * The keys of this object define `CardPageColors`, so a role added here must also be given a dark
 * colour.
 */
const light = {
  page: brandWhite,
  underline: brandPrimaryPurple,
  outline: colors.grey100,
  field: brandWhite,
  text: brandMidnight,
  placeholder: colors.grey400,
  label: colors.cyan1000,
  valid: colors.green500,
  invalid: colors.red500,
  saveLabel: colors.grey800,
  saveOutline: colors.grey500,
  saveFill: colors.cyan500,
  saveTick: brandWhite,
  button: colors.cyan400,
  buttonText: colors.cyan1000,
};

/** The card page's colours by their role. */
export type CardPageColors = Record<keyof typeof light, string>;

const dark: CardPageColors = {
  page: colorsDark.grey100,
  underline: brandWhite,
  outline: colorsDark.grey300,
  field: colorsDark.grey175,
  text: colorsDark.grey800,
  placeholder: colorsDark.grey500,
  label: brandWhite,
  valid: colorsDark.green500,
  invalid: colorsDark.red500,
  saveLabel: colorsDark.grey800,
  saveOutline: colorsDark.grey600,
  saveFill: colorsDark.cyan700,
  saveTick: colorsDark.cyan50,
  button: colorsDark.cyan700,
  buttonText: colorsDark.grey25,
};

/**
 * The keys equal the component's resolved colour modes, which index this record directly.
 */
export const cardPageColors: Record<'light' | 'dark', CardPageColors> = { light, dark };
