import { Platform } from 'react-native';
import type { DeviceInfo, Memory } from './types';

export type { DeviceInfo, Memory };

type Native = {
  appVersion: string;
  buildNumber: string;
  bundleId: string;
  systemName: string;
  isEmulatorSync: () => boolean;
  getTotalMemory: () => Promise<number>;
  getUsedMemory: () => Promise<number>;
  getUserAgent: () => Promise<string>;
};

// Imported directly, since the package's index prepares two hundred functions at the start.
const native: Native = require('react-native-device-info/src/internal/nativeInterface').default;

export const deviceInfo: DeviceInfo = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  get systemName() {
    return Platform.OS === 'ios' ? native.systemName : 'Android';
  },
  get version() {
    return native.appVersion;
  },
  get buildNumber() {
    return native.buildNumber;
  },
  get bundleId() {
    return native.bundleId;
  },
  get isEmulator() {
    return native.isEmulatorSync();
  },
};

export async function getMemory(): Promise<Memory> {
  const [total, usedByApp] = await Promise.all([native.getTotalMemory(), native.getUsedMemory()]);
  return { total, usedByApp };
}

/** The user agent of the phone's web views. */
export const getUserAgent = (): Promise<string> => native.getUserAgent();
