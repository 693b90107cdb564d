/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../core/graphql/schema.generated';

import { mutationHook, operation } from '@/core/graphql/operations';
export type ResetPasswordMutationVariables = Exact<{
  accountNumber: string;
  email: string;
}>;


export type ResetPasswordMutation = { startPasswordReset: { status: Types.RequestStatus } };

export const ResetPasswordDocument = operation<ResetPasswordMutation, ResetPasswordMutationVariables>("mutation ResetPassword($accountNumber: String!, $email: String!) {\n  startPasswordReset(accountNumber: $accountNumber, email: $email) {\n    status\n  }\n}");
export const useResetPasswordMutation = mutationHook(ResetPasswordDocument);