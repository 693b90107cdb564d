/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CanAddCardQueryVariables = Exact<{
  walletId: string;
}>;


/**
 * Both `wallet` and `canAddCard` can be null, so a caller has two nulls to handle before it
 * reaches the boolean.
 */
export type CanAddCardQuery = { wallet: { id: string, canAddCard: { canAddCard: boolean } | null } | null };


/**
 * The alias makes the result's key `wallet`, not `cbcWallet`. With Apollo's default cache keys,
 * `id` lets this answer share one cache entry with other queries for the same wallet.
 */
export const CanAddCardDocument = gql`
    query CanAddCard($walletId: ID!) {
  wallet: cbcWallet(walletId: $walletId) {
    id
    canAddCard {
      canAddCard
    }
  }
}
    ` as unknown as DocumentNode<CanAddCardQuery, CanAddCardQueryVariables>;
export const useCanAddCardQuery = queryHook(CanAddCardDocument);
