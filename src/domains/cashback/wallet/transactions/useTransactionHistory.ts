import { useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/app/flags';
import { client } from '@/app/graphql/client';
import { usePromiseState } from '@/components/hooks';
import { countTransactions } from './transactionRules';
import {
  CbcListGroupedTransactionsDocument,
  useCbcListGroupedTransactionsQuery,
} from './transactions.generated';

const PAGE = 100;
const EVERYTHING = 10_000;

/** A wallet's transactions: the latest at once, the older ones page by page. */
export function useTransactionHistory(walletId: string) {
  const isPaged = useBooleanFlagValue(FeatureId.CASHBACK_TRANSACTIONS_PAGINATION, false);
  const limit = isPaged ? PAGE : EVERYTHING;
  const variables = { options: { limit, offset: 0, walletId } };
  const result = useCbcListGroupedTransactionsQuery({
    variables,
    context: { withCastleToken: true },
    // Otherwise a page would stay hidden if the next one is asked for before it is drawn.
    fetchPolicy: 'cache-and-network',
    // The latest ones asked for anew don't cost the older ones.
    refetchWritePolicy: 'merge',
  });
  const days = result.data?.groupedTransactions;

  // Only the answer to a request for more can tell that there is no more.
  const [hasEnded, setEnded] = useState(false);
  const [loadNextPage, paginating] = usePromiseState(async () => {
    // Of the pages together, which the screen shows a moment later.
    const count = () =>
      countTransactions(
        client.readQuery({ query: CbcListGroupedTransactionsDocument, variables })?.groupedTransactions,
      );
    const offset = count();
    await result.fetchMore({ variables: { options: { limit, offset, walletId } } });
    if (count() === offset) setEnded(true);
  });

  return {
    result,
    days,
    hasAllTransactions: isPaged ? hasEnded : countTransactions(days) < EVERYTHING,
    paginating,
    /** The list waits for it before it asks for more. */
    paginate: async () => {
      // A page that has failed is asked for again when the end comes near once more.
      if (isPaged && !hasEnded) await loadNextPage().catch(() => {});
    },
  };
}
