import { useEffect } from 'react';
import { CbcTransactionType } from '@/app/graphql/schema.generated';
import { useNavigation } from '@/app/navigation';
import { PageLoader } from '@/components/loading/PageLoader';
import { ResponseHandler } from '@/components/response-handler';
import { useCbcGetTransactionDetailsQuery } from '../../transaction.generated';
import { TransactionDetails } from './TransactionDetails';
import { useTransactionFailure } from '../../useQueryFailure';

type Props = { transactionId: string; walletId: string };

/** Loads a card payment anew on each visit. */
export function TransactionDetailsScreen({ transactionId, walletId }: Props) {
  const { setParams } = useNavigation();
  const result = useCbcGetTransactionDetailsQuery({
    variables: { id: transactionId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useTransactionFailure(result, transactionId, walletId);
  const transaction = result.data?.transaction;
  const isTopUp = transaction?.type === CbcTransactionType.Load;
  useEffect(() => {
    if (isTopUp) setParams({ type: CbcTransactionType.Load });
  }, [isTopUp, setParams]);

  return (
    <ResponseHandler data={result}>
      {transaction && !isTopUp ? (
        <TransactionDetails transaction={transaction} walletId={walletId} />
      ) : (
        <PageLoader title="Loading your transaction details..." />
      )}
    </ResponseHandler>
  );
}
