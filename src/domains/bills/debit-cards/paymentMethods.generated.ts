/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetBillsPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetBillsPaymentMethodsQuery = { bills: { paymentMethods: Array<{ id: string, scheme: Types.PaymentCardScheme, lastFourDigits: string, expiry: { month: number, year: number } }> | null } | null };

export const GetBillsPaymentMethodsDocument = operation<GetBillsPaymentMethodsQuery, GetBillsPaymentMethodsQueryVariables>("query GetBillsPaymentMethods { bills { paymentMethods { id scheme lastFourDigits expiry { month year __typename } __typename } __typename } }");
export const useGetBillsPaymentMethodsQuery = queryHook(GetBillsPaymentMethodsDocument);