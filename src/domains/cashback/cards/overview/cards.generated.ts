/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
import { CardSettingsFragmentDoc } from '../controls/controls.generated';
/**
 * The variable is sent as a required `ID!`, so the query can't be run without a wallet.
 */
export type GetCbcWalletCardsWithFlagsQueryVariables = Exact<{
  walletId: string;
}>;


/**
 * `wallet` is null for a wallet that doesn't exist, which `useCards` tells apart from data that
 * hasn't arrived. `cards`, `providerId` and `flags` can be null by themselves. `id`, `blocked` and
 * `flags` of a card come from the `CardSettings` fragment.
 */
export type GetCbcWalletCardsWithFlagsQuery = { wallet: { id: string, cards: Array<{ last4Digits: string, status: Types.CbcCardStatus, type: Types.CbcCardType, isMainCardHolder: boolean, providerId: string | null, id: string, blocked: boolean, holderDetails: { id: string | null, firstName: string, lastName: string, mobile: string | null }, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null }> | null } | null };


/**
 * The alias `wallet` gives the result its field name. The fragment's definition has to be part of
 * the same document as its spread, so it is appended after the query.
 */
export const GetCbcWalletCardsWithFlagsDocument = gql`
    query GetCbcWalletCardsWithFlags($walletId: ID!) {
  wallet: cbcWallet(walletId: $walletId) {
    id
    cards {
      ...CardSettings
      last4Digits
      status
      type
      isMainCardHolder
      providerId
      holderDetails {
        id
        firstName
        lastName
        mobile
      }
    }
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<GetCbcWalletCardsWithFlagsQuery, GetCbcWalletCardsWithFlagsQueryVariables>;
export const useGetCbcWalletCardsWithFlagsQuery = queryHook(GetCbcWalletCardsWithFlagsDocument);
