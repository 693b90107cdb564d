/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetDirectDebitDetailsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetDirectDebitDetailsQuery = { account: { billingPreference: { paymentMethod: string | null, directDebit: { holder: string | null, sortCode: string | null, lastDigits: string | null } | null } | null } };

export type ValidateDirectDebitQueryVariables = Exact<{
  input: Types.DirectDebitInput;
}>;


export type ValidateDirectDebitQuery = { validateDirectDebit: { valid: boolean | null, reason: string | null } | null };

export type SetupDirectDebitMutationVariables = Exact<{
  input: Types.DirectDebitInput;
}>;


export type SetupDirectDebitMutation = { setupDirectDebit: boolean | null };

export const GetDirectDebitDetailsDocument = operation<GetDirectDebitDetailsQuery, GetDirectDebitDetailsQueryVariables>("query GetDirectDebitDetails { account { billingPreference { paymentMethod directDebit { holder sortCode lastDigits __typename } __typename } __typename } }");
export const useGetDirectDebitDetailsQuery = queryHook(GetDirectDebitDetailsDocument);

export const ValidateDirectDebitDocument = operation<ValidateDirectDebitQuery, ValidateDirectDebitQueryVariables>("query ValidateDirectDebit ( $input: DirectDebitInput! ) { validateDirectDebit ( input: $input ) { valid reason __typename } }");
export const useValidateDirectDebitQuery = queryHook(ValidateDirectDebitDocument);

export const SetupDirectDebitDocument = operation<SetupDirectDebitMutation, SetupDirectDebitMutationVariables>("mutation SetupDirectDebit ( $input: DirectDebitInput! ) { setupDirectDebit ( input: $input ) }");