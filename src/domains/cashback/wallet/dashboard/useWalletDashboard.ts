import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { isRunning, useIsSeen, useIsUpToDate } from '@/components/hooks';
import { useIdentity } from '../../onboarding';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import { WalletRoutes } from '../routeNames';
import { getVerification } from './verification';
import { isLiveCard } from './walletRules';
import { useGetCbcWalletsQuery } from './wallets.generated';

const options = { context: { withCastleToken: true } };

/**
 * Loads the wallets at every visit. Redirects customers with a single wallet to it, and customers without one to the
 * sign-up.
 */
export function useWalletDashboard() {
  const { navigate, setParams } = useNavigation();
  const account = useIdentity();
  const result = useGetCbcWalletsQuery(options);
  const isSeen = useIsSeen();
  // A list from before the sign-up may still be empty.
  const isUpToDate = useIsUpToDate(account, result);

  const isKnown = [account, result].every((query) => !isRunning(query) && !query.error);
  const wallets = result.data?.wallets ?? [];
  const verification = getVerification(account.data?.account, wallets);
  const hasNoWallet = isUpToDate && isKnown && wallets.length === 0;
  // Without a live card, the redirect waits for this visit's queries: a new card may be ready to activate.
  const isInUse = wallets.some(({ cards }) => cards?.some(isLiveCard));
  const isOnlyStop = account.data && !verification.showCashbackDashboard;
  const onlyWalletId = isOnlyStop && (isInUse || isUpToDate) ? wallets[0]?.id : undefined;

  const redirectsTo = isOnlyStop ? WalletRoutes.WalletDetails : undefined;
  // Also at each visit, since opening the screen again resets its parameters.
  useEffect(() => {
    if (isSeen || redirectsTo) setParams({ redirectsTo });
  }, [isSeen, redirectsTo, setParams]);
  useEffect(() => {
    if (!isSeen) return;
    if (hasNoWallet) navigate(OnboardingRoutes.Signup);
    else if (onlyWalletId) navigate(WalletRoutes.WalletDetails, { walletId: onlyWalletId });
  }, [isSeen, hasNoWallet, onlyWalletId, navigate]);

  return {
    account,
    // With an empty list in the cache there is nothing to show, so the error of a failed refetch has to appear.
    queries: [account, result].map((query) =>
      wallets.length === 0 && query.error ? { ...query, data: undefined } : query,
    ),
    wallets,
    verification,
    isLeaving: wallets.length === 0 || Boolean(isOnlyStop),
  };
}
