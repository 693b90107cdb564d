import { useFocusEffect } from '@react-navigation/native';
import { BackHandler } from 'react-native';

/** Hears of the hardware back key while the screen has focus. An answer of true stops the system's own way back. */
export function useAndroidBackButton(handler: () => boolean) {
  useFocusEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  });
}

/** What the key does where no screen has a way back of its own. Here the navigation library takes care of it. */
export function useDefaultBack(_goBack: () => boolean, _isOverOthers: () => boolean) {}

export function exitApp() {
  BackHandler.exitApp();
  return true;
}
