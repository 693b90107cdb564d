/*
 * Runs the invitation to the app lock: it reports the view, then either turns the lock on or
 * records the refusal. Both ways end by going back.
 */
import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import {
  useTrackSecureIdCtaClicked,
  useTrackSecureIdPromptViewedOnce,
  useTrackSecureIdSetupDismissed,
} from '@/auth/analytics';
import { switchSecureAccess } from '@/auth/lock/switchSecureAccess';
import { secureAccessAtom, SecureAccessType } from '@/core/session/state/appPreferences';
import { usePromiseState } from '@/components/hooks';

export function useSecureAccessSetup() {
  const { goBack } = useNavigation();
  const [{ type }, setSecureAccess] = useAtom(secureAccessAtom);
  const [switchLock, isAsking] = usePromiseState(switchSecureAccess);
  const trackViewed = useTrackSecureIdPromptViewedOnce();
  const trackTurnOn = useTrackSecureIdCtaClicked();
  const trackDismissed = useTrackSecureIdSetupDismissed();
  // Reports the stored type rather than the PIN fallback returned below, so a phone without a lock
  // isn't counted as one with a PIN.
  const tracked = { secure_id_type: type ?? 'unknown' };

  useEffect(() => trackViewed({ secure_id_type: type ?? '' }), [trackViewed, type]);

  const turnOn = async () => {
    trackTurnOn(tracked);
    // Without success the screen stays open, so the customer can try again or dismiss it.
    if (await switchLock(true)) goBack();
  };
  const dismiss = () => {
    setSecureAccess({ enabled: false });
    goBack();
    trackDismissed(tracked);
  };

  // Without a type, the phone's lock was removed since the invitation. The texts for a PIN are the most general.
  return { type: type ?? SecureAccessType.PIN, isAsking, turnOn, dismiss };
}
