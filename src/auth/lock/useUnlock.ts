import { atom, useAtom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { useAppState, type AppState } from '@/core/platform/app-state';
import { hideBootSplash } from '@/core/platform/boot-splash';
import { store } from '@/core/state/store';
import { useTrackSecureIdFailed, useTrackSecureIdSucceeded } from '@/auth/analytics';
import { logout } from '@/core/session/logout';
import { onLogout } from '@/core/session/onLogout';
import {
  biometricsFailedCountAtom,
  isBiometricsManualTriggerAtom,
  isBiometricsPromptActiveAtom,
  isLoggedInAtom,
} from '@/core/session/state/auth';
import { secureAccessAtom, SecureAccessType } from '@/core/session/state/appPreferences';
import { biometricsPrompt } from './devicePrompt';

const FAILURE_LIMIT = 3;

const trackedTypes: Record<SecureAccessType, string> = {
  [SecureAccessType.FACE_ID]: 'face_id',
  [SecureAccessType.TOUCH_ID]: 'touch_id',
  [SecureAccessType.FINGERPRINT]: 'fingerprint',
  [SecureAccessType.PIN]: 'pin',
};

/**
 * The customer has cancelled the prompt. Both roots share this: when Google Wallet opens the app's second root, there
 * are two lock screens for one prompt.
 */
const isTurnedAwayAtom = atom(false);
onLogout(() => store.set(isTurnedAwayAtom, false));

/** Opens the phone's unlock prompt by itself, until the customer has cancelled it or failed. */
export function useUnlock(onSuccess: () => void) {
  const [failures, setFailures] = useAtom(biometricsFailedCountAtom);
  const [isManual, setManual] = useAtom(isBiometricsManualTriggerAtom);
  const [isTurnedAway, setTurnedAway] = useAtom(isTurnedAwayAtom);
  const { type } = useAtomValue(secureAccessAtom);
  const appState = useAppState();
  const trackSucceeded = useTrackSecureIdSucceeded();
  const trackFailed = useTrackSecureIdFailed();
  const hasStopped = failures > 0 || isTurnedAway;
  const tracked = { secure_id_type: type ? trackedTypes[type] : 'unknown' };

  const unlock = async () => {
    setManual(false);
    const outcome = await biometricsPrompt();
    if (!outcome) return;
    // After a broken prompt too, a button is shown. The next prompt may break again.
    setTurnedAway(outcome === 'cancelled' || outcome === 'broken');
    if (outcome === 'refused') {
      setFailures(store.get(biometricsFailedCountAtom) + 1);
      trackFailed(tracked);
    }
    if (outcome === 'accepted') {
      setFailures(0);
      trackSucceeded(tracked);
      onSuccess();
    }
  };

  const unlockByItself = useEffectEvent((state: AppState) => {
    const isAsked = store.get(isLoggedInAtom) && state === 'active';
    if (isAsked && !hasStopped && !isManual && !store.get(isBiometricsPromptActiveAtom)) void unlock();
  });

  useEffect(hideBootSplash, []);
  useEffect(() => unlockByItself(appState), [appState]);
  useEffect(() => {
    if (failures >= FAILURE_LIMIT) void logout();
  }, [failures]);

  return { hasStopped, isManual, unlock };
}
