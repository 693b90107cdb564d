import type { ComponentType } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { shadows } from '../tokens/shadows';
import type { StyleProps } from './styleProps';

export const DARK = 32;

/** The states of a component. The styles of a later state outrank those of all earlier ones together. */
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

/** Style props for the parts inside a component, by the name of the part. */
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
    /** Props that the component gets unless its caller sets them. */
    props?: Record<string, unknown>;
  };

type Shadows = { [Name in keyof typeof shadows]?: `${keyof (typeof shadows)[Name] & number}` };
type Variants = Record<string, Record<string, StyleRecord>>;
type Choice<Values> = keyof Values extends 'true' | 'false' ? boolean : keyof Values;
type Choices<V> = { [Name in keyof V]?: Choice<V[Name]> };

/** The styles of a component: a base, variants to choose from, and styles for combinations of variants. */
type Look<V> = StyleRecord & {
  variants?: V;
  compoundVariants?: readonly (Choices<NoInfer<V>> & { value: StyleRecord })[];
  defaultProps?: Choices<NoInfer<V>> & Shadows;
};

export type Resolved = {
  /** The sum of the states that the style was resolved for. */
  state: number;
  style: ViewStyle & TextStyle & ImageStyle;
  props: Record<string, unknown>;
  parts: Parts;
};

/** The styles of any component, with a cache of the resolved ones. */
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

/** The props that a component of this theme accepts. */
export type ThemeProps<Theme> = StyleProps &
  Shadows & { _dark?: StyleProps; 'data-test'?: string } & (Theme extends { variants?: infer V }
    ? Choices<V>
    : unknown);
