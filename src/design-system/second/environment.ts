import { createContext, useContext } from 'react';
import type { ColorMode } from '../mode/colorMode';

/** Screen width in points at which each named range begins. */
export const breakpoints = { xs: 0, sm: 480, md: 768, lg: 992, xl: 1280, superLarge: 2000, tvLike: 4000 };
export type Range = keyof typeof breakpoints;
export const ranges = Object.keys(breakpoints) as Range[];

/** The colour mode and the width range, on which every style depends. A mode's theme is built with its first style. */
export const EnvironmentContext = createContext<{ colorMode: ColorMode; range: Range }>({
  colorMode: 'light',
  range: 'xs',
});

export const useColorMode = () => useContext(EnvironmentContext).colorMode;
