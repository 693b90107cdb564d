/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The id is the token from the payment's link.
 */
export type GetChallengeQueryVariables = Exact<{
  token: string;
}>;


/**
 * A null challenge isn't a failure to the callers: they take it to mean that the payment is
 * settled. The amount is text with its currency, so it can't be used for sums.
 */
export type GetChallengeQuery = { challenge: { token: string, expiresAt: string, merchantName: string, amount: string } | null };

export type CbcApproveChallengeMutationVariables = Exact<{
  transactionToken: string;
}>;


/**
 * A null address still means an approved payment with no shop to return to, while a null
 * cbcApproveChallenge is treated as an error.
 */
export type CbcApproveChallengeMutation = { cbcApproveChallenge: { redirectAppUrl: string | null } | null };

export type CbcRejectTransactionMutationVariables = Exact<{
  transactionToken: string;
}>;


/**
 * Callers accept only true as a decline that went through.
 */
export type CbcRejectTransactionMutation = { cbcRejectTransaction: boolean | null };


/**
 * The alias makes the result arrive as data.challenge. The cast isn't checked against the fields,
 * so query and type must change together.
 */
export const GetChallengeDocument = gql`
    query GetChallenge($token: ID!) {
  challenge: cbcChallenge(token: $token) {
    token
    expiresAt
    merchantName
    amount
  }
}
    ` as unknown as DocumentNode<GetChallengeQuery, GetChallengeQueryVariables>;
export const CbcApproveChallengeDocument = gql`
    mutation CbcApproveChallenge($transactionToken: String!) {
  cbcApproveChallenge(transactionToken: $transactionToken) {
    redirectAppUrl
  }
}
    ` as unknown as DocumentNode<CbcApproveChallengeMutation, CbcApproveChallengeMutationVariables>;
export const CbcRejectTransactionDocument = gql`
    mutation CbcRejectTransaction($transactionToken: String!) {
  cbcRejectTransaction(transactionToken: $transactionToken)
}
    ` as unknown as DocumentNode<CbcRejectTransactionMutation, CbcRejectTransactionMutationVariables>;
export const useGetChallengeQuery = queryHook(GetChallengeDocument);
