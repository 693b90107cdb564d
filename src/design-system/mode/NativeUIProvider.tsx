import { useAtomValue } from 'jotai';
import { useLayoutEffect, type ReactNode } from 'react';
import { Appearance, Platform, StatusBar, type ColorSchemeName } from 'react-native';
import { darkModeAtom, DarkModeType } from '@/core/session/state/appPreferences';
import { DarkModeProvider } from '../first/DarkModeProvider';
import { ThemeProvider } from '../first/ThemeProvider';
import { SecondGenerationProvider } from '../second/SecondGenerationProvider';
import { useColorModeValue } from './colorMode';

/** The schemes of customers who have chosen one. Otherwise the phone's own scheme applies. */
const schemes: { [setting in DarkModeType]?: ColorSchemeName } = {
  [DarkModeType.ON]: 'dark',
  [DarkModeType.OFF]: 'light',
};

/** Passes the app's colour mode to the design kits, the status bar, and the elements that phones and browsers draw. */
export function NativeUIProvider({ children }: { children: ReactNode }) {
  const mode = useColorModeValue();
  const setting = useAtomValue(darkModeAtom);
  useLayoutEffect(() => {
    // For elements that browsers draw: scroll bars, focus rings, the background beside the app.
    if (Platform.OS === 'web') document.documentElement.style.colorScheme = mode;
  }, [mode]);
  useLayoutEffect(() => {
    // For elements that phones draw: keyboards, dialogs, menus, and pages in web views.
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
