import { useEffect, useMemo, type ReactElement } from 'react';
import { cache } from './cache';
import type { ThemeLayers } from './createTheme';
import { buildActiveTheme, ThemeContext, useThemeContext } from './themeContext';

export type ThemeProviderProps = ThemeLayers & {
  /** Build on the surrounding theme instead of the defaults. */
  inherit?: boolean;
  children?: ReactElement;
};

export function ThemeProvider({ variables, presets, components, inherit, children }: ThemeProviderProps) {
  const surrounding = useThemeContext();
  const parent = inherit ? surrounding : undefined;
  const themeContext = useMemo(
    () => buildActiveTheme({ variables, presets, components, inherit }, parent),
    [variables, presets, components, inherit, parent],
  );
  useEffect(() => () => void cache.clear(themeContext), [themeContext]);

  const value = useMemo(() => ({ themeContext }), [themeContext]);
  return children ? <ThemeContext value={value}>{children}</ThemeContext> : null;
}
