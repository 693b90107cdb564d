import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { client } from '@/core/graphql/client';
import { RootNavigation, useNavigation } from '@/core/navigation';
import { onLogout } from '@/core/session/onLogout';
import { OnboardingRoutes } from '../routeNames';
import {
  GetCbcAccountForIdVerificationDocument,
  useGetCbcAccountForIdVerificationQuery,
} from './identity.generated';
import { needsAttention, type Identity } from './identityRules';

const context = { withCastleToken: true };

/**
 * Fetches the account for all screens that show it. Resolves to nothing if that fails, and the screens keep their data.
 * The request isn't merged with one that is already under way, whose answer may be older than the last change.
 */
export const refreshAccount = () =>
  client
    .query({
      query: GetCbcAccountForIdVerificationDocument,
      fetchPolicy: 'network-only',
      context: { ...context, queryDeduplication: false },
    })
    .then(
      ({ data }) => data?.account,
      () => undefined,
    );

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

const isNews = (account: Identity) => needsAttention(account) && stateOf(account) !== toldState;

/**
 * Asks the supplier whether the account still needs the identity check, and opens it. The cached account may be from
 * before the supplier's decision, and the check would have nothing to show. A customer who has opened another page
 * meanwhile stays there.
 */
async function leadToCheck(
  isStillThere: () => boolean,
  open: (route: typeof OnboardingRoutes.IDVerification) => void,
) {
  const account = await refreshAccount();
  if (!account || !isNews(account) || !isStillThere()) return;
  noteToldState(account);
  open(OnboardingRoutes.IDVerification);
}

/** Does the same while a page closes, from the page behind it. */
function leadFromNextPage(open: Parameters<typeof leadToCheck>[1]) {
  const getPlace = () => RootNavigation.getCurrentRoute()?.key;
  queueMicrotask(() => {
    const place = getPlace();
    void leadToCheck(() => getPlace() === place, open);
  });
}

/**
 * Redirects to the identity check when the account needs one, once for each status. With `isReadFirst`, the redirect
 * waits until the customer leaves the page.
 */
export function useIDVerificationRedirect(isReadFirst = false) {
  const { addListener, isFocused: isInFront, navigate, navigateFromHome } = useNavigation();
  const { data } = useGetCbcAccountForIdVerificationQuery({ context });
  const account = data?.account;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !account || !isNews(account)) return;
    if (isReadFirst) return addListener('beforeRemove', () => leadFromNextPage(navigateFromHome));
    void leadToCheck(isInFront, navigate);
  }, [isFocused, isReadFirst, account, addListener, isInFront, navigate, navigateFromHome]);
}
