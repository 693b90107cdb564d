/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type CashbackMagstripeTransactionQueryVariables = Exact<{
  id: string;
}>;


export type CashbackMagstripeTransactionQuery = { transaction: { id: string, cardId: string | null, cardHolderName: string | null, amountInPence: number, location: { name: string | null } } | null };

export const CashbackMagstripeTransactionDocument = operation<CashbackMagstripeTransactionQuery, CashbackMagstripeTransactionQueryVariables>("query CashbackMagstripeTransaction($id: ID!) {\n  transaction: cbcTransactionDetails(id: $id) {\n    id\n    cardId\n    cardHolderName\n    location {\n      name\n    }\n    amountInPence\n  }\n}");
export const useCashbackMagstripeTransactionQuery = queryHook(CashbackMagstripeTransactionDocument);
export const useCashbackMagstripeTransactionLazyQuery = lazyQueryHook(CashbackMagstripeTransactionDocument);