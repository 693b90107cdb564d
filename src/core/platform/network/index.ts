import { fetch, refresh, useNetInfo, type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkState } from './types';

export type { NetworkState };

const read = ({ isConnected, isInternetReachable, type }: NetInfoState): NetworkState => ({
  isConnected: isConnected ?? undefined,
  isReachable: isInternetReachable ?? undefined,
  type,
});

export const getNetworkState = async () => read(await fetch());

/** Checks the connection now, instead of waiting for the phone to report a change. */
export const refreshNetworkState = async () => read(await refresh());

export const useConnection = (): NetworkState => read(useNetInfo());
