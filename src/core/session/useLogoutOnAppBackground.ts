import { useEffect } from 'react';
import { useAppState } from '@/core/platform/app-state';
import { logout } from './logout';

/** For screens that must not be found open by whoever takes up the phone next. */
export function useLogoutOnAppBackground() {
  const appState = useAppState();
  useEffect(() => {
    if (appState !== 'active') void logout();
  }, [appState]);
}
