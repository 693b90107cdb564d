/*
 * Chooses the page for a transaction from the route's `type` and a feature flag. A top-up with the
 * flag off goes to the error page. If `type` is set later, this renders again and chooses anew.
 */
import { useEffect } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { CbcTransactionType } from '@/core/graphql/schema.generated';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { PageLoader } from '@/components/loading/PageLoader';
import { NavigationContainer } from '@/components/navigation-container';
import { WalletRoutes } from '../routeNames';
import { TopUpDetailsScreen } from './TopUpDetailsScreen';
import { TransactionDetailsScreen } from './TransactionDetailsScreen';

/**
 * Shows a top-up or a card payment. A link has no `type`: `TransactionDetailsScreen` then sets it from the response.
 */
export function Transaction() {
  const { transactionId, walletId, type } = useRouteParams(WalletRoutes.Transaction);
  const { navigate } = useNavigation();
  const hasTopUpDetails = useBooleanFlagValue(FeatureId.CASHBACK_TOP_UP_TRANSACTION_DETAILS, false);
  const isTopUp = type === CbcTransactionType.Load;
  // With the flag off, a link to a top-up starts in `TransactionDetailsScreen`, gets its `type`
  // there, and then ends here as refused.
  const isRefused = isTopUp && !hasTopUpDetails;
  // Navigation is a side effect, so it waits until after the render. The loader below fills the
  // page until then.
  useEffect(() => {
    if (isRefused) navigate(WalletRoutes.TransactionError, { walletId });
  }, [isRefused, navigate, walletId]);

  if (isRefused) {
    return (
      <NavigationContainer scrollable={false}>
        <PageLoader title="Loading your transaction details..." />
      </NavigationContainer>
    );
  }
  const Details = isTopUp ? TopUpDetailsScreen : TransactionDetailsScreen;
  return <Details transactionId={transactionId} walletId={walletId} />;
}
