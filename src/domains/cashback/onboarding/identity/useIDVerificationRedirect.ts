import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { client } from '@/core/graphql/client';
import { useNavigation } from '@/core/navigation';
import { onLogout } from '@/core/session/onLogout';
import { OnboardingRoutes } from '../routeNames';
import {
  GetCbcAccountForIdVerificationDocument,
  useGetCbcAccountForIdVerificationQuery,
} from './identity.generated';
import {
  hasFailed,
  isVerificationProcessing,
  noIDChecksInitiated,
  requiresIDDocument,
  type Identity,
} from './identityRules';

const context = { withCastleToken: true };

/** Fetches the account, which updates all screens that use it. If that fails, they keep their data. */
export const refreshAccount = () =>
  client
    .query({ query: GetCbcAccountForIdVerificationDocument, fetchPolicy: 'network-only', context })
    .catch(() => {});

/** The status of the check that the customer has seen. They aren't redirected for it again. */
let toldState: string | undefined;
onLogout(() => {
  toldState = undefined;
});

const stateOf = (account: Identity) => JSON.stringify(account.needsKycChecks);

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
  const { data } = useGetCbcAccountForIdVerificationQuery({ context });
  const account = data?.account;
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
