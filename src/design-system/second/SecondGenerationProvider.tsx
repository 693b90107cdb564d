import { type ReactNode, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useColorModeValue } from '../mode/colorMode';
import { EnvironmentContext } from './environment';
import { breakpoints, darkTheme, lightTheme, type Range } from './theme';

const ranges = Object.keys(breakpoints) as Range[];

/** Provides this kit's theme in the app's colour mode. */
export function SecondGenerationProvider({ children }: { children: ReactNode }) {
  const theme = useColorModeValue() === 'dark' ? darkTheme : lightTheme;
  const { width } = useWindowDimensions();
  const range = ranges.filter((name) => width >= breakpoints[name]).at(-1) ?? 'xs';
  const environment = useMemo(() => ({ theme, range }), [theme, range]);
  return <EnvironmentContext value={environment}>{children}</EnvironmentContext>;
}
