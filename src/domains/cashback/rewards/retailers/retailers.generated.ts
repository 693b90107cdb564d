/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetRetailersQueryVariables = Exact<{ [key: string]: never; }>;


export type GetRetailersQuery = { cbcListRetailers: Array<{ id: string, name: string, logo: string | null, percentage: string, favourite: boolean, categories: Array<string> | null, startDate: string | null }> | null };

export type GetRetailerQueryVariables = Exact<{
  id: string;
}>;


export type GetRetailerQuery = { cbcGetRetailer: { id: string, name: string, logo: string | null, percentage: string, description: string | null, exclusions: string | null, website: string | null } | null };

export type CbcGetRetailerCountNearestFiveQueryVariables = Exact<{ [key: string]: never; }>;


export type CbcGetRetailerCountNearestFiveQuery = { cbcGetRetailerCountNearestFive: number | null };

export type CbcSetRetailerFavouriteMutationVariables = Exact<{
  id: string;
  favourite: boolean;
}>;


export type CbcSetRetailerFavouriteMutation = { cbcSetRetailerFavourite: boolean };

export const GetRetailersDocument = operation<GetRetailersQuery, GetRetailersQueryVariables>("query GetRetailers { cbcListRetailers { id name logo percentage favourite categories startDate __typename } }");
export const useGetRetailersQuery = queryHook(GetRetailersDocument);

export const GetRetailerDocument = operation<GetRetailerQuery, GetRetailerQueryVariables>("query GetRetailer ( $id: ID! ) { cbcGetRetailer ( id: $id ) { id name logo percentage description exclusions website __typename } }");
export const useGetRetailerQuery = queryHook(GetRetailerDocument);

export const CbcGetRetailerCountNearestFiveDocument = operation<CbcGetRetailerCountNearestFiveQuery, CbcGetRetailerCountNearestFiveQueryVariables>("query CbcGetRetailerCountNearestFive { cbcGetRetailerCountNearestFive }");
export const useCbcGetRetailerCountNearestFiveQuery = queryHook(CbcGetRetailerCountNearestFiveDocument);

export const CbcSetRetailerFavouriteDocument = operation<CbcSetRetailerFavouriteMutation, CbcSetRetailerFavouriteMutationVariables>("mutation CbcSetRetailerFavourite ( $id: ID! $favourite: Boolean! ) { cbcSetRetailerFavourite ( id: $id favourite: $favourite ) }");