/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type GetCbcWalletCardsWithFlagsQueryVariables = Exact<{
  walletId: string;
}>;


export type GetCbcWalletCardsWithFlagsQuery = { wallet: { id: string, cards: Array<{ last4Digits: string, status: Types.CbcCardStatus, type: Types.CbcCardType, isMainCardHolder: boolean, providerId: string | null, id: string, blocked: boolean, holderDetails: { id: string | null, firstName: string, lastName: string, mobile: string | null }, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null }> | null } | null };

export const GetCbcWalletCardsWithFlagsDocument = operation<GetCbcWalletCardsWithFlagsQuery, GetCbcWalletCardsWithFlagsQueryVariables>("query GetCbcWalletCardsWithFlags($walletId: ID!) {\n  wallet: cbcWallet(walletId: $walletId) {\n    id\n    cards {\n      ...CardSettings\n      last4Digits\n      status\n      type\n      isMainCardHolder\n      providerId\n      holderDetails {\n        id\n        firstName\n        lastName\n        mobile\n      }\n    }\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useGetCbcWalletCardsWithFlagsQuery = queryHook(GetCbcWalletCardsWithFlagsDocument);
export const useGetCbcWalletCardsWithFlagsLazyQuery = lazyQueryHook(GetCbcWalletCardsWithFlagsDocument);