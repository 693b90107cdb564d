import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import { useNewest } from './useNewest';

/** Hears of the hardware back key while the screen has focus. An answer of true stops the system's own way back. */
export function useAndroidBackButton(handler: () => boolean) {
  const newest = useNewest(handler);
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => newest.current());
      return () => subscription.remove();
    }, [newest]),
  );
}

/** What the key does where no screen has a way back of its own. Here the navigation library takes care of it. */
export function useDefaultBack(_goBack: () => boolean, _isOverOthers: () => boolean) {}

export function exitApp() {
  BackHandler.exitApp();
  return true;
}
