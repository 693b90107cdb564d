import { Platform } from 'react-native';
import * as device from 'react-native-device-info';
import type { DeviceInfo, Memory } from './types';

export type { DeviceInfo, Memory };

export const deviceInfo: DeviceInfo = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  get systemName() {
    return device.getSystemName();
  },
  get version() {
    return device.getVersion();
  },
  get buildNumber() {
    return device.getBuildNumber();
  },
  get bundleId() {
    return device.getBundleId();
  },
  get isEmulator() {
    return device.isEmulatorSync();
  },
};

export const useClientVersion = () => deviceInfo.version;

export async function getMemory(): Promise<Memory> {
  const [total, usedByApp] = await Promise.all([device.getTotalMemory(), device.getUsedMemory()]);
  return { total, usedByApp };
}

/** The user agent of the phone's web views. */
export const getUserAgent = (): Promise<string> => device.getUserAgent();
