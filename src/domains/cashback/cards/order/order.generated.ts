/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * No variables are accepted: the index signature gives string keys the type never, so passing a
 * named variable fails to compile.
 */
export type GetCbcAccountForOrderPhysicalCardQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The key `account` is the alias that the document gives to cbcAccount. It can be null even when
 * the request succeeds, so readers need a check before deliveryAddress.
 */
export type GetCbcAccountForOrderPhysicalCardQuery = { account: { qvAccountId: string, deliveryAddress: { lines: Array<string>, postcode: string } } | null };

export type GetCbcCardForOrderPhysicalCardQueryVariables = Exact<{
  cardId: string;
}>;


export type GetCbcCardForOrderPhysicalCardQuery = { card: { id: string, type: Types.CbcCardType } | null };

/**
 * Spelled cardID here but cardId in the card query. The names must match the `$` variables in the
 * documents, which is why the send step of physicalCardOrder renames the field.
 */
export type CbcConvertToPhysicalMutationVariables = Exact<{
  cardID: string;
}>;


export type CbcConvertToPhysicalMutation = { card: { id: string, type: Types.CbcCardType } | null };


/**
 * gql itself returns an untyped document. The cast attaches the result and variable types for
 * Apollo, and nothing compares them with the selected fields at runtime, so the query text and the
 * types must change together.
 */
export const GetCbcAccountForOrderPhysicalCardDocument = gql`
    query GetCbcAccountForOrderPhysicalCard {
  account: cbcAccount {
    qvAccountId
    deliveryAddress {
      lines
      postcode
    }
  }
}
    ` as unknown as DocumentNode<GetCbcAccountForOrderPhysicalCardQuery, GetCbcAccountForOrderPhysicalCardQueryVariables>;
export const GetCbcCardForOrderPhysicalCardDocument = gql`
    query GetCbcCardForOrderPhysicalCard($cardId: ID!) {
  card: cbcCard(cardId: $cardId) {
    id
    type
  }
}
    ` as unknown as DocumentNode<GetCbcCardForOrderPhysicalCardQuery, GetCbcCardForOrderPhysicalCardQueryVariables>;
export const CbcConvertToPhysicalDocument = gql`
    mutation CbcConvertToPhysical($cardID: ID!) {
  card: cbcConvertToPhysical(cardID: $cardID) {
    id
    type
  }
}
    ` as unknown as DocumentNode<CbcConvertToPhysicalMutation, CbcConvertToPhysicalMutationVariables>;
export const useGetCbcAccountForOrderPhysicalCardQuery = queryHook(GetCbcAccountForOrderPhysicalCardDocument);
export const useGetCbcCardForOrderPhysicalCardQuery = queryHook(GetCbcCardForOrderPhysicalCardDocument);
