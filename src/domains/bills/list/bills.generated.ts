/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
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

export const GetBillListDocument = operation<GetBillListQuery, GetBillListQueryVariables>("query GetBillList {\n  customerBilling {\n    accountBills {\n      billsList {\n        ...AccountBill\n      }\n    }\n  }\n}\nfragment AccountBill on AccountBill {\n  invoiceId\n  invoiceDate {\n    seconds\n  }\n  total {\n    value\n  }\n  url\n  bexBillAvailable\n}");
export const useGetBillListQuery = queryHook(GetBillListDocument);
export const useGetBillListLazyQuery = lazyQueryHook(GetBillListDocument);

export const GetBilledPaymentMethodDocument = operation<GetBilledPaymentMethodQuery, GetBilledPaymentMethodQueryVariables>("query GetBilledPaymentMethod {\n  customerBilling {\n    paymentDetails {\n      paymentMethod\n    }\n    billedPaymentDetails {\n      paymentMethod\n    }\n  }\n}");
export const useGetBilledPaymentMethodQuery = queryHook(GetBilledPaymentMethodDocument);
export const useGetBilledPaymentMethodLazyQuery = lazyQueryHook(GetBilledPaymentMethodDocument);

export const GetBillBreakdownDocument = operation<GetBillBreakdownQuery, GetBillBreakdownQueryVariables>("query GetBillBreakdown($id: ID!) {\n  customerBilling {\n    billBreakdown(id: $id) {\n      changeReasons\n    }\n  }\n}");
export const useGetBillBreakdownQuery = queryHook(GetBillBreakdownDocument);
export const useGetBillBreakdownLazyQuery = lazyQueryHook(GetBillBreakdownDocument);

export const BillingGetCashbackWalletStatusDocument = operation<BillingGetCashbackWalletStatusQuery, BillingGetCashbackWalletStatusQueryVariables>("query BillingGetCashbackWalletStatus {\n  cbcWallets {\n    id\n    status\n  }\n}");
export const useBillingGetCashbackWalletStatusQuery = queryHook(BillingGetCashbackWalletStatusDocument);
export const useBillingGetCashbackWalletStatusLazyQuery = lazyQueryHook(BillingGetCashbackWalletStatusDocument);