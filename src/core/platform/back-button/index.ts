import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import { useNewest } from './useNewest';

/** Handles the hardware back key while the screen has focus. If the handler returns true, the system does nothing. */
export function useAndroidBackButton(handler: () => boolean) {
  const newest = useNewest(handler);
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => newest.current());
      return () => subscription.remove();
    }, [newest]),
  );
}

/** The back key's default, if no screen handles it. On phones the navigation library does this. */
export function useDefaultBack(_goBack: () => boolean, _isOverOthers: () => boolean) {}

export function exitApp() {
  BackHandler.exitApp();
  return true;
}
