import { InMemoryCache } from '@apollo/client';
import { mergeAndSortGroupedTransactions } from './groupedTransactions';
import { possibleTypes, typesWithoutId } from './cacheTypes.generated';

/** Records without an id can't be told apart, so that what two queries know of one is put together by its place. */
const merged = Object.fromEntries(
  typesWithoutId.map((type) => [type, { keyFields: false as const, merge: true }]),
);

export const cache = new InMemoryCache({
  possibleTypes,
  typePolicies: {
    ...merged,
    CbcAccount: { keyFields: ['qvAccountId'] },
    Query: {
      fields: {
        // Every page of a wallet's list lands in one entry.
        cbcListGroupedTransactions: {
          keyArgs: ['options', ['walletId']],
          merge: mergeAndSortGroupedTransactions,
        },
      },
    },
  },
});
