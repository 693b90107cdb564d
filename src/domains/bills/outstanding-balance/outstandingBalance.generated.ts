/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetOverdueBalanceQueryVariables = Exact<{
  id: string;
}>;


export type GetOverdueBalanceQuery = { finance: { account: { overdueBalance: { value: string | null } | null } | null } | null, account: { billingPreference: { paymentMethod: string | null } | null } };

export const GetOverdueBalanceDocument = operation<GetOverdueBalanceQuery, GetOverdueBalanceQueryVariables>("query GetOverdueBalance ( $id: ID! ) { finance { account ( id: $id ) { overdueBalance { value __typename } __typename } __typename } account { billingPreference { paymentMethod __typename } __typename } }");
export const useGetOverdueBalanceQuery = queryHook(GetOverdueBalanceDocument);