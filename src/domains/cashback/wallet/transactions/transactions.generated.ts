/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type CbcListGroupedTransactionsQueryVariables = Exact<{
  options: Types.CbcListTransactionsOptions;
}>;


export type CbcListGroupedTransactionsQuery = { groupedTransactions: Array<{ date: string, totalSpend: number, cashbackEarned: number, transactions: Array<{ id: string, amount: number, cashbackAmount: number | null, cashbackType: Types.CbcCashbackType | null, declineReasonDescription: string | null, description: string, status: Types.CbcTransactionStatus, type: Types.CbcTransactionType | null }> }> | null };

export const CbcListGroupedTransactionsDocument = operation<CbcListGroupedTransactionsQuery, CbcListGroupedTransactionsQueryVariables>("query CbcListGroupedTransactions ( $options: CbcListTransactionsOptions! ) { groupedTransactions: cbcListGroupedTransactions ( options: $options ) { date totalSpend cashbackEarned transactions { id amount cashbackAmount cashbackType declineReasonDescription description status type __typename } __typename } }");
export const useCbcListGroupedTransactionsQuery = queryHook(CbcListGroupedTransactionsDocument);