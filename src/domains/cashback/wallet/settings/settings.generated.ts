/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type CanAddCardQueryVariables = Exact<{
  walletId: string;
}>;


export type CanAddCardQuery = { wallet: { id: string, canAddCard: { canAddCard: boolean } | null } | null };

export const CanAddCardDocument = operation<CanAddCardQuery, CanAddCardQueryVariables>("query CanAddCard ( $walletId: ID! ) { wallet: cbcWallet ( walletId: $walletId ) { id canAddCard { canAddCard __typename } __typename } }");
export const useCanAddCardQuery = queryHook(CanAddCardDocument);