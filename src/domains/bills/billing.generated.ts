/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type GetDueBalanceQueryVariables = Exact<{
  id: string;
}>;


export type GetDueBalanceQuery = { finance: { account: { dueBalance: { value: string | null } | null } | null } | null };

export type GetPaymentMethodQueryVariables = Exact<{ [key: string]: never; }>;


export type GetPaymentMethodQuery = { customerBilling: { paymentDetails: { paymentMethod: Types.PaymentMethod | null } | null } | null };

export const GetDueBalanceDocument = operation<GetDueBalanceQuery, GetDueBalanceQueryVariables>("query GetDueBalance($id: ID!) {\n  finance {\n    account(id: $id) {\n      dueBalance {\n        value\n      }\n    }\n  }\n}");
export const useGetDueBalanceQuery = queryHook(GetDueBalanceDocument);
export const useGetDueBalanceLazyQuery = lazyQueryHook(GetDueBalanceDocument);

export const GetPaymentMethodDocument = operation<GetPaymentMethodQuery, GetPaymentMethodQueryVariables>("query GetPaymentMethod {\n  customerBilling {\n    paymentDetails {\n      paymentMethod\n    }\n  }\n}");
export const useGetPaymentMethodQuery = queryHook(GetPaymentMethodDocument);
export const useGetPaymentMethodLazyQuery = lazyQueryHook(GetPaymentMethodDocument);