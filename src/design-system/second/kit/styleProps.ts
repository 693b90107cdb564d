/*
 * Ties style property names to token scales: two lookup tables serve at run time, and types
 * derived from them check props at compile time. `StyleProps` looks up the scale of each name in
 * `scaleOf` and offers the values that `ScaledValue` allows for it. Aliases go through the same
 * `Value` type, so `px` accepts exactly what `paddingHorizontal` does. A property added to
 * `scaleOf` therefore becomes an accepted prop without another edit here.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { KitColor } from '../tokens/kitColors';
import type { scales } from '../tokens/scales';

/** The style properties that components take, each with the scale behind its `$` values, if it has one. */
export const scaleOf = {
  backgroundColor: 'colors',
  borderBottomColor: 'colors',
  borderColor: 'colors',
  borderLeftColor: 'colors',
  borderRightColor: 'colors',
  borderTopColor: 'colors',
  color: 'colors',
  outlineColor: 'colors',
  shadowColor: 'colors',
  textDecorationColor: 'colors',

  bottom: 'space',
  columnGap: 'space',
  flexBasis: 'space',
  gap: 'space',
  height: 'space',
  left: 'space',
  margin: 'space',
  marginBottom: 'space',
  marginHorizontal: 'space',
  marginLeft: 'space',
  marginRight: 'space',
  marginTop: 'space',
  marginVertical: 'space',
  maxHeight: 'space',
  maxWidth: 'space',
  minHeight: 'space',
  minWidth: 'space',
  padding: 'space',
  paddingBottom: 'space',
  paddingHorizontal: 'space',
  paddingLeft: 'space',
  paddingRight: 'space',
  paddingTop: 'space',
  paddingVertical: 'space',
  right: 'space',
  rowGap: 'space',
  top: 'space',
  width: 'space',

  borderBottomLeftRadius: 'radii',
  borderBottomRightRadius: 'radii',
  borderRadius: 'radii',
  borderTopLeftRadius: 'radii',
  borderTopRightRadius: 'radii',

  borderBottomWidth: 'borderWidths',
  borderLeftWidth: 'borderWidths',
  borderRightWidth: 'borderWidths',
  borderTopWidth: 'borderWidths',
  borderWidth: 'borderWidths',

  fontFamily: 'fonts',
  fontSize: 'fontSizes',
  fontWeight: 'fontWeights',
  letterSpacing: 'letterSpacings',
  lineHeight: 'lineHeights',
  opacity: 'opacity',

  alignContent: null,
  alignItems: null,
  alignSelf: null,
  aspectRatio: null,
  borderStyle: null,
  display: null,
  flex: null,
  flexDirection: null,
  flexGrow: null,
  flexShrink: null,
  flexWrap: null,
  fontStyle: null,
  justifyContent: null,
  overflow: null,
  position: null,
  textAlign: null,
  textDecorationLine: null,
  textTransform: null,
  userSelect: null,
  zIndex: null,
} as const;

/**
 * Every target has to be a key of `scaleOf`, since `StyleProps` hands it to `Value`, which takes
 * no other names. `as const` keeps the targets as literal types; widened to `string`, they would
 * no longer fit there.
 */
export const aliases = {
  bg: 'backgroundColor',
  bgColor: 'backgroundColor',
  h: 'height',
  w: 'width',
  p: 'padding',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  m: 'margin',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  rounded: 'borderRadius',
} as const;

type Scales = typeof scales;
/**
 * Turns the keys of a scale into `$` strings, so that a numeric key 4 becomes `$4`. The
 * intersection drops symbol keys, which a template literal type can't contain.
 */
type Token<Scale> = `$${keyof Scale & (string | number)}`;

/** A colour token has the same value in both modes. Dark mode has tokens of its own, such as `$darkGrey200`. */
export type ColorToken = `$${KitColor}` | '$white' | '$transparent';

/** The values that each scale's properties accept. Raw colours and fonts are left out on purpose. */
type ScaledValue = {
  colors: ColorToken | 'transparent';
  /**
   * The percentage pattern accepts `'50%'` but rejects `'50px'`, and `'auto'` is allowed for the
   * whole scale, for `gap` as much as for `margin`.
   */
  space: Token<Scales['space']> | number | 'auto' | `${number}%`;
  radii: Token<Scales['radii']> | number;
  borderWidths: Token<Scales['borderWidths']> | number;
  fonts: Token<Scales['fonts']>;
  fontSizes: Token<Scales['fontSizes']> | number;
  /**
   * React Native's own weights stay valid beside the tokens, so `'600'` and `$semibold` both pass.
   */
  fontWeights: Token<Scales['fontWeights']> | TextStyle['fontWeight'];
  letterSpacings: Token<Scales['letterSpacings']> | number;
  lineHeights: Token<Scales['lineHeights']> | number;
  opacity: Token<Scales['opacity']> | number;
};

type Scaled = typeof scaleOf;
/**
 * `padding` leads to `'space'` and so to the union for spaces. `flexDirection` leads to `null`,
 * which is no key of `ScaledValue`, and so falls through to React Native's own type for that
 * property.
 */
type Value<Name extends keyof Scaled> = Scaled[Name] extends keyof ScaledValue
  ? ScaledValue[Scaled[Name]]
  : (ViewStyle & TextStyle)[Name];

/** Style properties with `$` values, under their full names or their aliases. */
export type StyleProps = { [Name in keyof Scaled]?: Value<Name> } & {
  [Alias in keyof typeof aliases]?: Value<(typeof aliases)[Alias]>;
};
