/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables: with `never` as the value type, passing one is a type error.
 */
export type ListCbcActiveConsentQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null and an empty array differ. The checks in `consentAnswer` and `consentRevocation` take null
 * as no information, but an empty array as proof that no consent is active.
 */
export type ListCbcActiveConsentQuery = { consents: Array<{ id: string, tppName: string, accessGrantedAt: string, accessExpiresAt: string }> | null };

/**
 * Spelled `sessionID`, as in the query. `consentAnswer` maps its own `sessionId` to it.
 */
export type GetCbcConsentSessionQueryVariables = Exact<{
  sessionID: string;
}>;


/**
 * `consentSession` is null once the session has been answered, which `consentAnswer` relies on in
 * its check. `tppName` can be null as well, and the accept screen then shows no question.
 */
export type GetCbcConsentSessionQuery = { consentSession: { id: string, expiryTimestamp: string, redirectURL: string | null, tppName: string | null } | null };

export type SubmitCbcConsentMutationVariables = Exact<{
  status: Types.CbcConsentStatus;
  sessionID: string;
}>;


/**
 * Null or false can arrive without a GraphQL error, so callers have to look at the value itself.
 */
export type SubmitCbcConsentMutation = { submitConsent: boolean | null };

export type RevokeCbcConsentMutationVariables = Exact<{
  id: string;
}>;


export type RevokeCbcConsentMutation = { revokeConsent: boolean | null };


/**
 * The `id` matters beyond display: with the type name it forms the cache key under which
 * `consentRevocation` evicts a consent. Without it the revoked entry couldn't be found there.
 */
export const ListCbcActiveConsentDocument = gql`
    query ListCBCActiveConsent {
  consents: listCbcActiveConsent {
    id
    tppName
    accessGrantedAt
    accessExpiresAt
  }
}
    ` as unknown as DocumentNode<ListCbcActiveConsentQuery, ListCbcActiveConsentQueryVariables>;
export const GetCbcConsentSessionDocument = gql`
    query GetCBCConsentSession($sessionID: String!) {
  consentSession: getCbcConsentSession(sessionID: $sessionID) {
    id
    expiryTimestamp
    redirectURL
    tppName
  }
}
    ` as unknown as DocumentNode<GetCbcConsentSessionQuery, GetCbcConsentSessionQueryVariables>;
export const SubmitCbcConsentDocument = gql`
    mutation SubmitCBCConsent($status: CbcConsentStatus!, $sessionID: String!) {
  submitConsent: submitCbcConsent(status: $status, sessionID: $sessionID)
}
    ` as unknown as DocumentNode<SubmitCbcConsentMutation, SubmitCbcConsentMutationVariables>;
export const RevokeCbcConsentDocument = gql`
    mutation RevokeCBCConsent($id: String!) {
  revokeConsent: revokeCbcConsent(id: $id)
}
    ` as unknown as DocumentNode<RevokeCbcConsentMutation, RevokeCbcConsentMutationVariables>;
/**
 * The two queries get hooks. The mutations don't, as the actions send them through the client
 * directly, outside any component.
 */
export const useListCbcActiveConsentQuery = queryHook(ListCbcActiveConsentDocument);
export const useGetCbcConsentSessionQuery = queryHook(GetCbcConsentSessionDocument);
