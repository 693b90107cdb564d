/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables, and the never type rejects any key.
 */
export type GetCbcWalletsForActivationQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both lists can be null. The Wallets type in useCardActivation removes only the outer null, so a
 * wallet's cards still need a check.
 */
export type GetCbcWalletsForActivationQuery = { wallets: Array<{ id: string, cards: Array<{ id: string, status: Types.CbcCardStatus, last4Digits: string }> | null }> | null };

export type CbcActivateCardMutationVariables = Exact<{
  cardID: string;
  /**
   * A string and not a number, so that leading zeros are kept: 012345 must not become 12345.
   */
  activationCode: string;
}>;


/**
 * The card can be null even when the request itself succeeds. cardActivation treats that as a
 * failure.
 */
export type CbcActivateCardMutation = { card: { id: string, status: Types.CbcCardStatus, validity: string | null } | null };


/**
 * The alias makes cbcWallets arrive as wallets, the name the result type above relies on.
 */
export const GetCbcWalletsForActivationDocument = gql`
    query GetCbcWalletsForActivation {
  wallets: cbcWallets {
    id
    cards {
      id
      status
      last4Digits
    }
  }
}
    ` as unknown as DocumentNode<GetCbcWalletsForActivationQuery, GetCbcWalletsForActivationQueryVariables>;
export const CbcActivateCardDocument = gql`
    mutation CbcActivateCard($cardID: ID!, $activationCode: String!) {
  card: cbcActivateCard(cardID: $cardID, activationCode: $activationCode) {
    id
    status
    validity
  }
}
    ` as unknown as DocumentNode<CbcActivateCardMutation, CbcActivateCardMutationVariables>;
export const useGetCbcWalletsForActivationQuery = queryHook(GetCbcWalletsForActivationDocument);
