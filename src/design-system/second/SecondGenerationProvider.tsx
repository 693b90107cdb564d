import { type ReactNode, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useColorModeValue } from '../mode/colorMode';
import { breakpoints, EnvironmentContext, ranges } from './environment';

/** Provides this kit's styles with the app's colour mode and the width of the window. */
export function SecondGenerationProvider({ children }: { children: ReactNode }) {
  const colorMode = useColorModeValue();
  const { width } = useWindowDimensions();
  const range = ranges.filter((name) => width >= breakpoints[name]).at(-1) ?? 'xs';
  const environment = useMemo(() => ({ colorMode, range }), [colorMode, range]);
  return <EnvironmentContext value={environment}>{children}</EnvironmentContext>;
}
