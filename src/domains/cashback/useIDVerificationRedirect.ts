import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '@/app/navigation';
import { onLogout } from '@/auth/session/onLogout';
import { useGetCbcAccountForIdVerificationQuery } from './account.generated';
import {
  hasFailed,
  isVerificationProcessing,
  noIDChecksInitiated,
  requiresIDDocument,
  type Identity,
} from './identity';
import { CashbackRoutes } from './routeNames';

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

/** Leads to the identity check when the account needs one, once for each of its states. Gives the account. */
export function useIDVerificationRedirect() {
  const { navigate } = useNavigation();
  const { data } = useGetCbcAccountForIdVerificationQuery({ context: { withCastleToken: true } });
  const account = data?.account;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !account || !needsAttention(account)) return;
    if (stateOf(account) === toldState) return;
    noteToldState(account);
    navigate(CashbackRoutes.IDVerification);
  }, [isFocused, account, navigate]);
  return account;
}
