import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import type { ColorMode } from '../mode/colorMode';
import { useColorMode } from './DarkModeProvider';
import { isDynamicValue, type DynamicValue } from './DynamicValue';
import type { Theme } from './theme';
import { useTheme } from './ThemeProvider';

type Style = ViewStyle | TextStyle | ImageStyle;
type Styles<S> = { [Name in keyof S]: Style };

type Dynamic<T> = { [Property in keyof T]: T[Property] | DynamicValue<T[Property]> };
type DynamicStyle = Dynamic<ViewStyle> | Dynamic<TextStyle> | Dynamic<ImageStyle>;
type DynamicStyles<S> = { [Name in keyof S]: DynamicStyle };

type Resolved<S> = {
  [Name in keyof S]: {
    [Property in keyof S[Name]]: S[Name][Property] extends DynamicValue<infer V> ? V : S[Name][Property];
  };
};

type Args<P> = undefined extends P ? [props?: P] : [props: P];

/** The number of style sets that are cached per theme: enough for all variants of a component on one screen. */
const REMEMBERED = 32;

function isSame(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!a || !b || typeof a !== 'object' || typeof b !== 'object') return false;
  const keys = Object.keys(a) as (keyof typeof a)[];
  return keys.length === Object.keys(b).length && keys.every((key) => Object.is(a[key], b[key]));
}

/** Builds styles once per theme and set of props, however many components use them. */
function oncePerTheme<P, S>(build: (theme: Theme, props: P) => S) {
  const known = new WeakMap<Theme, { props: P; styles: S }[]>();
  return (theme: Theme, props: P): S => {
    const entries = known.get(theme) ?? [];
    known.set(theme, entries);
    let entry = entries.find((one) => isSame(one.props, props));
    if (!entry) {
      entry = { props, styles: build(theme, props) };
      if (entries.push(entry) > REMEMBERED) entries.shift();
    }
    return entry.styles;
  };
}

/** Makes a style hook from a function of the theme and of the props that are given to the hook. */
export function makeStyles<S extends Styles<S>, P = void>(factory: (theme: Theme, props: P) => S) {
  const getStyles = oncePerTheme((theme, props: P) => StyleSheet.create(factory(theme, props)));
  return function useStyles(...[props]: Args<P>): S {
    return getStyles(useTheme(), props as P);
  };
}

/** Like `makeStyles`, for styles in which a property may be a `DynamicValue`. */
export function makeDynamicStyles<S extends DynamicStyles<S>, P = void>(
  factory: (theme: Theme, props: P) => S,
) {
  const inMode = (mode: ColorMode) => oncePerTheme((theme, props: P) => resolve(factory(theme, props), mode));
  const getStyles = { light: inMode('light'), dark: inMode('dark') };
  return function useDynamicStyles(...[props]: Args<P>): Resolved<S> {
    return getStyles[useColorMode()](useTheme(), props as P);
  };
}

/** Only pairs that stand directly on a property of a style are resolved. */
function resolve<S extends DynamicStyles<S>>(styles: S, mode: ColorMode): Resolved<S> {
  const resolved = Object.entries<DynamicStyle>(styles).map(([name, style]) => [
    name,
    Object.fromEntries(
      Object.entries(style).map(([property, value]) => [
        property,
        isDynamicValue(value) ? value[mode] : value,
      ]),
    ),
  ]);
  return StyleSheet.create(Object.fromEntries(resolved)) as Resolved<S>;
}
