/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type GetOverdueBalanceQueryVariables = Exact<{
  id: string;
}>;


export type GetOverdueBalanceQuery = { finance: { account: { overdueBalance: { value: string | null } | null } | null } | null, account: { billingPreference: { paymentMethod: string | null } | null } };

export const GetOverdueBalanceDocument = operation<GetOverdueBalanceQuery, GetOverdueBalanceQueryVariables>("query GetOverdueBalance($id: ID!) {\n  finance {\n    account(id: $id) {\n      overdueBalance {\n        value\n      }\n    }\n  }\n  account {\n    billingPreference {\n      paymentMethod\n    }\n  }\n}");
export const useGetOverdueBalanceQuery = queryHook(GetOverdueBalanceDocument);
export const useGetOverdueBalanceLazyQuery = lazyQueryHook(GetOverdueBalanceDocument);