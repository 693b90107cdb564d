/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type CbcGenerateTimeBasedSecretMutationVariables = Exact<{
  cardId: string;
}>;


export type CbcGenerateTimeBasedSecretMutation = { cbcGenerateTimeBasedSecret: string | null };

export type GetCbcWalletsForDigitalProviderQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCbcWalletsForDigitalProviderQuery = { wallets: Array<{ id: string, cards: Array<{ id: string, last4Digits: string, providerId: string | null, holderDetails: { firstName: string, lastName: string } }> | null }> | null };

export const CbcGenerateTimeBasedSecretDocument = operation<CbcGenerateTimeBasedSecretMutation, CbcGenerateTimeBasedSecretMutationVariables>("mutation CbcGenerateTimeBasedSecret ( $cardId: ID! ) { cbcGenerateTimeBasedSecret ( cardId: $cardId ) }");

export const GetCbcWalletsForDigitalProviderDocument = operation<GetCbcWalletsForDigitalProviderQuery, GetCbcWalletsForDigitalProviderQueryVariables>("query GetCbcWalletsForDigitalProvider { wallets: cbcWallets { id cards { id last4Digits providerId holderDetails { firstName lastName __typename } __typename } __typename } }");
export const useGetCbcWalletsForDigitalProviderQuery = queryHook(GetCbcWalletsForDigitalProviderDocument);