/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The token comes from the transaction's required action. Exact only spreads the type out, so it
 * adds no check at run time.
 */
export type CbcCompleteFingerprintMutationVariables = Exact<{
  externalTransactionToken: string;
}>;


/**
 * The null is a normal result: useThreeDSecure2 then skips triggerCompletion and answers with the
 * transaction's token.
 */
export type CbcCompleteFingerprintMutation = { cbcCompleteFingerprint: string | null };

export type CbcContinue3DsTransactionMutationVariables = Exact<{
  externalTransactionToken: string;
}>;


/**
 * Null stands for a challenge that did not succeed, so callers check the object before they read
 * the token in it.
 */
export type CbcContinue3DsTransactionMutation = { cbcContinue3DSTransaction: { paymentMethodToken: string } | null };


/**
 * The cast tells client.mutate the types of the result and the variables. TypeScript doesn't
 * compare them with the query text, so both must change together.
 */
export const CbcCompleteFingerprintDocument = gql`
    mutation CbcCompleteFingerprint($externalTransactionToken: String!) {
  cbcCompleteFingerprint(externalTransactionToken: $externalTransactionToken)
}
    ` as unknown as DocumentNode<CbcCompleteFingerprintMutation, CbcCompleteFingerprintMutationVariables>;
export const CbcContinue3DsTransactionDocument = gql`
    mutation CbcContinue3DsTransaction($externalTransactionToken: String!) {
  cbcContinue3DSTransaction(externalTransactionToken: $externalTransactionToken) {
    paymentMethodToken
  }
}
    ` as unknown as DocumentNode<CbcContinue3DsTransactionMutation, CbcContinue3DsTransactionMutationVariables>;
