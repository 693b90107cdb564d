/*
 * Gathers what a screen about one wallet needs: the account, the wallet and its transaction
 * history come from separate queries, and one `refresh` covers them together. The same `refresh`
 * is handed to the screen and to the push callback, so a message about a wallet updates the data
 * without a tap. Tracking follows the screen's focus, and the redirect, enrolment and splash modal
 * hooks run only for their effects.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/core/navigation';
import { usePushNotificationCallback } from '@/core/push';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';
import { useRefreshOnFocus } from '@/components/hooks';
import { useIDVerificationRedirect } from '../../onboarding';
import { useTrackCashbackWalletPageViewed } from '../analytics';
import { useTransactionHistory } from '../transactions/useTransactionHistory';
import { useGetCbcAccountForWalletDetailsQuery, useGetCbcWalletQuery } from './walletDetails.generated';
import { useEnrolment } from './useEnrolment';
import { useSplashModals } from './useSplashModals';

const options = { context: { withCastleToken: true } };

/** The links of push messages about a wallet, for example about payments and top-ups. */
const NEWS = ['larkspire://cashback/wallet/[^/]*'];

export function useWalletDetails(walletId: string) {
  const { navigate } = useNavigation();
  const account = useGetCbcAccountForWalletDetailsQuery(options);
  const wallet = useGetCbcWalletQuery({ ...options, variables: { walletId } });
  const history = useTransactionHistory(walletId);

  const refresh = useRefreshOnFocus(account, wallet, history.result);
  usePushNotificationCallback(NEWS, () => void refresh());

  const track = useTrackCashbackWalletPageViewed();
  // An effect event calls the latest `track` without being a dependency. Otherwise a new `track`
  // function could count as another page view.
  const trackVisit = useEffectEvent(() => track());
  const isFocused = useIsFocused();
  // Losing focus also runs the effect, but tracks nothing. Coming back counts as a new view.
  useEffect(() => {
    if (isFocused) trackVisit();
  }, [isFocused]);

  useIDVerificationRedirect();
  // Called from the first render on, so the account is undefined here until its query has
  // answered.
  useEnrolment(account.data?.account, walletId);
  useSplashModals(walletId);

  return {
    account,
    wallet,
    history,
    refresh,
    goHome: () => navigate(DashboardRoutes.Root),
  };
}
