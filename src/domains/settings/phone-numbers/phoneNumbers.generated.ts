/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * Both values are required, as `String!` demands in the mutation below.
 */
export type ChangeMobileMutationVariables = Exact<{
  accountId: string;
  mobile: string;
}>;


/**
 * The type has no null, yet mobileChange still allows for a missing result, since `data` itself
 * can be undefined.
 */
export type ChangeMobileMutation = { changeMobile: boolean };

export type UpdateLandlineMutationVariables = Exact<{
  accountId: string;
  landline: string;
}>;


export type UpdateLandlineMutation = { updateLandline: boolean };


/**
 * The cast links the query text to its types without checking them against each other, so they
 * must change together. The tests also use the operation name `ChangeMobile` to add faults and
 * find requests.
 */
export const ChangeMobileDocument = gql`
    mutation ChangeMobile($accountId: String!, $mobile: String!) {
  changeMobile(accountId: $accountId, mobile: $mobile)
}
    ` as unknown as DocumentNode<ChangeMobileMutation, ChangeMobileMutationVariables>;
/**
 * landlineChange passes the result to `confirmed` without a default, unlike mobileChange.
 */
export const UpdateLandlineDocument = gql`
    mutation UpdateLandline($accountId: String!, $landline: String!) {
  updateLandline(accountId: $accountId, landline: $landline)
}
    ` as unknown as DocumentNode<UpdateLandlineMutation, UpdateLandlineMutationVariables>;
