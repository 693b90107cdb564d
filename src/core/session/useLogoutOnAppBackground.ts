import { useEffect } from 'react';
import { useAppState } from '@/core/platform/app-state';
import { logout } from './logout';

/** Logs out when the app leaves the front. For screens that the next person with the phone must not find open. */
export function useLogoutOnAppBackground() {
  const appState = useAppState();
  useEffect(() => {
    if (appState !== 'active') void logout();
  }, [appState]);
}
