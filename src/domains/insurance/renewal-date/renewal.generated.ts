/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The date is a plain string here but a DateTime in the mutation, so the compiler accepts text
 * that the server may reject.
 */
export type SubmitExternalHomeInsuranceRenewalDateMutationVariables = Exact<{
  date: string;
  accountId: string;
}>;


/**
 * The answer is a bare boolean, so a response without errors can still carry false.
 */
export type SubmitExternalHomeInsuranceRenewalDateMutation = { submitExternalHomeInsuranceRenewalDate: boolean };


/**
 * Both variables are mandatory. The cast hides any mismatch between this text and the types above,
 * so change them together.
 */
export const SubmitExternalHomeInsuranceRenewalDateDocument = gql`
    mutation SubmitExternalHomeInsuranceRenewalDate($date: DateTime!, $accountId: ID!) {
  submitExternalHomeInsuranceRenewalDate(date: $date, accountId: $accountId)
}
    ` as unknown as DocumentNode<SubmitExternalHomeInsuranceRenewalDateMutation, SubmitExternalHomeInsuranceRenewalDateMutationVariables>;
