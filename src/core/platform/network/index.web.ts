/*
 * Reports the network of the played phone, which is offline if either the phone panel or the
 * browser says so. One-time reads and the hook share `read`, and the hook reads again when either
 * source reports a change.
 */
import { useSyncExternalStore } from 'react';
import { phone } from '../phone-panel/phone';
import type { NetworkState } from './types';

export type { NetworkState };

/**
 * Constants, since `useSyncExternalStore` compares by identity: a new object from each `read`
 * would render without end.
 */
const online: NetworkState = { isConnected: true, isReachable: true, type: 'wifi' };
const offline: NetworkState = { isConnected: false, isReachable: false, type: 'none' };

const read = () => (phone.state.isOffline || !navigator.onLine ? offline : online);

function watch(listener: () => void) {
  const unwatch = phone.watch(listener);
  window.addEventListener('online', listener);
  window.addEventListener('offline', listener);
  return () => {
    unwatch();
    window.removeEventListener('online', listener);
    window.removeEventListener('offline', listener);
  };
}

export const getNetworkState = async () => read();
export const refreshNetworkState = getNetworkState;
export const useConnection = (): NetworkState => useSyncExternalStore(watch, read);
