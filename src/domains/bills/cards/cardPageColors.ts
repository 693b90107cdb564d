/*
 * Pairs a light and a dark palette for a page with card fields, a save option and a button. The
 * light object supplies the type and the dark one is declared with it, so both have the same keys
 * and a colour added to one must be added to the other before the code compiles.
 */
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';

const { brandMidnight, brandPrimaryPurple, brandWhite } = colorsCommon;

export type CardPageColors = typeof light;

/**
 * Widening every token to string keeps literal colour types out of CardPageColors, so that the
 * dark palette may hold other values under the same keys.
 */
const light = {
  page: brandWhite as string,
  underline: brandPrimaryPurple as string,
  outline: colors.grey100 as string,
  field: brandWhite as string,
  text: brandMidnight as string,
  placeholder: colors.grey400 as string,
  label: colors.cyan1000 as string,
  valid: colors.green500 as string,
  invalid: colors.red500 as string,
  saveLabel: colors.grey800 as string,
  saveOutline: colors.grey500 as string,
  saveFill: colors.cyan500 as string,
  saveTick: brandWhite as string,
  button: colors.cyan400 as string,
  buttonText: colors.cyan1000 as string,
};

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

export const cardPageColors = { light, dark };
