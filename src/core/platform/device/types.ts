export type DeviceInfo = {
  readonly os: 'android' | 'ios';
  /** The system's name as the phone reports it. */
  readonly systemName: string;
  /** The app's version, such as "1.2.3". */
  readonly version: string;
  readonly buildNumber: string;
  readonly bundleId: string;
  readonly isEmulator: boolean;
};

/** In bytes. */
export type Memory = { total: number; usedByApp: number };
