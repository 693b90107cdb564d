/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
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

export const GetCbcAccountForOrderPhysicalCardDocument = operation<GetCbcAccountForOrderPhysicalCardQuery, GetCbcAccountForOrderPhysicalCardQueryVariables>("query GetCbcAccountForOrderPhysicalCard {\n  account: cbcAccount {\n    qvAccountId\n    deliveryAddress {\n      lines\n      postcode\n    }\n  }\n}");
export const useGetCbcAccountForOrderPhysicalCardQuery = queryHook(GetCbcAccountForOrderPhysicalCardDocument);
export const useGetCbcAccountForOrderPhysicalCardLazyQuery = lazyQueryHook(GetCbcAccountForOrderPhysicalCardDocument);

export const GetCbcCardForOrderPhysicalCardDocument = operation<GetCbcCardForOrderPhysicalCardQuery, GetCbcCardForOrderPhysicalCardQueryVariables>("query GetCbcCardForOrderPhysicalCard($cardId: ID!) {\n  card: cbcCard(cardId: $cardId) {\n    id\n    type\n  }\n}");
export const useGetCbcCardForOrderPhysicalCardQuery = queryHook(GetCbcCardForOrderPhysicalCardDocument);
export const useGetCbcCardForOrderPhysicalCardLazyQuery = lazyQueryHook(GetCbcCardForOrderPhysicalCardDocument);

export const CbcConvertToPhysicalDocument = operation<CbcConvertToPhysicalMutation, CbcConvertToPhysicalMutationVariables>("mutation CbcConvertToPhysical($cardID: ID!) {\n  card: cbcConvertToPhysical(cardID: $cardID) {\n    id\n    type\n  }\n}");
export const useCbcConvertToPhysicalMutation = mutationHook(CbcConvertToPhysicalDocument);