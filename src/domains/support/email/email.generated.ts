/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { mutationHook, operation } from '@/core/graphql/operations';
export type SendEmailMutationVariables = Exact<{
  input: Types.SupportEmailInput;
}>;


export type SendEmailMutation = { sendEmail: { success: boolean } };

/**
 * TypeScript doesn't compare the query text with the two type arguments. A field that is added to
 * the selection stays unknown to callers until `SendEmailMutation` has it too, so the three have
 * to change together.
 */
export const SendEmailDocument = operation<SendEmailMutation, SendEmailMutationVariables>("mutation SendEmail($input: SupportEmailInput!) {\n  sendEmail(input: $input) {\n    success\n  }\n}");
export const useSendEmailMutation = mutationHook(SendEmailDocument);
