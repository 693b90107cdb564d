import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { mergeDeep, type DeepPartial } from '../mergeDeep';
import { getTheme, lightTheme, type Theme, type ThemeVariant } from './theme';

const ThemeContext = createContext<Theme>(lightTheme);

type Props = { children: ReactNode; theme?: DeepPartial<Theme>; variant?: ThemeVariant };

/** Provides the theme of the variant, with the members of `theme` merged over it. */
export function ThemeProvider({ children, theme, variant }: Props) {
  const value = useMemo(() => {
    const base = getTheme(variant);
    // Styles are cached per theme record, so an unchanged theme has to stay the same record.
    return theme && Object.keys(theme).length > 0 ? mergeDeep(base, theme) : base;
  }, [theme, variant]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

export const useTheme = (): Theme => useContext(ThemeContext);
