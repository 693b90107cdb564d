/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CbcGenerateTimeBasedSecretMutationVariables = Exact<{
  cardId: string;
}>;


/**
 * The secret can be null even if the request succeeds, and `fetchSecret` passes that on to its
 * caller.
 */
export type CbcGenerateTimeBasedSecretMutation = { cbcGenerateTimeBasedSecret: string | null };

/**
 * The `never` values make the compiler refuse any variable, since the query takes none.
 */
export type GetCbcWalletsForDigitalProviderQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both the list of wallets and the cards of a single wallet can be null, so code that flattens
 * them has to handle each.
 */
export type GetCbcWalletsForDigitalProviderQuery = { wallets: Array<{ id: string, cards: Array<{ id: string, last4Digits: string, providerId: string | null, holderDetails: { firstName: string, lastName: string } }> | null }> | null };


/**
 * The cast only tells Apollo's types which result and variables belong to the document. Nothing
 * checks them at run time, so they must change together with the text.
 */
export const CbcGenerateTimeBasedSecretDocument = gql`
    mutation CbcGenerateTimeBasedSecret($cardId: ID!) {
  cbcGenerateTimeBasedSecret(cardId: $cardId)
}
    ` as unknown as DocumentNode<CbcGenerateTimeBasedSecretMutation, CbcGenerateTimeBasedSecretMutationVariables>;
/**
 * The alias puts the result under `wallets`, the name that `fetchWallets` reads. The card's fields
 * are those of `PhoneWalletCard`.
 */
export const GetCbcWalletsForDigitalProviderDocument = gql`
    query GetCbcWalletsForDigitalProvider {
  wallets: cbcWallets {
    id
    cards {
      id
      last4Digits
      providerId
      holderDetails {
        firstName
        lastName
      }
    }
  }
}
    ` as unknown as DocumentNode<GetCbcWalletsForDigitalProviderQuery, GetCbcWalletsForDigitalProviderQueryVariables>;
export const useGetCbcWalletsForDigitalProviderQuery = queryHook(GetCbcWalletsForDigitalProviderDocument);
