import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { phone } from '../phone-panel/phone';

/** Hears of the hardware back key while the screen has focus. An answer of true stops the system's own way back. */
export function useAndroidBackButton(handler: () => boolean) {
  useFocusEffect(() => phone.onBackKey(handler));
}

/** What the key does where no screen has a way back of its own. */
export function useDefaultBack(goBack: () => boolean) {
  useEffect(() => phone.onBackKey(goBack), [goBack]);
}

export function exitApp() {
  phone.set({ isAway: true });
  return true;
}
