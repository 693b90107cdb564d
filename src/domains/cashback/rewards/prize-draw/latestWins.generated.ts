/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
/**
 * The query declares its options as non-null, so they are required here too.
 */
export type GetMagicLatestTransactionsQueryVariables = Exact<{
  options: Types.CbcTransactionsOptions;
}>;


/**
 * The list and each cashback type can be null, so a caller has to allow for both before it looks
 * for a win.
 */
export type GetMagicLatestTransactionsQuery = { transactions: Array<{ id: string, cashbackType: Types.CbcCashbackType | null }> | null };

/**
 * The alias in the query renames `cbcTransactions` to `transactions`, the key that the result type
 * above declares. Change the two together.
 */
export const GetMagicLatestTransactionsDocument = operation<GetMagicLatestTransactionsQuery, GetMagicLatestTransactionsQueryVariables>("query GetMagicLatestTransactions($options: CbcTransactionsOptions!) {\n  transactions: cbcTransactions(options: $options) {\n    id\n    cashbackType\n  }\n}");
export const useGetMagicLatestTransactionsQuery = queryHook(GetMagicLatestTransactionsDocument);
export const useGetMagicLatestTransactionsLazyQuery = lazyQueryHook(GetMagicLatestTransactionsDocument);
