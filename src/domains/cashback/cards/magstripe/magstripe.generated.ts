/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type CashbackMagstripeTransactionQueryVariables = Exact<{
  id: string;
}>;


export type CashbackMagstripeTransactionQuery = { transaction: { id: string, cardId: string | null, cardHolderName: string | null, amountInPence: number, location: { name: string | null } } | null };

export const CashbackMagstripeTransactionDocument = operation<CashbackMagstripeTransactionQuery, CashbackMagstripeTransactionQueryVariables>("query CashbackMagstripeTransaction ( $id: ID! ) { transaction: cbcTransactionDetails ( id: $id ) { id cardId cardHolderName location { name __typename } amountInPence __typename } }");
export const useCashbackMagstripeTransactionQuery = queryHook(CashbackMagstripeTransactionDocument);