/*
 * Builds the two themes from which components take their colours, fonts and measures. The light
 * theme is a complete object, made when the module loads, and its shape defines the `Theme` type.
 * The dark theme is a set of overrides merged over it, made on the first request and then kept.
 * `getTheme` hands out the same object for a variant each time, which the style caches in
 * `makeStyles` rely on, as they use the theme object as their key.
 */
import { Dimensions } from 'react-native';
import { mergeDeep } from '../mergeDeep';
import { colors as tokens, colorsDark as darkTokens } from '../tokens';
import { brand, palette } from './palette';

const { action, primary } = brand;
const midnight = brand.backdrops.level0;

/** Makes a colour translucent, as an eight-digit one. */
function translucent(color: string, percent: number): string {
  // Scales 0 to 100 percent to 0 to 255: 80 gives 204, or CC, and 10 gives 25.5, which rounds to
  // 26, or 1A.
  const alpha = Math.round((percent * 255) / 100);
  // The padding keeps small values at two digits, so 1 percent ends in 03. The colour has to be a
  // six-digit one with its #, since the alpha is simply appended, and a percentage above 100 could
  // add a third digit.
  return color + alpha.toString(16).toUpperCase().padStart(2, '0');
}

/**
 * Fractions work too: 2 steps are 16 and half a step is 4.
 */
const spacing = (steps: number): number => steps * 8;

/**
 * The weight is part of the family name, so the style asks for the normal one. The `as const`
 * keeps the literal type that `fontWeight` needs in a style.
 */
const font = (fontFamily: string) => ({ fontFamily, fontWeight: 'normal' as const });

/**
 * One six-digit colour serves the whole notice: in full for icon and outline, at 10 percent for
 * the background.
 */
const notice = (color: string) => ({ background: translucent(color, 10), icon: color, outline: color });

/**
 * Background first, then text. Both are strings, so the compiler would not notice a swap.
 */
const badge = (backgroundColor: string, textColor: string) => ({ backgroundColor, textColor });

/**
 * A member added here becomes part of both themes, and the dark one keeps this value until it is
 * overridden in `buildDarkTheme`. The picture height is worked out once, from the window's width
 * at load: a width of 360 gives 202.5.
 */
export const lightTheme = {
  dark: false,
  spacing,
  roundness: spacing(2),
  screenMargin: spacing(2),
  opacity: 0.4,
  /** The height of a 16:9 picture across the whole window. */
  aspectRatioHeight: Dimensions.get('window').width / (16 / 9),
  fonts: {
    regular: font('WorkSans-Regular'),
    medium: font('WorkSans-Medium'),
    light: font('WorkSans-Light'),
    thin: font('WorkSans-Thin'),
  },
  colors: {
    accent: action,
    background: palette.lightTint,
    disabled: palette.codGray60,
    primary,
    surface: palette.white,
    text: midnight,
    // Both modes share these colours, which have to stand out on white and on black.
    error: tokens.red500,
    onSurface: palette.codGray60,
  },
  accordion: {
    icon: palette.cyan,
    outline: palette.cyan,
    title: { text: midnight },
    expanded: { title: { text: primary } },
  },
  alert: {
    error: notice(palette.maroonFlush),
    info: notice(palette.blueRibbon),
    success: notice(palette.jewel),
    warning: notice(palette.gold),
  },
  badge: {
    strong: {
      green: badge(tokens.green600, tokens.green50),
      cyan: badge(tokens.cyan600, tokens.cyan50),
      gold: badge(tokens.gold300, tokens.gold900),
      red: badge(tokens.red600, tokens.red50),
      grey: badge(tokens.grey200, tokens.grey900),
    },
    light: {
      green: badge(tokens.green200, tokens.green900),
      cyan: badge(tokens.cyan200, tokens.cyan900),
      gold: badge(tokens.gold200, tokens.gold900),
      red: badge(tokens.red200, tokens.red900),
      grey: badge(tokens.grey100, tokens.grey900),
    },
  },
  button: {
    contained: {
      backgroundColor: action,
      text: midnight,
      disabled: { backgroundColor: palette.grayOwl, text: translucent(midnight, 80) },
    },
    outlined: {
      borderColor: action,
      text: midnight,
      disabled: { borderColor: palette.grayOwl, text: translucent(palette.codGray, 60) },
    },
    text: {
      borderColor: action,
      text: midnight,
      disabled: { borderColor: translucent(action, 40), text: translucent(midnight, 20) },
    },
  },
  card: { background: palette.whiteOwl },
  checkbox: {
    outline: action,
    text: midnight,
    icon: palette.white,
    checked: { outline: action },
    disabled: { outline: palette.codGray60, text: palette.codGray60 },
  },
  iconButton: { icon: palette.cyan, iconPressed: translucent(palette.cyan, 30) },
  input: {
    background: palette.white,
    outline: palette.codGray10,
    /** The lower border and the cursor. */
    line: primary,
    disabled: {
      background: palette.whiteOwl,
      outline: palette.codGray10,
      outlineBottom: palette.codGray60,
      text: palette.codGray60,
    },
    error: { text: palette.rose, outline: palette.rose },
    hint: { text: palette.codGray70 },
    placeholder: { text: palette.codGray40 },
    success: { text: palette.jewel, outline: palette.jewel },
  },
  modal: { background: translucent(palette.codGray, 80) },
  pill: {
    background: palette.transparent,
    border: palette.brandeisBlue,
    label: midnight,
    active: { background: palette.brandeisBlue, label: palette.white },
  },
  radioButton: {
    outline: action,
    text: midnight,
    checked: { outline: action },
    disabled: { outline: palette.codGray60, text: palette.codGray60 },
  },
  switch: { background: { disabled: palette.codGray20, enabled: palette.cyan } },
  textLink: { outline: palette.cyan },
  toggleButtonGroup: {
    background: palette.codGray10,
    indicator: { background: palette.cyan },
    text: midnight,
    active: { text: palette.white },
  },
  typography: { body: midnight, heading: primary },
};

/**
 * Taken from the object without `as const`, so colours are plain strings and `dark` is a boolean,
 * which lets the dark theme have other values.
 */
export type Theme = typeof lightTheme;
export type ThemeVariant = 'light' | 'dark';

/**
 * Needs six digits, because the pressed icon button adds an alpha to it: 30 percent gives
 * #99C0FF4D.
 */
const paleBlue = '#99C0FF';

/**
 * Empty until the dark theme is first asked for. Replacing it later would make every style hook
 * build its dark styles again, since their caches look up the theme by identity.
 */
let darkTheme: Theme | undefined;

/**
 * Lists only what differs from light. Groups that are not named, such as `alert`, `badge` and
 * `modal`, keep their light values, and so do single members: a disabled input changes its
 * background and outline but keeps `outlineBottom` and `text`. The merge must leave `lightTheme`
 * itself unchanged, because that object is also handed out as the light theme.
 */
const buildDarkTheme = (): Theme =>
  mergeDeep(lightTheme, {
    dark: true,
    colors: { background: palette.codGray90, surface: palette.codGray, text: palette.white },
    accordion: { title: { text: palette.white }, expanded: { title: { text: palette.grape } } },
    button: {
      outlined: {
        text: palette.white,
        disabled: { borderColor: palette.codGray60, text: palette.codGray60 },
      },
      text: { text: palette.white },
    },
    card: { background: palette.codGray90 },
    checkbox: { text: palette.white },
    iconButton: { icon: paleBlue, iconPressed: translucent(paleBlue, 30) },
    input: {
      background: palette.codGray90,
      outline: palette.codGray80,
      line: darkTokens.purple500,
      disabled: { background: palette.codGray90, outline: palette.codGray90 },
    },
    pill: {
      border: palette.jordyBlue,
      label: palette.white,
      active: { background: palette.jordyBlue, label: midnight },
    },
    radioButton: { text: palette.white },
    textLink: { outline: palette.white },
    toggleButtonGroup: {
      background: '#373737',
      indicator: { background: paleBlue },
      text: '#aaaaaa',
      active: { text: midnight },
    },
    typography: { body: palette.white, heading: palette.white },
  });

/** Builds the dark theme when it is first used. */
export const getTheme = (variant: ThemeVariant = 'light'): Theme =>
  variant === 'light' ? lightTheme : (darkTheme ??= buildDarkTheme());
