/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CashbackMagstripeTransactionQueryVariables = Exact<{
  id: string;
}>;


/**
 * A null transaction makes EnableMagstripe show its Missing notice, and for a null cardId
 * useMagstripe falls back to an empty id.
 */
export type CashbackMagstripeTransactionQuery = { transaction: { id: string, cardId: string | null, cardHolderName: string | null, amountInPence: number, location: { name: string | null } } | null };


/**
 * The alias puts the result of cbcTransactionDetails under data.transaction. The cast informs
 * TypeScript alone: nothing here checks at run time that a response has this shape.
 */
export const CashbackMagstripeTransactionDocument = gql`
    query CashbackMagstripeTransaction($id: ID!) {
  transaction: cbcTransactionDetails(id: $id) {
    id
    cardId
    cardHolderName
    location {
      name
    }
    amountInPence
  }
}
    ` as unknown as DocumentNode<CashbackMagstripeTransactionQuery, CashbackMagstripeTransactionQueryVariables>;
/**
 * Bound to the document above, so callers pass just options such as variables and fetchPolicy.
 */
export const useCashbackMagstripeTransactionQuery = queryHook(CashbackMagstripeTransactionDocument);
