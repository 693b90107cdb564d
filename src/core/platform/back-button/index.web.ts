import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { phone } from '../phone-panel/phone';
import { useNewest } from './useNewest';

/** Handles the hardware back key while the screen has focus. If the handler returns true, the system does nothing. */
export function useAndroidBackButton(handler: () => boolean) {
  const newest = useNewest(handler);
  useFocusEffect(useCallback(() => phone.onBackKey(() => newest.current()), [newest]));
}

/**
 * The back key's default, if no screen handles it. Escape on a keyboard does the same for a screen that covers
 * others, but not while the customer is typing.
 */
export function useDefaultBack(goBack: () => boolean, isOverOthers: () => boolean) {
  useEffect(() => phone.onBackKey(goBack), [goBack]);
  useEffect(() => {
    const close = ({ key, target }: KeyboardEvent) => {
      const isWriting = target instanceof HTMLElement && target.matches('input, textarea');
      if (key === 'Escape' && !isWriting && !phone.inFront() && isOverOthers()) phone.pressBack();
    };
    // In the capture phase, since an open sheet closes on the same key, and would no longer be found.
    window.addEventListener('keyup', close, true);
    return () => window.removeEventListener('keyup', close, true);
  }, [isOverOthers]);
}

export function exitApp() {
  phone.set({ isAway: true });
  return true;
}
