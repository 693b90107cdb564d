/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetCbcAccountForIdVerificationQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCbcAccountForIdVerificationQuery = { account: { qvAccountId: string, kycStatus: string, needsKycChecks: { needsKycChecks: boolean, neededCheck: string, reason: string, applicantName: string | null } | null } | null };

export type GetCbcGetOnfidoSdkTokenQueryVariables = Exact<{
  caller: Types.CbcGetOnfidoSdkTokenCaller;
}>;


export type GetCbcGetOnfidoSdkTokenQuery = { cbcGetOnfidoSDKToken: string };

export type CbcCreateDocumentCheckMutationVariables = Exact<{ [key: string]: never; }>;


export type CbcCreateDocumentCheckMutation = { cbcCreateDocumentCheck: boolean };

export const GetCbcAccountForIdVerificationDocument = operation<GetCbcAccountForIdVerificationQuery, GetCbcAccountForIdVerificationQueryVariables>("query GetCbcAccountForIdVerification { account: cbcAccount { qvAccountId kycStatus needsKycChecks { needsKycChecks neededCheck reason applicantName __typename } __typename } }");
export const useGetCbcAccountForIdVerificationQuery = queryHook(GetCbcAccountForIdVerificationDocument);

export const GetCbcGetOnfidoSdkTokenDocument = operation<GetCbcGetOnfidoSdkTokenQuery, GetCbcGetOnfidoSdkTokenQueryVariables>("query GetCbcGetOnfidoSdkToken ( $caller: CbcGetOnfidoSdkTokenCaller! ) { cbcGetOnfidoSDKToken ( caller: $caller ) }");
export const useGetCbcGetOnfidoSdkTokenQuery = queryHook(GetCbcGetOnfidoSdkTokenDocument);

export const CbcCreateDocumentCheckDocument = operation<CbcCreateDocumentCheckMutation, CbcCreateDocumentCheckMutationVariables>("mutation CbcCreateDocumentCheck { cbcCreateDocumentCheck }");