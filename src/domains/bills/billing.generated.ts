/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetDueBalanceQueryVariables = Exact<{
  id: string;
}>;


export type GetDueBalanceQuery = { finance: { account: { dueBalance: { value: string | null } | null } | null } | null };

export type GetPaymentMethodQueryVariables = Exact<{ [key: string]: never; }>;


export type GetPaymentMethodQuery = { customerBilling: { paymentDetails: { paymentMethod: Types.PaymentMethod | null } | null } | null };

export const GetDueBalanceDocument = operation<GetDueBalanceQuery, GetDueBalanceQueryVariables>("query GetDueBalance ( $id: ID! ) { finance { account ( id: $id ) { dueBalance { value __typename } __typename } __typename } }");
export const useGetDueBalanceQuery = queryHook(GetDueBalanceDocument);

export const GetPaymentMethodDocument = operation<GetPaymentMethodQuery, GetPaymentMethodQueryVariables>("query GetPaymentMethod { customerBilling { paymentDetails { paymentMethod __typename } __typename } }");
export const useGetPaymentMethodQuery = queryHook(GetPaymentMethodDocument);