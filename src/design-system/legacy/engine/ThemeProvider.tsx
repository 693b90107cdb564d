import { useContext, useEffect, useMemo, type ReactElement } from 'react';
import { cache } from './styleCache';
import type { ThemeContextValue, ThemeLayers } from './createTheme';
import { buildActiveTheme, getDefaultThemeContext, ThemeContext } from './themeContext';

export type ThemeProviderProps = ThemeLayers & {
  /** Build on the surrounding theme instead of the defaults. */
  inherit?: boolean;
  children?: ReactElement;
};

export function ThemeProvider({ variables, presets, components, inherit, children }: ThemeProviderProps) {
  const surrounding = useContext(ThemeContext);
  const parent = inherit ? (surrounding?.themeContext ?? getDefaultThemeContext()) : undefined;
  // The theme is built when the first component reads it.
  const value = useMemo(() => {
    let built: ThemeContextValue | undefined;
    return {
      get themeContext() {
        return (built ??= buildActiveTheme({ variables, presets, components, inherit }, parent));
      },
      forget: () => void (built && cache.clear(built)),
    };
    // oxlint-disable-next-line react/memo-dependencies -- the getter reads them later
  }, [variables, presets, components, inherit, parent]);
  useEffect(() => value.forget, [value]);

  return children ? <ThemeContext value={value}>{children}</ThemeContext> : null;
}
