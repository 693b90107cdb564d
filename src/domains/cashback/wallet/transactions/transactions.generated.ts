/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CbcListGroupedTransactionsQueryVariables = Exact<{
  options: Types.CbcListTransactionsOptions;
}>;


/**
 * The list itself can be null, which the screen words differently from an empty one. The cashback
 * amount, its type and the transaction's type can each be null as well, so rules that use them
 * have to allow for that.
 */
export type CbcListGroupedTransactionsQuery = { groupedTransactions: Array<{ date: string, totalSpend: number, cashbackEarned: number, transactions: Array<{ id: string, amount: number, cashbackAmount: number | null, cashbackType: Types.CbcCashbackType | null, declineReasonDescription: string | null, description: string, status: Types.CbcTransactionStatus, type: Types.CbcTransactionType | null }> }> | null };


/**
 * The result has the alias `groupedTransactions`, while Apollo's cache stores the field as
 * `cbcListGroupedTransactions`, so a cache policy has to use the latter name. The cast only adds
 * the types of result and variables.
 */
export const CbcListGroupedTransactionsDocument = gql`
    query CbcListGroupedTransactions($options: CbcListTransactionsOptions!) {
  groupedTransactions: cbcListGroupedTransactions(options: $options) {
    date
    totalSpend
    cashbackEarned
    transactions {
      id
      amount
      cashbackAmount
      cashbackType
      declineReasonDescription
      description
      status
      type
    }
  }
}
    ` as unknown as DocumentNode<CbcListGroupedTransactionsQuery, CbcListGroupedTransactionsQueryVariables>;
/**
 * Bound to the same document that useTransactionHistory reads from the cache, so with equal
 * variables both see the same entry.
 */
export const useCbcListGroupedTransactionsQuery = queryHook(CbcListGroupedTransactionsDocument);
