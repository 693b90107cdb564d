import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { phone } from '../phone-panel/phone';
import { useNewest } from './useNewest';

/** Hears of the hardware back key while the screen has focus. An answer of true stops the system's own way back. */
export function useAndroidBackButton(handler: () => boolean) {
  const newest = useNewest(handler);
  useFocusEffect(useCallback(() => phone.onBackKey(() => newest.current()), [newest]));
}

/** What the key does where no screen has a way back of its own. */
export function useDefaultBack(goBack: () => boolean) {
  useEffect(() => phone.onBackKey(goBack), [goBack]);
}

export function exitApp() {
  phone.set({ isAway: true });
  return true;
}
