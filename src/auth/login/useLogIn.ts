import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import { useNavigation } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import { fetchAccountDetails } from '@/core/session/account/accountDetails';
import { useTrackLoginPageViewedOnce, useTrackLoginSucceeded } from '@/auth/analytics';
import { endSession } from '@/core/session/endSession';
import { fetchTokens } from '@/core/session/tokens/fetchTokens';
import { forgetCodeVerifier, getAuthorizeURL, getCodeVerifier } from '@/core/session/tokens/identity';
import { keepTokens } from '@/core/session/tokens/keepTokens';
import { useIsOpen } from '@/components/hooks/useIsOpen';
import { DEFAULT_MESSAGE } from './loginErrorText';

/** One login attempt: from the identity service's page to the stored tokens. */
export function useLogIn() {
  const state = deviceInfo.version;
  const [verifier] = useState(getCodeVerifier);
  // Makes the code of an abandoned attempt worthless for the next one.
  useEffect(() => forgetCodeVerifier, []);
  const [uri] = useState(() => getAuthorizeURL(verifier, state));
  const [error, setError] = useState<unknown>();
  const { popToTop } = useNavigation();
  const isOpen = useIsOpen();
  const trackLoginSucceeded = useTrackLoginSucceeded();
  const trackViewed = useTrackLoginPageViewedOnce();
  useEffect(() => trackViewed(), [trackViewed]);

  const onLoginCallback = async (code: string, returnedState: string) => {
    if (returnedState !== state) {
      setError(DEFAULT_MESSAGE);
      return;
    }
    try {
      const tokens = await fetchTokens(code, verifier);
      // After going back, the customer may be logging in to another account.
      if (!isOpen.current) {
        void endSession(tokens);
        return;
      }
      // This shows the logged-in app and unmounts the screen, but the function goes on.
      await keepTokens(tokens);
      await fetchAccountDetails();
      trackLoginSucceeded();
    } catch (failure) {
      setError(DEFAULT_MESSAGE);
      captureException(failure, {
        tags: { namespace: 'auth' },
        contexts: { extra: { stage: 'onLoginSuccess' } },
      });
    }
  };

  return { uri, error, onLoginCallback, onError: setError, startAgain: popToTop };
}
