import record from '@/core/record.json';
import { phone } from '../phone-panel/phone';
import type { DeviceInfo, Memory } from './types';

export type { DeviceInfo, Memory };

export const deviceInfo: DeviceInfo = {
  get os() {
    return phone.state.os;
  },
  get systemName() {
    return phone.state.os === 'ios' ? 'iOS' : 'Android';
  },
  version: record.version,
  buildNumber: '1',
  bundleId: record.bundleId,
  isEmulator: false,
};

const GIGABYTE = 2 ** 30;

type MemoryReports = { deviceMemory?: number; memory?: { usedJSHeapSize: number } };

export async function getMemory(): Promise<Memory> {
  const { deviceMemory = 4 } = navigator as MemoryReports;
  return {
    total: deviceMemory * GIGABYTE,
    usedByApp: (performance as MemoryReports).memory?.usedJSHeapSize ?? 0,
  };
}

export const getUserAgent = async (): Promise<string> => navigator.userAgent;
