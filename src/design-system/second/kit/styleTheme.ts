import type { ComponentType } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { shadows } from '../tokens/shadows';
import type { StyleProps } from './styleProps';

export const DARK = 32;

/** What a component can be in. A record of a later state outranks those of all earlier ones together. */
export const states = {
  ':hover': 1,
  ':focus': 2,
  ':active': 4,
  ':checked': 8,
  ':disabled': 16,
  _dark: DARK,
} as const;

/** An icon of the icon set, or any other drawing or text that takes its size and colour. */
export type Drawing = ComponentType<{
  color?: string;
  width?: number;
  height?: number;
  title?: string;
  style?: StyleProp<ViewStyle & TextStyle & ImageStyle>;
}>;

/** Properties for the components inside, under the name by which they ask for them. */
export type Parts = { _icon?: StyleProps & { as?: Drawing } } & {
  [
    Name in
      | '_indicator'
      | '_listHeading'
      | '_sectionHeaderBackground'
      | '_spinner'
      | '_supportingText'
      | '_text'
      | '_trailingIcon'
  ]?: StyleProps;
};

export type StyleRecord = StyleProps &
  Parts & { [State in keyof typeof states]?: StyleRecord } & {
    /** Properties that the component gets unless its caller gives them. */
    props?: Record<string, unknown>;
  };

type Shadows = { [Name in keyof typeof shadows]?: `${keyof (typeof shadows)[Name] & number}` };
type Variants = Record<string, Record<string, StyleRecord>>;
type Choice<Values> = keyof Values extends 'true' | 'false' ? boolean : keyof Values;
type Choices<V> = { [Name in keyof V]?: Choice<V[Name]> };

/** The look of a component: a base, looks to choose from, and looks for choices that meet. */
export type Look<V> = StyleRecord & {
  variants?: V;
  compoundVariants?: readonly (Choices<NoInfer<V>> & { value: StyleRecord })[];
  defaultProps?: Choices<NoInfer<V>> & Shadows;
};

export type Resolved = {
  /** The sum of the states that it was worked out for. */
  state: number;
  style: ViewStyle & TextStyle & ImageStyle;
  props: Record<string, unknown>;
  parts: Parts;
};

/** Any look, with the styles that were already worked out from it. */
export type StyleTheme = StyleRecord & {
  variants?: Variants;
  compoundVariants?: readonly { value: StyleRecord }[];
  defaultProps?: Record<string, unknown>;
  resolved: Map<string, Resolved>;
};

export const createStyleTheme = <const V extends Variants = {}>(look: Look<V>) => ({
  ...look,
  resolved: new Map<string, Resolved>(),
});

/** What a caller may pass to a component of this theme. */
export type ThemeProps<Theme> = StyleProps &
  Shadows & { _dark?: StyleProps; 'data-test'?: string } & (Theme extends { variants?: infer V }
    ? Choices<V>
    : unknown);
