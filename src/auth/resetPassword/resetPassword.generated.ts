/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../core/graphql/schema.generated';

import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * Both values are required, matching the exclamation marks in the mutation.
 */
export type ResetPasswordMutationVariables = Exact<{
  accountNumber: string;
  email: string;
}>;


/**
 * Mirrors the selected fields, so it must change along with the selection.
 */
export type ResetPasswordMutation = { startPasswordReset: { status: Types.RequestStatus } };


/**
 * The cast gives client.mutate its variable and result types; nothing compares them with the query
 * text at runtime.
 */
export const ResetPasswordDocument = gql`
    mutation ResetPassword($accountNumber: String!, $email: String!) {
  startPasswordReset(accountNumber: $accountNumber, email: $email) {
    status
  }
}
    ` as unknown as DocumentNode<ResetPasswordMutation, ResetPasswordMutationVariables>;
