import { createContext, useContext, type ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import type { ColorMode } from '../mode/colorMode';

const ColorModeContext = createContext<ColorMode>('light');

/** Sets the colour mode of everything inside it. Without `mode`, it follows the device. */
export function DarkModeProvider({ children, mode }: { children: ReactNode; mode?: ColorMode }) {
  const deviceMode = useColorScheme() === 'dark' ? 'dark' : 'light';
  return <ColorModeContext value={mode ?? deviceMode}>{children}</ColorModeContext>;
}

export const useColorMode = (): ColorMode => useContext(ColorModeContext);

export const useDarkMode = (): boolean => useColorMode() === 'dark';
