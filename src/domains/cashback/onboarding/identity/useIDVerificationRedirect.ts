import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { RootNavigation, useNavigation } from '@/core/navigation';
import { onLogout } from '@/core/session/onLogout';
import { OnboardingRoutes } from '../routeNames';
import { needsAttention, checkStateOf, type Identity } from './identityRules';
import { refreshAccount } from './refreshAccount';
import { useIdentity } from './useIdentity';

/** The status of the check that the customer has seen. They aren't redirected for it again. */
let toldState: string | undefined;
onLogout(() => {
  toldState = undefined;
});

/** Notes that the customer has seen the status of their check. */
export function noteToldState(account: Identity) {
  toldState = checkStateOf(account);
}

const isUntold = (account: Identity) => needsAttention(account) && checkStateOf(account) !== toldState;

/**
 * Fetches the account again, and opens the identity check if the account still needs one. The cached account may be
 * older than the end of the check. A customer who has opened another screen meanwhile stays there.
 */
async function redirectToCheck(
  isStillHere: () => boolean,
  open: (route: typeof OnboardingRoutes.IDVerification) => void,
) {
  const account = await refreshAccount();
  if (!account || !isUntold(account) || !isStillHere()) return;
  noteToldState(account);
  open(OnboardingRoutes.IDVerification);
}

/** Redirects from the screen that shows once the current one has closed. */
function redirectFromNextScreen(open: Parameters<typeof redirectToCheck>[1]) {
  const getScreen = () => RootNavigation.getCurrentRoute()?.key;
  queueMicrotask(() => {
    const next = getScreen();
    void redirectToCheck(() => getScreen() === next, open);
  });
}

/**
 * Redirects to the identity check when the account needs one, once for each status. With `isReadFirst`, the redirect
 * waits until the customer leaves the page.
 */
export function useIDVerificationRedirect(isReadFirst = false) {
  const { addListener, isFocused: isInFront, navigate, navigateFromHome } = useNavigation();
  const account = useIdentity().data?.account;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !account || !isUntold(account)) return;
    if (isReadFirst) return addListener('beforeRemove', () => redirectFromNextScreen(navigateFromHome));
    void redirectToCheck(isInFront, navigate);
  }, [isFocused, isReadFirst, account, addListener, isInFront, navigate, navigateFromHome]);
}
