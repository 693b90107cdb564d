/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The `never` values rule out every key, so passing a variable to this query is a type error.
 */
export type GetDirectDebitDetailsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The account is always present, but the preference, the Direct Debit and each of their fields may
 * be null, so readers have to check at every level.
 */
export type GetDirectDebitDetailsQuery = { account: { billingPreference: { paymentMethod: string | null, directDebit: { holder: string | null, sortCode: string | null, lastDigits: string | null } | null } | null } };

export type ValidateDirectDebitQueryVariables = Exact<{
  input: Types.DirectDebitInput;
}>;


/**
 * `valid` may be null, which the caller counts as not valid.
 */
export type ValidateDirectDebitQuery = { validateDirectDebit: { valid: boolean | null, reason: string | null } | null };

export type SetupDirectDebitMutationVariables = Exact<{
  input: Types.DirectDebitInput;
}>;


/**
 * Null and false are both possible without an error, so an answer alone doesn't prove success. The
 * sender passes it to `confirmed` first.
 */
export type SetupDirectDebitMutation = { setupDirectDebit: boolean | null };


/**
 * `saveDirectDebit` writes to the cache with this same query, so a field added here needs a value
 * there too.
 */
export const GetDirectDebitDetailsDocument = gql`
    query GetDirectDebitDetails {
  account {
    billingPreference {
      paymentMethod
      directDebit {
        holder
        sortCode
        lastDigits
      }
    }
  }
}
    ` as unknown as DocumentNode<GetDirectDebitDetailsQuery, GetDirectDebitDetailsQueryVariables>;
export const ValidateDirectDebitDocument = gql`
    query ValidateDirectDebit($input: DirectDebitInput!) {
  validateDirectDebit(input: $input) {
    valid
    reason
  }
}
    ` as unknown as DocumentNode<ValidateDirectDebitQuery, ValidateDirectDebitQueryVariables>;
/**
 * Returns no record that the cache could merge, which is why the new details are written to it
 * separately.
 */
export const SetupDirectDebitDocument = gql`
    mutation SetupDirectDebit($input: DirectDebitInput!) {
  setupDirectDebit(input: $input)
}
    ` as unknown as DocumentNode<SetupDirectDebitMutation, SetupDirectDebitMutationVariables>;
export const useGetDirectDebitDetailsQuery = queryHook(GetDirectDebitDetailsDocument);
export const useValidateDirectDebitQuery = queryHook(ValidateDirectDebitDocument);
