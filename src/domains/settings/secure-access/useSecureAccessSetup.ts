import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { useNavigation } from '@/app/navigation';
import {
  useTrackSecureIdCtaClicked,
  useTrackSecureIdPromptViewedOnce,
  useTrackSecureIdSetupDismissed,
} from '@/auth/analytics';
import { switchSecureAccess } from '@/auth/lock/switchSecureAccess';
import { secureAccessAtom, SecureAccessType } from '@/auth/state/settings';

export function useSecureAccessSetup() {
  const { goBack } = useNavigation();
  const [{ type }, setSecureAccess] = useAtom(secureAccessAtom);
  const [isAsking, setAsking] = useState(false);
  const trackViewed = useTrackSecureIdPromptViewedOnce();
  const trackTurnOn = useTrackSecureIdCtaClicked();
  const trackDismissed = useTrackSecureIdSetupDismissed();
  const tracked = { secure_id_type: type ?? 'unknown' };

  useEffect(() => trackViewed({ secure_id_type: type ?? '' }), [trackViewed, type]);

  const turnOn = async () => {
    setAsking(true);
    trackTurnOn(tracked);
    if (await switchSecureAccess(true)) goBack();
    setAsking(false);
  };
  const dismiss = () => {
    setSecureAccess({ enabled: false });
    goBack();
    trackDismissed(tracked);
  };

  // A phone without a lock isn't invited; if it loses the lock meanwhile, the most general words stand.
  return { type: type ?? SecureAccessType.PIN, isAsking, turnOn, dismiss };
}
