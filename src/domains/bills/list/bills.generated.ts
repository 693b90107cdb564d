/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * No variables are allowed: with `never` for each key, a call that passes any property does not
 * type-check.
 */
export type GetBillListQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Each level may be null, so readers chain with `?.`. `useBills` tells a missing list from an
 * empty one: only the empty list lets a missing balance count as 0.
 */
export type GetBillListQuery = { customerBilling: { accountBills: { billsList: Array<{ invoiceId: string, url: string | null, bexBillAvailable: boolean | null, invoiceDate: { seconds: number | null } | null, total: { value: string | null } | null }> | null } | null } | null };

/**
 * The shape of one item of `billsList`, so items go straight into the functions of `billRules`.
 * `total.value` is text in pounds and needs `poundsToPence` before any sum.
 */
export type AccountBillFragment = { invoiceId: string, url: string | null, bexBillAvailable: boolean | null, invoiceDate: { seconds: number | null } | null, total: { value: string | null } | null };

export type GetBilledPaymentMethodQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `paymentDetails` stands in for `billedPaymentDetails` when the latter has no method.
 */
export type GetBilledPaymentMethodQuery = { customerBilling: { paymentDetails: { paymentMethod: Types.PaymentMethod | null } | null, billedPaymentDetails: { paymentMethod: Types.PaymentMethod | null } | null } | null };

export type GetBillBreakdownQueryVariables = Exact<{
  id: string;
}>;


export type GetBillBreakdownQuery = { customerBilling: { billBreakdown: { changeReasons: Array<Types.BillChangeReason> | null } | null } | null };

export type BillingGetCashbackWalletStatusQueryVariables = Exact<{ [key: string]: never; }>;


export type BillingGetCashbackWalletStatusQuery = { cbcWallets: Array<{ id: string, status: Types.CbcWalletStatus }> | null };

/**
 * Has to stand above `GetBillListDocument`, which reads it as the module loads. The cast through
 * `unknown` turns off checking, so the fields here and in `AccountBillFragment` must be changed
 * together.
 */
export const AccountBillFragmentDoc = gql`
    fragment AccountBill on AccountBill {
  invoiceId
  invoiceDate {
    seconds
  }
  total {
    value
  }
  url
  bexBillAvailable
}
    ` as unknown as DocumentNode<AccountBillFragment, unknown>;
/**
 * The spread `...AccountBill` is valid only because the fragment's definition is added at the end
 * of the same document.
 */
export const GetBillListDocument = gql`
    query GetBillList {
  customerBilling {
    accountBills {
      billsList {
        ...AccountBill
      }
    }
  }
}
    ${AccountBillFragmentDoc}` as unknown as DocumentNode<GetBillListQuery, GetBillListQueryVariables>;
export const GetBilledPaymentMethodDocument = gql`
    query GetBilledPaymentMethod {
  customerBilling {
    paymentDetails {
      paymentMethod
    }
    billedPaymentDetails {
      paymentMethod
    }
  }
}
    ` as unknown as DocumentNode<GetBilledPaymentMethodQuery, GetBilledPaymentMethodQueryVariables>;
/**
 * `ID!` refuses null, which the required `id` in the variables type mirrors.
 */
export const GetBillBreakdownDocument = gql`
    query GetBillBreakdown($id: ID!) {
  customerBilling {
    billBreakdown(id: $id) {
      changeReasons
    }
  }
}
    ` as unknown as DocumentNode<GetBillBreakdownQuery, GetBillBreakdownQueryVariables>;
export const BillingGetCashbackWalletStatusDocument = gql`
    query BillingGetCashbackWalletStatus {
  cbcWallets {
    id
    status
  }
}
    ` as unknown as DocumentNode<BillingGetCashbackWalletStatusQuery, BillingGetCashbackWalletStatusQueryVariables>;
/**
 * `queryHook` is called while the module loads, so these constants must stay below the documents
 * they take.
 */
export const useGetBillListQuery = queryHook(GetBillListDocument);
export const useGetBilledPaymentMethodQuery = queryHook(GetBilledPaymentMethodDocument);
export const useGetBillBreakdownQuery = queryHook(GetBillBreakdownDocument);
export const useBillingGetCashbackWalletStatusQuery = queryHook(BillingGetCashbackWalletStatusDocument);
