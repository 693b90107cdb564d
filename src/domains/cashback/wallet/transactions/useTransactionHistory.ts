import { useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { client } from '@/core/graphql/client';
import { usePromiseState } from '@/components/hooks';
import { countTransactions } from './transactionRules';
import {
  CbcListGroupedTransactionsDocument,
  useCbcListGroupedTransactionsQuery,
} from './transactions.generated';

const PAGE = 100;
const EVERYTHING = 10_000;

/** A wallet's transactions. With the flag for pagination, older ones are loaded page by page. */
export function useTransactionHistory(walletId: string) {
  const isPaged = useBooleanFlagValue(FeatureId.CASHBACK_TRANSACTIONS_PAGINATION, false);
  const limit = isPaged ? PAGE : EVERYTHING;
  const variables = { options: { limit, offset: 0, walletId } };
  const result = useCbcListGroupedTransactionsQuery({
    variables,
    context: { withCastleToken: true },
    // With "cache-first", the client drops its update for a page if the next page is requested before the update.
    fetchPolicy: 'cache-and-network',
  });
  const days = result.data?.groupedTransactions;

  // Only an empty next page shows that there are no more transactions.
  const [hasEnded, setEnded] = useState(false);
  const [loadNextPage, paginating] = usePromiseState(async () => {
    // Counts in the cache, which has all pages merged before the screen renders them.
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
    /** The list waits for this promise before it asks for the next page. */
    paginate: async () => {
      // A failed page is requested again when the customer comes near the end once more.
      if (isPaged && !hasEnded) await loadNextPage().catch(() => {});
    },
  };
}
