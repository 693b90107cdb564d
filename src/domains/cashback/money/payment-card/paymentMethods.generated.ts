/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type GetCbcPaymentsMethodsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCbcPaymentsMethodsQuery = { paymentMethods: { cards: Array<{ id: string, fingerprint: string, last4Digits: string, scheme: string, expiryDate: string }> | null } | null };

export const GetCbcPaymentsMethodsDocument = operation<GetCbcPaymentsMethodsQuery, GetCbcPaymentsMethodsQueryVariables>("query GetCBCPaymentsMethods {\n  paymentMethods: cbcPaymentsMethods {\n    cards {\n      id\n      fingerprint\n      last4Digits\n      scheme\n      expiryDate\n    }\n  }\n}");
export const useGetCbcPaymentsMethodsQuery = queryHook(GetCbcPaymentsMethodsDocument);
export const useGetCbcPaymentsMethodsLazyQuery = lazyQueryHook(GetCbcPaymentsMethodsDocument);