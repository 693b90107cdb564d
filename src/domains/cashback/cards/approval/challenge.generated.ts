/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetChallengeQueryVariables = Exact<{
  token: string;
}>;


export type GetChallengeQuery = { challenge: { token: string, expiresAt: string, merchantName: string, amount: string } | null };

export type CbcApproveChallengeMutationVariables = Exact<{
  transactionToken: string;
}>;


export type CbcApproveChallengeMutation = { cbcApproveChallenge: { redirectAppUrl: string | null } | null };

export type CbcRejectTransactionMutationVariables = Exact<{
  transactionToken: string;
}>;


export type CbcRejectTransactionMutation = { cbcRejectTransaction: boolean | null };

export const GetChallengeDocument = operation<GetChallengeQuery, GetChallengeQueryVariables>("query GetChallenge ( $token: ID! ) { challenge: cbcChallenge ( token: $token ) { token expiresAt merchantName amount __typename } }");
export const useGetChallengeQuery = queryHook(GetChallengeDocument);

export const CbcApproveChallengeDocument = operation<CbcApproveChallengeMutation, CbcApproveChallengeMutationVariables>("mutation CbcApproveChallenge ( $transactionToken: String! ) { cbcApproveChallenge ( transactionToken: $transactionToken ) { redirectAppUrl __typename } }");

export const CbcRejectTransactionDocument = operation<CbcRejectTransactionMutation, CbcRejectTransactionMutationVariables>("mutation CbcRejectTransaction ( $transactionToken: String! ) { cbcRejectTransaction ( transactionToken: $transactionToken ) }");