/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetBillListQueryVariables = Exact<{ [key: string]: never; }>;


export type GetBillListQuery = { customerBilling: { accountBills: { billsList: Array<{ invoiceId: string, url: string | null, bexBillAvailable: boolean | null, invoiceDate: { seconds: number | null } | null, total: { value: string | null } | null }> | null } | null } | null };

export type AccountBillFragment = { invoiceId: string, url: string | null, bexBillAvailable: boolean | null, invoiceDate: { seconds: number | null } | null, total: { value: string | null } | null };

export type GetBilledPaymentMethodQueryVariables = Exact<{ [key: string]: never; }>;


export type GetBilledPaymentMethodQuery = { customerBilling: { paymentDetails: { paymentMethod: Types.PaymentMethod | null } | null, billedPaymentDetails: { paymentMethod: Types.PaymentMethod | null } | null } | null };

export type GetBillBreakdownQueryVariables = Exact<{
  id: string;
}>;


export type GetBillBreakdownQuery = { customerBilling: { billBreakdown: { changeReasons: Array<Types.BillChangeReason> | null } | null } | null };

export type BillingGetCashbackWalletStatusQueryVariables = Exact<{ [key: string]: never; }>;


export type BillingGetCashbackWalletStatusQuery = { cbcWallets: Array<{ id: string, status: Types.CbcWalletStatus }> | null };

export const GetBillListDocument = operation<GetBillListQuery, GetBillListQueryVariables>("query GetBillList { customerBilling { accountBills { billsList { ...AccountBill __typename } __typename } __typename } } fragment AccountBill on AccountBill { invoiceId invoiceDate { seconds __typename } total { value __typename } url bexBillAvailable __typename }");
export const useGetBillListQuery = queryHook(GetBillListDocument);

export const GetBilledPaymentMethodDocument = operation<GetBilledPaymentMethodQuery, GetBilledPaymentMethodQueryVariables>("query GetBilledPaymentMethod { customerBilling { paymentDetails { paymentMethod __typename } billedPaymentDetails { paymentMethod __typename } __typename } }");
export const useGetBilledPaymentMethodQuery = queryHook(GetBilledPaymentMethodDocument);

export const GetBillBreakdownDocument = operation<GetBillBreakdownQuery, GetBillBreakdownQueryVariables>("query GetBillBreakdown ( $id: ID! ) { customerBilling { billBreakdown ( id: $id ) { changeReasons __typename } __typename } }");
export const useGetBillBreakdownQuery = queryHook(GetBillBreakdownDocument);

export const BillingGetCashbackWalletStatusDocument = operation<BillingGetCashbackWalletStatusQuery, BillingGetCashbackWalletStatusQueryVariables>("query BillingGetCashbackWalletStatus { cbcWallets { id status __typename } }");
export const useBillingGetCashbackWalletStatusQuery = queryHook(BillingGetCashbackWalletStatusDocument);