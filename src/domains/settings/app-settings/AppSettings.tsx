/*
 * Lists the settings for dark mode, the app lock and push notifications. Each row reads its own
 * state, so the screen passes nothing down and no row waits for another.
 */
import { DarkModeType, useDarkModeAtom } from '@/core/session/state/appPreferences';
import { BubbleKit } from '@/components/bubble-kit';
import { useNavigateOnPress } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { Box } from '@/design-system/second';
import { SettingsRoutes } from '../routeNames';
import { PushNotifications } from './PushNotifications';
import { SecureAccessRow } from './SecureAccessRow';

/** The settings of the app on this phone, unlike those of the account. */
export function AppSettings() {
  return (
    <NavigationContainer title="App settings">
      <Box p="$4">
        <BubbleKit.Container.Spaced>
          <DarkModeRow />
          <SecureAccessRow />
          <PushNotifications />
        </BubbleKit.Container.Spaced>
      </Box>
    </NavigationContainer>
  );
}

/**
 * Keyed by the stored choice, so SYSTEM is shown as such and not as the on or off that it
 * currently leads to.
 */
const darkModeTexts = {
  [DarkModeType.ON]: 'Turned on',
  [DarkModeType.OFF]: 'Turned off',
  [DarkModeType.SYSTEM]: 'Based on system setting',
};

/**
 * Only displays the choice. It is changed on the screen that a press opens.
 */
function DarkModeRow() {
  const [darkMode] = useDarkModeAtom();
  return (
    <BubbleKit.Row.Navigate
      title="Dark mode"
      subtitle={darkModeTexts[darkMode]}
      onPress={useNavigateOnPress(SettingsRoutes.DarkMode)}
    />
  );
}
