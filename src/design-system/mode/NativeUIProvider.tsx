import { useLayoutEffect, type ReactNode } from 'react';
import { Platform, StatusBar } from 'react-native';
import { DarkModeProvider } from '../first/DarkModeProvider';
import { ThemeProvider } from '../first/ThemeProvider';
import { SecondGenerationProvider } from '../second/SecondGenerationProvider';
import { useColorModeValue } from './colorMode';

/** Hands the app's colour mode to the design system and the status bar. */
export function NativeUIProvider({ children }: { children: ReactNode }) {
  const mode = useColorModeValue();
  useLayoutEffect(() => {
    // What a browser draws by itself: scroll bars, the ring around what has the focus, the ground beside the app.
    if (Platform.OS === 'web') document.documentElement.style.colorScheme = mode;
  }, [mode]);
  return (
    <DarkModeProvider mode={mode}>
      <SecondGenerationProvider>
        <ThemeProvider variant={mode}>
          <StatusBar barStyle={mode === 'dark' ? 'light-content' : 'dark-content'} />
          {children}
        </ThemeProvider>
      </SecondGenerationProvider>
    </DarkModeProvider>
  );
}
