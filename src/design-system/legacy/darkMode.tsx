import { createContext, useContext, type ComponentType, type ReactNode } from 'react';
import { pickByMode, type DynamicValue } from '../first/DynamicValue';
import { useColorModeValue, type ColorMode } from '../mode/colorMode';

/** "current" stands for the app's own mode, so that the hooks work without a provider. */
export const DarkModeContext = createContext<ColorMode | 'current'>('current');
DarkModeContext.displayName = 'DarkModeContext';

export { useColorModeValue as useCurrentMode };

/** Sets the mode of everything inside it: the one given, or the app's. */
export function DarkModeProvider({ children, mode }: { children: ReactNode; mode?: ColorMode }) {
  return <DarkModeContext value={mode ?? 'current'}>{children}</DarkModeContext>;
}

export function useDarkModeContext(): ColorMode {
  const given = useContext(DarkModeContext);
  const current = useColorModeValue();
  return given === 'current' ? current : given;
}

export const useDarkMode = (): boolean => useDarkModeContext() === 'dark';

export function useDynamicValue<V>(value: DynamicValue<V>): V;
export function useDynamicValue<L, D = L>(light: L, dark?: D): L | D;
export function useDynamicValue(value: unknown, dark?: unknown): unknown {
  return pickByMode(useDarkModeContext(), value, dark);
}

/** Gives a component the prop `isDarkMode`, which its caller may set instead. */
export function withDarkMode<P extends { isDarkMode?: boolean }>(Component: ComponentType<P>) {
  return function WithDarkMode(props: P) {
    return <Component isDarkMode={useDarkMode()} {...props} />;
  };
}
