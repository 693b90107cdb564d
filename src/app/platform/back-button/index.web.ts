import { useFocusEffect } from '@react-navigation/native';
import { phone } from '../phone-panel/phone';

/** Hears of the hardware back key while the screen has focus. An answer of true stops the system's own way back. */
export function useAndroidBackButton(handler: () => boolean) {
  useFocusEffect(() => phone.onBackKey(handler));
}

export function exitApp() {
  phone.set({ isAway: true });
  return true;
}
