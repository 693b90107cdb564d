/*
 * Fetches a transaction and shows its details, starting with the list's entry if there is one. If
 * the response turns out to be a top-up, it shows no details but sets the route's `type`,
 * whereupon `Transaction` swaps this screen for another.
 */
import { useEffect } from 'react';
import { CbcTransactionType } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { useRefreshOnFocus } from '@/components/hooks';
import { PageLoader } from '@/components/loading/PageLoader';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useCbcGetTransactionDetailsQuery } from './transaction.generated';
import { TransactionDetails } from './TransactionDetails';
import { useListedTransaction } from './useListedTransaction';
import { useTransactionFailure } from './useTransactionFailure';

type Props = { transactionId: string; walletId: string };

const LOADING = 'Loading your transaction details...';

/** Loads a card payment at each visit. Meanwhile it shows what the wallet’s list says of the payment. */
export function TransactionDetailsScreen({ transactionId, walletId }: Props) {
  const { setParams } = useNavigation();
  const result = useCbcGetTransactionDetailsQuery({
    variables: { id: transactionId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  const transaction = result.data?.transaction;
  const listed = useListedTransaction(transactionId, walletId);
  // Null is a response without a transaction. While there is no data the value is undefined, which
  // does not count as missing.
  useTransactionFailure(result, transactionId, walletId, transaction === null);
  const isTopUp = transaction?.type === CbcTransactionType.Load;
  useEffect(() => {
    if (isTopUp) setParams({ type: CbcTransactionType.Load });
  }, [isTopUp, setParams]);

  // A loaded payment wins over the list's entry, which serves only during loading. After a failed
  // request `shown` is undefined, so that `ResponseHandler` gets to deal with the error instead of
  // the old entry hiding it.
  const shown = isTopUp ? undefined : (transaction ?? (result.loading ? listed : undefined));
  if (shown) return <TransactionDetails transaction={shown} walletId={walletId} />;
  // Only for loading and errors, since the details have a back button of their own.
  return (
    <NavigationContainer scrollable={false}>
      <ResponseHandler data={result} title={LOADING}>
        <PageLoader title={LOADING} />
      </ResponseHandler>
    </NavigationContainer>
  );
}
