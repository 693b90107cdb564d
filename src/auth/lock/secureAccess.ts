import { useEffect } from 'react';
import { captureException } from '@/core/crash';
import { subscribeToAppState } from '@/core/platform/app-state';
import { getDeviceLock, type DeviceLock } from '@/core/platform/biometrics';
import { deviceInfo } from '@/core/platform/device';
import { settings } from '@/core/settings';
import { store } from '@/core/state/store';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { secureAccessAtom, SecureAccessType, type SecureAccessState } from '@/core/session/state/settings';

const types = {
  face: SecureAccessType.FACE_ID,
  pin: SecureAccessType.PIN,
  get fingerprint() {
    return deviceInfo.os === 'ios' ? SecureAccessType.TOUCH_ID : SecureAccessType.FINGERPRINT;
  },
} satisfies Record<NonNullable<DeviceLock['kind']>, SecureAccessType>;

/** How this phone can be unlocked, if its customer has set that up. */
export async function getSecureAccessConfig(): Promise<Pick<SecureAccessState, 'configured' | 'type'>> {
  const { kind } = await getDeviceLock();
  return { configured: kind !== undefined, type: kind ? types[kind] : null };
}

function readConfig() {
  const known = store.get(secureAccessAtom);
  getSecureAccessConfig().then(
    (config) => {
      // What was set meanwhile is newer than the phone's answer.
      if (store.get(secureAccessAtom) === known) store.set(secureAccessAtom, config);
    },
    (error) => captureException(error, { tags: { namespace: 'auth' } }),
  );
}

/** Keeps the settings in step with the phone. The customer's own choice stays. */
export function useSetSecureAccessState() {
  useEffect(() => {
    readConfig();
    const ends = [
      store.sub(isLoggedInAtom, readConfig),
      // The customer may have been to the phone's settings. A set-up that a test has played stays.
      subscribeToAppState((state) => {
        if (state === 'active' && !settings.isTestBuild) readConfig();
      }),
    ];
    return () => ends.forEach((end) => end());
  }, []);
}
