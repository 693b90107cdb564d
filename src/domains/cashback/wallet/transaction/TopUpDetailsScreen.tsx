/*
 * Fetches one top-up and hands it to `TopUpDetails`, with a loader until it is there.
 */
import { useRefreshOnFocus } from '@/components/hooks';
import { PageLoader } from '@/components/loading/PageLoader';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useCbcGetTopupDetailsQuery } from './topUpTransaction.generated';
import { TopUpDetails } from './TopUpDetails';
import { useTransactionFailure } from './useTransactionFailure';

type Props = { transactionId: string; walletId: string };

const LOADING = 'Loading your top-up details...';

/** Loads a top-up at each visit. */
export function TopUpDetailsScreen({ transactionId, walletId }: Props) {
  // `network-only` skips the cached copy for the first result, so an old state of the top-up is
  // not shown.
  const result = useCbcGetTopupDetailsQuery({
    variables: { id: transactionId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  const topUp = result.data?.transaction;
  // Null means that the response came without a top-up, while undefined means that there is no
  // data yet. Only null counts as missing here.
  useTransactionFailure(result, transactionId, walletId, topUp === null);
  return (
    <NavigationContainer title="Top-up Details">
      <ResponseHandler data={result} title={LOADING}>
        {topUp ? <TopUpDetails transaction={topUp} /> : <PageLoader title={LOADING} />}
      </ResponseHandler>
    </NavigationContainer>
  );
}
