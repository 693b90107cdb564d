import { useEffect } from 'react';
import { navigationRef } from '@/core/navigation';
import { useAppState } from '@/core/platform/app-state';
import { uptime } from '@/core/platform/clock';
import { useConnection } from '@/core/platform/network';
import { askForMissing } from '@/core/recovery';

/**
 * Milliseconds between two recoveries, so that customers who move through the app don't overload a service in
 * trouble.
 */
const PAUSE = 3000;

/**
 * Repeats failed requests when they may succeed: the connection returns, the app comes to the front or another screen
 * opens.
 */
export function useRecovery() {
  const { isConnected, isReachable } = useConnection();
  const isOnline = isConnected !== false && isReachable !== false;
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (isOnline && isActive) askForMissing();
  }, [isOnline, isActive]);

  useEffect(() => {
    let route = '';
    let lastTime = uptime();
    return navigationRef.addListener('state', () => {
      const key = navigationRef.getCurrentRoute()?.key ?? '';
      if (key === route || uptime() - lastTime < PAUSE) return;
      route = key;
      lastTime = uptime();
      askForMissing();
    });
  }, []);
}
