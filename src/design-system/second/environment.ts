import { createContext, useContext } from 'react';
import { lightTheme, type Range, type Theme } from './theme';

/** What every style depends on. The provider keeps it; it changes with the colour mode and the width's range. */
export const EnvironmentContext = createContext<{ theme: Theme; range: Range }>({
  theme: lightTheme,
  range: 'xs',
});

export const useColorMode = () => useContext(EnvironmentContext).theme.colorMode;
