import { StatusBar } from 'react-native';
import { DynamicValue } from '../first/DynamicValue';
import { useColorModeValue } from '../mode/colorMode';
import { DarkModeProvider, useDynamicValue } from './darkMode';
import { ThemeProvider, type ThemeProviderProps } from './engine/ThemeProvider';
import { useLegacyTheme } from './theme/useLegacyTheme';

/** Colour mode, status bar and legacy theme for a root that stands outside the app's own. */
export function Provider(props: ThemeProviderProps) {
  return (
    <DarkModeProvider mode={useColorModeValue()}>
      <StatusBarWithMode />
      <ThemeProvider {...props} {...useLegacyTheme()} />
    </DarkModeProvider>
  );
}

const barStyle = DynamicValue('dark-content' as const, 'light-content' as const);

const StatusBarWithMode = () => <StatusBar barStyle={useDynamicValue(barStyle)} />;
