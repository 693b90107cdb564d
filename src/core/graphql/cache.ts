import { InMemoryCache } from '@apollo/client';
import { mergeAndSortGroupedTransactions } from './groupedTransactions';
import { possibleTypes, typesWithoutId } from './cacheTypes.generated';

/**
 * The cache can't tell records without an id apart, so it merges the fields of several queries by the record's place.
 */
const merged = Object.fromEntries(
  typesWithoutId.map((type) => [type, { keyFields: false as const, merge: true }]),
);

export const cache = new InMemoryCache({
  possibleTypes,
  typePolicies: {
    ...merged,
    CbcAccount: { keyFields: ['qvAccountId'] },
    // The registers of different meters have the same ids, such as "01".
    EnergyMRRegister: { keyFields: false },
    Query: {
      fields: {
        // All pages of a wallet's transactions go into one list.
        cbcListGroupedTransactions: {
          keyArgs: ['options', ['walletId']],
          merge: mergeAndSortGroupedTransactions,
        },
      },
    },
  },
});
