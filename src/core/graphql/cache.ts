import { InMemoryCache } from '@apollo/client';
import type { FieldFunctionOptions, StoreObject } from '@apollo/client/cache';
import { mergeAndSortGroupedTransactions } from './groupedTransactions';
import { groupFields, possibleTypes, typesWithoutId } from './cacheTypes.generated';

/**
 * Merges a group of fields, such as all that belongs to billing. A null in its place says nothing about the fields that
 * only other queries have asked for, so the group stays.
 */
function mergeGroup(
  existing: StoreObject | null | undefined,
  incoming: StoreObject | null,
  { cache: { policies }, field, mergeObjects, variables }: FieldFunctionOptions,
) {
  if (incoming) return mergeObjects(existing ?? {}, incoming);
  if (!existing) return null;
  const asked = field!.selectionSet!.selections.flatMap((part) =>
    part.kind === 'Field'
      ? policies.getStoreFieldName({
          typename: existing.__typename,
          fieldName: part.name.value,
          field: part,
          variables,
        })
      : [],
  );
  const hasMore = Object.keys(existing).some((name) => name !== '__typename' && !asked.includes(name));
  return hasMore ? { ...Object.fromEntries(asked.map((name) => [name, null])), ...existing } : null;
}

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

for (const [type, fields] of Object.entries(groupFields)) {
  const merging = Object.fromEntries(fields.map((field) => [field, { merge: mergeGroup }]));
  cache.policies.addTypePolicies({ [type]: { fields: merging } });
}
