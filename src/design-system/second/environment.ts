import { createContext, useContext } from 'react';
import { lightTheme, type Range, type Theme } from './theme';

/** The theme and the width range, on which every style depends. */
export const EnvironmentContext = createContext<{ theme: Theme; range: Range }>({
  theme: lightTheme,
  range: 'xs',
});

export const useColorMode = () => useContext(EnvironmentContext).theme.colorMode;
