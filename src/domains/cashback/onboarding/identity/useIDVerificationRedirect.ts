import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { onLogout } from '@/core/session/onLogout';
import { OnboardingRoutes } from '../routeNames';
import {
  hasFailed,
  isVerificationProcessing,
  noIDChecksInitiated,
  requiresIDDocument,
  stateOf,
  type Identity,
} from './identityRules';
import { useIdentity } from './useIdentity';

/** The status of the check that the customer has seen. They aren't redirected for it again. */
let toldState: string | undefined;
onLogout(() => {
  toldState = undefined;
});

/** Notes that the customer has seen the status of their check. */
export function noteToldState(account: Identity) {
  toldState = stateOf(account);
}

const needsAttention = (account: Identity) =>
  [hasFailed, noIDChecksInitiated, isVerificationProcessing, requiresIDDocument].some((holds) =>
    holds(account),
  );

/**
 * Redirects to the identity check when the account needs one, once for each status. With `isReadFirst`, the redirect
 * waits until the customer leaves the page.
 */
export function useIDVerificationRedirect(isReadFirst = false) {
  const { addListener, navigate, navigateFromHome } = useNavigation();
  const account = useIdentity().data?.account;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !account || !needsAttention(account)) return;
    if (stateOf(account) === toldState) return;
    if (isReadFirst) {
      // Navigates once the page is gone.
      return addListener('beforeRemove', () =>
        queueMicrotask(() => navigateFromHome(OnboardingRoutes.IDVerification)),
      );
    }
    noteToldState(account);
    navigate(OnboardingRoutes.IDVerification);
  }, [isFocused, isReadFirst, account, addListener, navigate, navigateFromHome]);
}
