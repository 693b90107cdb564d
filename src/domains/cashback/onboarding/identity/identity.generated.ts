/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
export type GetCbcAccountForIdVerificationQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCbcAccountForIdVerificationQuery = { account: { qvAccountId: string, kycStatus: string, needsKycChecks: { needsKycChecks: boolean, neededCheck: string, reason: string, applicantName: string | null } | null } | null };

export type GetCbcGetOnfidoSdkTokenQueryVariables = Exact<{
  caller: Types.CbcGetOnfidoSdkTokenCaller;
}>;


export type GetCbcGetOnfidoSdkTokenQuery = { cbcGetOnfidoSDKToken: string };

export type CbcCreateDocumentCheckMutationVariables = Exact<{ [key: string]: never; }>;


export type CbcCreateDocumentCheckMutation = { cbcCreateDocumentCheck: boolean };

export const GetCbcAccountForIdVerificationDocument = operation<GetCbcAccountForIdVerificationQuery, GetCbcAccountForIdVerificationQueryVariables>("query GetCbcAccountForIdVerification {\n  account: cbcAccount {\n    qvAccountId\n    kycStatus\n    needsKycChecks {\n      needsKycChecks\n      neededCheck\n      reason\n      applicantName\n    }\n  }\n}");
export const useGetCbcAccountForIdVerificationQuery = queryHook(GetCbcAccountForIdVerificationDocument);
export const useGetCbcAccountForIdVerificationLazyQuery = lazyQueryHook(GetCbcAccountForIdVerificationDocument);

export const GetCbcGetOnfidoSdkTokenDocument = operation<GetCbcGetOnfidoSdkTokenQuery, GetCbcGetOnfidoSdkTokenQueryVariables>("query GetCbcGetOnfidoSdkToken($caller: CbcGetOnfidoSdkTokenCaller!) {\n  cbcGetOnfidoSDKToken(caller: $caller)\n}");
export const useGetCbcGetOnfidoSdkTokenQuery = queryHook(GetCbcGetOnfidoSdkTokenDocument);
export const useGetCbcGetOnfidoSdkTokenLazyQuery = lazyQueryHook(GetCbcGetOnfidoSdkTokenDocument);

export const CbcCreateDocumentCheckDocument = operation<CbcCreateDocumentCheckMutation, CbcCreateDocumentCheckMutationVariables>("mutation CbcCreateDocumentCheck {\n  cbcCreateDocumentCheck\n}");
export const useCbcCreateDocumentCheckMutation = mutationHook(CbcCreateDocumentCheckDocument);