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

/** What the screens that watch the account show from now on. Without an answer they keep to what they know. */
export const refreshAccount = () =>
  client
    .query({ query: GetCbcAccountForIdVerificationDocument, fetchPolicy: 'network-only', context })
    .catch(() => {});

/** The state that the customer has been told of. Whoever has seen it may use the rest of the card's pages. */
let toldState: string | undefined;
onLogout(() => {
  toldState = undefined;
});

const stateOf = (account: Identity) => JSON.stringify(account.needsKycChecks);

/** The customer has seen on another way how their check stands. */
export function noteToldState(account: Identity) {
  toldState = stateOf(account);
}

const needsAttention = (account: Identity) =>
  [hasFailed, noIDChecksInitiated, isVerificationProcessing, requiresIDDocument].some((holds) =>
    holds(account),
  );

/**
 * Leads to the identity check when the account needs one, once for each of its states. A page that has to be read
 * first stays until the customer leaves it.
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
      // Once the page is gone.
      return addListener('beforeRemove', () =>
        queueMicrotask(() => navigateFromHome(OnboardingRoutes.IDVerification)),
      );
    }
    noteToldState(account);
    navigate(OnboardingRoutes.IDVerification);
  }, [isFocused, isReadFirst, account, addListener, navigate, navigateFromHome]);
}
