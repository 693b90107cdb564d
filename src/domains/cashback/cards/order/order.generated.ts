/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetCbcAccountForOrderPhysicalCardQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCbcAccountForOrderPhysicalCardQuery = { account: { qvAccountId: string, deliveryAddress: { lines: Array<string>, postcode: string } } | null };

export type GetCbcCardForOrderPhysicalCardQueryVariables = Exact<{
  cardId: string;
}>;


export type GetCbcCardForOrderPhysicalCardQuery = { card: { id: string, type: Types.CbcCardType } | null };

export type CbcConvertToPhysicalMutationVariables = Exact<{
  cardID: string;
}>;


export type CbcConvertToPhysicalMutation = { card: { id: string, type: Types.CbcCardType } | null };

export const GetCbcAccountForOrderPhysicalCardDocument = operation<GetCbcAccountForOrderPhysicalCardQuery, GetCbcAccountForOrderPhysicalCardQueryVariables>("query GetCbcAccountForOrderPhysicalCard { account: cbcAccount { qvAccountId deliveryAddress { lines postcode __typename } __typename } }");
export const useGetCbcAccountForOrderPhysicalCardQuery = queryHook(GetCbcAccountForOrderPhysicalCardDocument);

export const GetCbcCardForOrderPhysicalCardDocument = operation<GetCbcCardForOrderPhysicalCardQuery, GetCbcCardForOrderPhysicalCardQueryVariables>("query GetCbcCardForOrderPhysicalCard ( $cardId: ID! ) { card: cbcCard ( cardId: $cardId ) { id type __typename } }");
export const useGetCbcCardForOrderPhysicalCardQuery = queryHook(GetCbcCardForOrderPhysicalCardDocument);

export const CbcConvertToPhysicalDocument = operation<CbcConvertToPhysicalMutation, CbcConvertToPhysicalMutationVariables>("mutation CbcConvertToPhysical ( $cardID: ID! ) { card: cbcConvertToPhysical ( cardID: $cardID ) { id type __typename } }");