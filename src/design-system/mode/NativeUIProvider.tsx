import { useAtomValue } from 'jotai';
import { useLayoutEffect, type ReactNode } from 'react';
import { Appearance, Platform, StatusBar, type ColorSchemeName } from 'react-native';
import { darkModeAtom, DarkModeType } from '@/auth/session/state/settings';
import { DarkModeProvider } from '../first/DarkModeProvider';
import { ThemeProvider } from '../first/ThemeProvider';
import { SecondGenerationProvider } from '../second/SecondGenerationProvider';
import { useColorModeValue } from './colorMode';

/** Of those who have chosen. Everybody else's is the phone's own. */
const schemes: { [setting in DarkModeType]?: ColorSchemeName } = {
  [DarkModeType.ON]: 'dark',
  [DarkModeType.OFF]: 'light',
};

/** Hands the app's colour mode to the design system, the status bar, and to what is drawn outside of the app. */
export function NativeUIProvider({ children }: { children: ReactNode }) {
  const mode = useColorModeValue();
  const setting = useAtomValue(darkModeAtom);
  useLayoutEffect(() => {
    // What a browser draws by itself: scroll bars, the ring around what has the focus, the ground beside the app.
    if (Platform.OS === 'web') document.documentElement.style.colorScheme = mode;
  }, [mode]);
  useLayoutEffect(() => {
    // What a phone draws by itself: keyboards, dialogs, menus, and the pages in web views.
    if (Platform.OS !== 'web') Appearance.setColorScheme(schemes[setting] ?? 'auto');
  }, [setting]);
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
