import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { phone } from '../phone-panel/phone';
import { useNewest } from './useNewest';

/** Hears of the hardware back key while the screen has focus. An answer of true stops the system's own way back. */
export function useAndroidBackButton(handler: () => boolean) {
  const newest = useNewest(handler);
  useFocusEffect(useCallback(() => phone.onBackKey(() => newest.current()), [newest]));
}

/**
 * What the key does where no screen has a way back of its own. On a keyboard Escape does the same for a screen that lies
 * over others, and nothing for whoever is writing.
 */
export function useDefaultBack(goBack: () => boolean, isOverOthers: () => boolean) {
  useEffect(() => phone.onBackKey(goBack), [goBack]);
  useEffect(() => {
    const close = ({ key, target }: KeyboardEvent) => {
      const isWriting = target instanceof HTMLElement && target.matches('input, textarea');
      if (key === 'Escape' && !isWriting && !phone.inFront() && isOverOthers()) phone.pressBack();
    };
    // Before a sheet hears of the key, and is gone.
    window.addEventListener('keyup', close, true);
    return () => window.removeEventListener('keyup', close, true);
  }, [isOverOthers]);
}

export function exitApp() {
  phone.set({ isAway: true });
  return true;
}
