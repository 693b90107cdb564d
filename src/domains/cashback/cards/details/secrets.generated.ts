/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * No key is allowed, since the public key is the same query for every card and session.
 */
export type GetCbcSecureCardDataPublicKeyQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The key can be null even when the request succeeds, so callers must check it before they encrypt
 * with it.
 */
export type GetCbcSecureCardDataPublicKeyQuery = { publicKey: string | null };

/**
 * Both variables are required. The three queries for secrets take the same two, so one caller can
 * serve them all.
 */
export type GetSecurePanQueryVariables = Exact<{
  sessionId: string;
  cardId: string;
}>;


/**
 * The number comes encrypted, and the vector is the list of byte values that its decryption needs
 * along with the session key. The whole result can be null without an error.
 */
export type GetSecurePanQuery = { cbcPan: { securePAN: string, initializationVector: Array<number> } | null };

export type GetSecureCvv2QueryVariables = Exact<{
  sessionId: string;
  cardId: string;
}>;


/**
 * The secret's field has another name in each of the three results, so code that handles them
 * alike has to pick the field by kind.
 */
export type GetSecureCvv2Query = { cbcCvv2: { secureCvv2: string, initializationVector: Array<number> } | null };

export type GetSecurePinQueryVariables = Exact<{
  sessionId: string;
  cardId: string;
}>;


export type GetSecurePinQuery = { cbcPin: { securePin: string, initializationVector: Array<number> } | null };


/**
 * The alias makes the result `publicKey`, though the schema's field has a longer name.
 */
export const GetCbcSecureCardDataPublicKeyDocument = gql`
    query GetCbcSecureCardDataPublicKey {
  publicKey: cbcSecureCardDataPublicKey
}
    ` as unknown as DocumentNode<GetCbcSecureCardDataPublicKeyQuery, GetCbcSecureCardDataPublicKeyQueryVariables>;
/**
 * The sandbox's faults and log refer to operations by name, so the tests depend on `GetSecurePan`
 * and its siblings keeping theirs.
 */
export const GetSecurePanDocument = gql`
    query GetSecurePan($sessionId: String!, $cardId: ID!) {
  cbcPan(sessionId: $sessionId, cardId: $cardId) {
    securePAN
    initializationVector
  }
}
    ` as unknown as DocumentNode<GetSecurePanQuery, GetSecurePanQueryVariables>;
export const GetSecureCvv2Document = gql`
    query GetSecureCvv2($sessionId: String!, $cardId: ID!) {
  cbcCvv2(sessionId: $sessionId, cardId: $cardId) {
    secureCvv2
    initializationVector
  }
}
    ` as unknown as DocumentNode<GetSecureCvv2Query, GetSecureCvv2QueryVariables>;
export const GetSecurePinDocument = gql`
    query GetSecurePin($sessionId: String!, $cardId: ID!) {
  cbcPin(sessionId: $sessionId, cardId: $cardId) {
    securePin
    initializationVector
  }
}
    ` as unknown as DocumentNode<GetSecurePinQuery, GetSecurePinQueryVariables>;
/**
 * Each hook is bound to one document, from which it takes the types of its variables and result.
 */
export const useGetCbcSecureCardDataPublicKeyQuery = queryHook(GetCbcSecureCardDataPublicKeyDocument);
export const useGetSecurePanQuery = queryHook(GetSecurePanDocument);
export const useGetSecureCvv2Query = queryHook(GetSecureCvv2Document);
export const useGetSecurePinQuery = queryHook(GetSecurePinDocument);
