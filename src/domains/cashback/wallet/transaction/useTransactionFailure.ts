/*
 * Hands the state of a transaction's query to `useQueryFailure`, with both ids as extra data and a
 * callback that opens the error page for the same wallet.
 */
import { useNavigation } from '@/core/navigation';
import type { QueryState } from '@/components/hooks';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { WalletRoutes } from '../routeNames';

export function useTransactionFailure(
  data: QueryState,
  transactionId: string,
  walletId: string,
  isMissing?: boolean,
) {
  const { navigate } = useNavigation();
  useQueryFailure(data, {
    isMissing,
    extra: { transactionId, walletId },
    tell: () => navigate(WalletRoutes.TransactionError, { walletId }),
  });
}
