/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables: a key of any name would need a value of type never.
 */
export type GetCbcWalletsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both the list of wallets and a wallet's cards can be null, which is why the dashboard falls back
 * to an empty list and reads cards with optional chaining.
 */
export type GetCbcWalletsQuery = { wallets: Array<{ id: string, balance: { available: number }, cards: Array<{ id: string, status: Types.CbcCardStatus, validity: string | null, holderDetails: { id: string | null, firstName: string, lastName: string } }> | null }> | null };


/**
 * The alias turns cbcWallets into wallets, the key that the type above declares. The cast is for
 * the compiler alone, so fields and type have to change together.
 */
export const GetCbcWalletsDocument = gql`
    query GetCBCWallets {
  wallets: cbcWallets {
    id
    balance {
      available
    }
    cards {
      id
      status
      validity
      holderDetails {
        id
        firstName
        lastName
      }
    }
  }
}
    ` as unknown as DocumentNode<GetCbcWalletsQuery, GetCbcWalletsQueryVariables>;
export const useGetCbcWalletsQuery = queryHook(GetCbcWalletsDocument);
