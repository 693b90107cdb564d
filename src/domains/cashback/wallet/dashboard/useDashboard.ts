import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { NETWORK_STATUS, useIsSeen } from '@/components/hooks';
import { useGetCbcAccountForIdVerificationQuery } from '../../onboarding';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import { WalletRoutes } from '../routeNames';
import { getVerification } from './verification';
import { isLiveCard } from './walletRules';
import { useGetCbcWalletsQuery } from './wallets.generated';

const options = { context: { withCastleToken: true } };

/** Asks for the wallets on every visit, and leads on whoever has nothing to do here. */
export function useDashboard() {
  const { navigate, navigateFromHome } = useNavigation();
  const account = useGetCbcAccountForIdVerificationQuery(options);
  const result = useGetCbcWalletsQuery(options);
  const isSeen = useIsSeen();

  // Whether this visit's own questions have been answered. A list from before the sign-up is no reason to sign up.
  const [isAnswered, setAnswered] = useState(false);
  const refresh = useEffectEvent(() => Promise.allSettled([account.refetch(), result.refetch()]));
  useEffect(() => {
    if (!isSeen) return;
    let isCurrent = true;
    void refresh().then(() => isCurrent && setAnswered(true));
    return () => {
      isCurrent = false;
      setAnswered(false);
    };
  }, [isSeen]);

  const isKnown = [account, result].every(
    ({ networkStatus, error }) => networkStatus === NETWORK_STATUS.READY && !error,
  );
  const wallets = result.data?.wallets ?? [];
  const verification = getVerification(account.data?.account, wallets);
  const hasNoWallet = isAnswered && isKnown && wallets.length === 0;
  // A new card may have become ready to activate since.
  const isInUse = wallets.some(({ cards }) => cards?.some(isLiveCard));
  const isOnlyStop = account.data && !verification.showCashbackDashboard;
  const onlyWalletId = isOnlyStop && (isInUse || isAnswered) ? wallets[0]?.id : undefined;

  useEffect(() => {
    if (!isSeen) return;
    // Whoever gives up the sign-up would only be led back to it from here.
    if (hasNoWallet) navigateFromHome(OnboardingRoutes.Signup);
    else if (onlyWalletId) navigate(WalletRoutes.WalletDetails, { walletId: onlyWalletId });
  }, [isSeen, hasNoWallet, onlyWalletId, navigate, navigateFromHome]);

  return {
    account,
    // An empty list from before leads nowhere. If it can't be asked for anew, the failure has to show.
    queries: [account, result].map((query) =>
      wallets.length === 0 && query.error ? { ...query, data: undefined } : query,
    ),
    wallets,
    verification,
    isLeaving: wallets.length === 0 || Boolean(isOnlyStop),
  };
}
