import { createContext, useContext, type ComponentType } from 'react';
import { defaultPresets } from '../theme/defaultPresets';
import { defaultVariables } from '../theme/defaultVariables';
import { createTheme, type BuiltTheme, type ThemeContextValue, type ThemeLayers } from './createTheme';

export const ThemeContext = createContext<{ themeContext: ThemeContextValue } | undefined>(undefined);

/** Returns the context or one member of it, or undefined if the context is empty. */
export function getThemeContext(context?: Partial<ThemeContextValue>): Partial<ThemeContextValue> | undefined;
export function getThemeContext<K extends keyof ThemeContextValue>(
  context: Partial<ThemeContextValue> | undefined,
  key: K,
): ThemeContextValue[K] | undefined;
export function getThemeContext(context?: Partial<ThemeContextValue>, key?: keyof ThemeContextValue) {
  if (!context || Object.keys(context).length === 0) return undefined;
  return key ? context[key] : context;
}

/** Builds a provider's theme on top of the inherited theme, or of the defaults. */
export function buildActiveTheme(
  { inherit, ...own }: ThemeLayers & { inherit?: boolean } = {},
  parent?: ThemeContextValue,
): ThemeContextValue {
  const inherited = inherit ? parent : undefined;
  return createTheme(
    toList(getThemeContext(inherited, 'variables') ?? defaultVariables, own.variables),
    toList(getThemeContext(inherited, 'presets') ?? defaultPresets, own.presets),
    toList(getThemeContext(inherited, 'components'), own.components),
  );
}

const toList = <T,>(...parts: (T | readonly (T | undefined)[] | undefined)[]): T[] =>
  parts.flat().filter((entry) => entry !== undefined) as T[];

let defaultThemeContext: ThemeContextValue | undefined;
export const getDefaultThemeContext = () => (defaultThemeContext ??= buildActiveTheme());

const useThemeContext = (): ThemeContextValue =>
  useContext(ThemeContext)?.themeContext ?? getDefaultThemeContext();

export const useTheme = (): BuiltTheme => useThemeContext().theme;

/** Gives a component the surrounding theme context as the prop `themeContext`. */
export function withTheme<P extends { themeContext: ThemeContextValue }>(Component: ComponentType<P>) {
  if (!Component) throw new Error('<BaseComponent> is required!');
  function WithTheme(props: Omit<P, 'themeContext'>) {
    return <Component {...(props as P)} themeContext={useThemeContext()} />;
  }
  WithTheme.displayName = `withTheme(${Component.displayName ?? Component.name})`;
  return WithTheme;
}
