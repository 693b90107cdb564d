/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type GetObfuscatedCustomerMobileQueryVariables = Exact<{
  accountId: string;
}>;


/**
 * Three levels can be null: the account, its details and the number. useMobile turns each of these
 * into ''.
 */
export type GetObfuscatedCustomerMobileQuery = { accountPlatform: { obfuscatedCustomerAccount: { correspondenceDetails: { mobile: string | null } | null } | null } };


/**
 * The cast ties the two types above to the query, but nothing checks them against its text, so a
 * changed field must change in both.
 */
export const GetObfuscatedCustomerMobileDocument = gql`
    query GetObfuscatedCustomerMobile($accountId: String!) {
  accountPlatform {
    obfuscatedCustomerAccount(accountId: $accountId) {
      correspondenceDetails {
        mobile
      }
    }
  }
}
    ` as unknown as DocumentNode<GetObfuscatedCustomerMobileQuery, GetObfuscatedCustomerMobileQueryVariables>;
/**
 * Takes its types from the document. useMobile skips the query while there is no account ID, since
 * the variable is required.
 */
export const useGetObfuscatedCustomerMobileQuery = queryHook(GetObfuscatedCustomerMobileDocument);
