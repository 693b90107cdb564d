import { useEffect } from 'react';
import { navigationRef } from '@/core/navigation';
import { useAppState } from '@/core/platform/app-state';
import { useConnection } from '@/core/platform/network';
import { askForMissing } from '@/core/recovery';

/** Spares a service that is in trouble the customers who walk about in the app. */
const PAUSE = 3000;

/** Says when what could not be had is worth asking for again. */
export function useRecovery() {
  const { isConnected, isReachable } = useConnection();
  const isOnline = isConnected !== false && isReachable !== false;
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (isOnline && isActive) askForMissing();
  }, [isOnline, isActive]);

  useEffect(() => {
    let route = '';
    let lastTime = Date.now();
    return navigationRef.addListener('state', () => {
      const key = navigationRef.getCurrentRoute()?.key ?? '';
      if (key === route || Date.now() - lastTime < PAUSE) return;
      route = key;
      lastTime = Date.now();
      askForMissing();
    });
  }, []);
}
