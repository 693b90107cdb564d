/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type SendEmailMutationVariables = Exact<{
  input: Types.SupportEmailInput;
}>;


export type SendEmailMutation = { sendEmail: { success: boolean } };


/**
 * The cast goes through `unknown`, so nothing compares the query text with the two types.
 * `supportEmail` reads `data?.sendEmail.success` by those types, which makes it necessary to
 * change the selection and `SendEmailMutation` together.
 */
export const SendEmailDocument = gql`
    mutation SendEmail($input: SupportEmailInput!) {
  sendEmail(input: $input) {
    success
  }
}
    ` as unknown as DocumentNode<SendEmailMutation, SendEmailMutationVariables>;
