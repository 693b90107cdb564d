/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetObfuscatedCustomerMobileQueryVariables = Exact<{
  accountId: string;
}>;


export type GetObfuscatedCustomerMobileQuery = { accountPlatform: { obfuscatedCustomerAccount: { correspondenceDetails: { mobile: string | null } | null } | null } };

export const GetObfuscatedCustomerMobileDocument = operation<GetObfuscatedCustomerMobileQuery, GetObfuscatedCustomerMobileQueryVariables>("query GetObfuscatedCustomerMobile ( $accountId: String! ) { accountPlatform { obfuscatedCustomerAccount ( accountId: $accountId ) { correspondenceDetails { mobile __typename } __typename } __typename } }");
export const useGetObfuscatedCustomerMobileQuery = queryHook(GetObfuscatedCustomerMobileDocument);