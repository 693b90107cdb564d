import { useEffect } from 'react';
import { captureException } from '@/core/crash';
import { subscribeToAppState } from '@/core/platform/app-state';
import { getDeviceLock, type DeviceLock } from '@/core/platform/biometrics';
import { deviceInfo } from '@/core/platform/device';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { isLoggedInAtom } from '@/core/session/state/auth';
import {
  secureAccessAtom,
  SecureAccessType,
  type SecureAccessState,
} from '@/core/session/state/appPreferences';

const types = {
  face: SecureAccessType.FACE_ID,
  pin: SecureAccessType.PIN,
  get fingerprint() {
    return deviceInfo.os === 'ios' ? SecureAccessType.TOUCH_ID : SecureAccessType.FINGERPRINT;
  },
} satisfies Record<NonNullable<DeviceLock['kind']>, SecureAccessType>;

/** The phone's screen lock, if the customer has set one up. */
export async function getSecureAccessConfig(): Promise<Pick<SecureAccessState, 'configured' | 'type'>> {
  const { kind } = await getDeviceLock();
  return { configured: kind !== undefined, type: kind ? types[kind] : null };
}

function readConfig() {
  const known = store.get(secureAccessAtom);
  getSecureAccessConfig().then(
    (config) => {
      // A change made meanwhile is newer than the phone's answer.
      if (store.get(secureAccessAtom) === known) store.set(secureAccessAtom, config);
    },
    (error) => captureException(error, { tags: { namespace: 'auth' } }),
  );
}

/** Keeps the stored kind of screen lock up to date. Whether the app lock is on stays the customer's choice. */
export function useSetSecureAccessState() {
  useEffect(() => {
    readConfig();
    const ends = [
      store.sub(isLoggedInAtom, readConfig),
      // The customer may have changed the screen lock in the phone's settings. Test builds keep the one that a test
      // link has set.
      subscribeToAppState((state) => {
        if (state === 'active' && !buildSettings.isTestBuild) readConfig();
      }),
    ];
    return () => ends.forEach((end) => end());
  }, []);
}
