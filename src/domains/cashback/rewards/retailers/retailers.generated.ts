/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables, and this type rejects any named one.
 */
export type GetRetailersQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The list itself can be null, so callers fall back to an empty one. The percentage is a string,
 * not a number. Partner is derived from this type.
 */
export type GetRetailersQuery = { cbcListRetailers: Array<{ id: string, name: string, logo: string | null, percentage: string, favourite: boolean, categories: Array<string> | null, startDate: string | null }> | null };

export type GetRetailerQueryVariables = Exact<{
  id: string;
}>;


/**
 * Has the long texts and the website, but not the favourite, categories or start date of the list.
 * Null stands for no partner.
 */
export type GetRetailerQuery = { cbcGetRetailer: { id: string, name: string, logo: string | null, percentage: string, description: string | null, exclusions: string | null, website: string | null } | null };

export type CbcGetRetailerCountNearestFiveQueryVariables = Exact<{ [key: string]: never; }>;


export type CbcGetRetailerCountNearestFiveQuery = { cbcGetRetailerCountNearestFive: number | null };

export type CbcSetRetailerFavouriteMutationVariables = Exact<{
  id: string;
  favourite: boolean;
}>;


/**
 * The answer is a plain boolean without the partner, so Apollo can't update the stored partner
 * from it. favouriteChange writes the field itself.
 */
export type CbcSetRetailerFavouriteMutation = { cbcSetRetailerFavourite: boolean };


/**
 * The id lets Apollo's cache keep each partner as a record of its own, which favouriteChange looks
 * up. The cast isn't checked against the query's text, so the fields and the type must change
 * together.
 */
export const GetRetailersDocument = gql`
    query GetRetailers {
  cbcListRetailers {
    id
    name
    logo
    percentage
    favourite
    categories
    startDate
  }
}
    ` as unknown as DocumentNode<GetRetailersQuery, GetRetailersQueryVariables>;
export const GetRetailerDocument = gql`
    query GetRetailer($id: ID!) {
  cbcGetRetailer(id: $id) {
    id
    name
    logo
    percentage
    description
    exclusions
    website
  }
}
    ` as unknown as DocumentNode<GetRetailerQuery, GetRetailerQueryVariables>;
export const CbcGetRetailerCountNearestFiveDocument = gql`
    query CbcGetRetailerCountNearestFive {
  cbcGetRetailerCountNearestFive
}
    ` as unknown as DocumentNode<CbcGetRetailerCountNearestFiveQuery, CbcGetRetailerCountNearestFiveQueryVariables>;
/**
 * Both variables are required. The new state is sent as a value and not as a toggle, so sending
 * the same change twice has the same outcome.
 */
export const CbcSetRetailerFavouriteDocument = gql`
    mutation CbcSetRetailerFavourite($id: ID!, $favourite: Boolean!) {
  cbcSetRetailerFavourite(id: $id, favourite: $favourite)
}
    ` as unknown as DocumentNode<CbcSetRetailerFavouriteMutation, CbcSetRetailerFavouriteMutationVariables>;
export const useGetRetailersQuery = queryHook(GetRetailersDocument);
export const useGetRetailerQuery = queryHook(GetRetailerDocument);
export const useCbcGetRetailerCountNearestFiveQuery = queryHook(CbcGetRetailerCountNearestFiveDocument);
