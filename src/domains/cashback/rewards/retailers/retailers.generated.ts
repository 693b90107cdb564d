/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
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

export const GetRetailersDocument = operation<GetRetailersQuery, GetRetailersQueryVariables>("query GetRetailers {\n  cbcListRetailers {\n    id\n    name\n    logo\n    percentage\n    favourite\n    categories\n    startDate\n  }\n}");
export const useGetRetailersQuery = queryHook(GetRetailersDocument);
export const useGetRetailersLazyQuery = lazyQueryHook(GetRetailersDocument);

export const GetRetailerDocument = operation<GetRetailerQuery, GetRetailerQueryVariables>("query GetRetailer($id: ID!) {\n  cbcGetRetailer(id: $id) {\n    id\n    name\n    logo\n    percentage\n    description\n    exclusions\n    website\n  }\n}");
export const useGetRetailerQuery = queryHook(GetRetailerDocument);
export const useGetRetailerLazyQuery = lazyQueryHook(GetRetailerDocument);

export const CbcGetRetailerCountNearestFiveDocument = operation<CbcGetRetailerCountNearestFiveQuery, CbcGetRetailerCountNearestFiveQueryVariables>("query CbcGetRetailerCountNearestFive {\n  cbcGetRetailerCountNearestFive\n}");
export const useCbcGetRetailerCountNearestFiveQuery = queryHook(CbcGetRetailerCountNearestFiveDocument);
export const useCbcGetRetailerCountNearestFiveLazyQuery = lazyQueryHook(CbcGetRetailerCountNearestFiveDocument);

export const CbcSetRetailerFavouriteDocument = operation<CbcSetRetailerFavouriteMutation, CbcSetRetailerFavouriteMutationVariables>("mutation CbcSetRetailerFavourite($id: ID!, $favourite: Boolean!) {\n  cbcSetRetailerFavourite(id: $id, favourite: $favourite)\n}");
export const useCbcSetRetailerFavouriteMutation = mutationHook(CbcSetRetailerFavouriteDocument);