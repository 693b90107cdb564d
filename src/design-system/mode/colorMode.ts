import { useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';
import { store } from '@/core/state/store';
import { darkModeAtom, DarkModeType } from '@/core/session/state/appPreferences';

export type ColorMode = 'light' | 'dark';

/** The customer's choice decides; "system", or a value this version doesn't know, follows the device. */
export function isDarkModeEnabled(setting: DarkModeType, deviceIsDark: boolean): boolean {
  if (setting === DarkModeType.ON) return true;
  if (setting === DarkModeType.OFF) return false;
  return deviceIsDark;
}

/** The colour mode of the whole app. Every theme and the status bar take it from here. */
export function getColorMode(): ColorMode {
  const isDark = isDarkModeEnabled(store.get(darkModeAtom), Appearance.getColorScheme() === 'dark');
  return isDark ? 'dark' : 'light';
}

/** Calls the listener when the customer's choice or the device's scheme changes. Returns a function that stops it. */
export function subscribeToColorMode(listener: () => void): () => void {
  const unsubscribeFromSetting = store.sub(darkModeAtom, listener);
  const device = Appearance.addChangeListener(listener);
  return () => {
    unsubscribeFromSetting();
    device.remove();
  };
}

export const useColorModeValue = (): ColorMode => useSyncExternalStore(subscribeToColorMode, getColorMode);
