/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetCbcWalletCardsWithFlagsQueryVariables = Exact<{
  walletId: string;
}>;


export type GetCbcWalletCardsWithFlagsQuery = { wallet: { id: string, cards: Array<{ last4Digits: string, status: Types.CbcCardStatus, type: Types.CbcCardType, isMainCardHolder: boolean, providerId: string | null, id: string, blocked: boolean, holderDetails: { id: string | null, firstName: string, lastName: string, mobile: string | null }, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null }> | null } | null };

export const GetCbcWalletCardsWithFlagsDocument = operation<GetCbcWalletCardsWithFlagsQuery, GetCbcWalletCardsWithFlagsQueryVariables>("query GetCbcWalletCardsWithFlags ( $walletId: ID! ) { wallet: cbcWallet ( walletId: $walletId ) { id cards { ...CardSettings last4Digits status type isMainCardHolder providerId holderDetails { id firstName lastName mobile __typename } __typename } __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");
export const useGetCbcWalletCardsWithFlagsQuery = queryHook(GetCbcWalletCardsWithFlagsDocument);