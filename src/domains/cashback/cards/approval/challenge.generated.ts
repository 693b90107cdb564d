/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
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

export const GetChallengeDocument = operation<GetChallengeQuery, GetChallengeQueryVariables>("query GetChallenge($token: ID!) {\n  challenge: cbcChallenge(token: $token) {\n    token\n    expiresAt\n    merchantName\n    amount\n  }\n}");
export const useGetChallengeQuery = queryHook(GetChallengeDocument);
export const useGetChallengeLazyQuery = lazyQueryHook(GetChallengeDocument);

export const CbcApproveChallengeDocument = operation<CbcApproveChallengeMutation, CbcApproveChallengeMutationVariables>("mutation CbcApproveChallenge($transactionToken: String!) {\n  cbcApproveChallenge(transactionToken: $transactionToken) {\n    redirectAppUrl\n  }\n}");
export const useCbcApproveChallengeMutation = mutationHook(CbcApproveChallengeDocument);

export const CbcRejectTransactionDocument = operation<CbcRejectTransactionMutation, CbcRejectTransactionMutationVariables>("mutation CbcRejectTransaction($transactionToken: String!) {\n  cbcRejectTransaction(transactionToken: $transactionToken)\n}");
export const useCbcRejectTransactionMutation = mutationHook(CbcRejectTransactionDocument);