/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The index signature of `never` means that the query takes no variables: a named property fails
 * to type-check.
 */
export type GetCbcAccountForIdVerificationQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `account` is the alias from the query, while the field in the schema is `cbcAccount`. It can be
 * null, and so can `needsKycChecks` inside it, which is why the identity rules read both with
 * optional access.
 */
export type GetCbcAccountForIdVerificationQuery = { account: { qvAccountId: string, kycStatus: string, needsKycChecks: { needsKycChecks: boolean, neededCheck: string, reason: string, applicantName: string | null } | null } | null };

export type GetCbcGetOnfidoSdkTokenQueryVariables = Exact<{
  caller: Types.CbcGetOnfidoSdkTokenCaller;
}>;


export type GetCbcGetOnfidoSdkTokenQuery = { cbcGetOnfidoSDKToken: string };

export type CbcCreateDocumentCheckMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * A bare boolean without a reason. `documentCheck` passes it to `confirmed` before it counts the
 * request as done.
 */
export type CbcCreateDocumentCheckMutation = { cbcCreateDocumentCheck: boolean };


/**
 * `fetchAccount` and the tests' cache lookup use this same document. The cast only asserts the
 * result type, and nothing compares it with the text, so the fields here and in the type above
 * have to change together.
 */
export const GetCbcAccountForIdVerificationDocument = gql`
    query GetCbcAccountForIdVerification {
  account: cbcAccount {
    qvAccountId
    kycStatus
    needsKycChecks {
      needsKycChecks
      neededCheck
      reason
      applicantName
    }
  }
}
    ` as unknown as DocumentNode<GetCbcAccountForIdVerificationQuery, GetCbcAccountForIdVerificationQueryVariables>;
export const GetCbcGetOnfidoSdkTokenDocument = gql`
    query GetCbcGetOnfidoSdkToken($caller: CbcGetOnfidoSdkTokenCaller!) {
  cbcGetOnfidoSDKToken(caller: $caller)
}
    ` as unknown as DocumentNode<GetCbcGetOnfidoSdkTokenQuery, GetCbcGetOnfidoSdkTokenQueryVariables>;
export const CbcCreateDocumentCheckDocument = gql`
    mutation CbcCreateDocumentCheck {
  cbcCreateDocumentCheck
}
    ` as unknown as DocumentNode<CbcCreateDocumentCheckMutation, CbcCreateDocumentCheckMutationVariables>;
export const useGetCbcAccountForIdVerificationQuery = queryHook(GetCbcAccountForIdVerificationDocument);
export const useGetCbcGetOnfidoSdkTokenQuery = queryHook(GetCbcGetOnfidoSdkTokenDocument);
