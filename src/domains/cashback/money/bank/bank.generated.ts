/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type CbcInitiatePaymentMutationVariables = Exact<{
  walletId: string;
  amountInPence: number;
}>;


export type CbcInitiatePaymentMutation = { cbcInitiatePayment: { paymentToken: string } | null };

export type ListFinancePaymentMethodsQueryVariables = Exact<{
  accountReference: string;
  type: Types.FinancePaymentMethodType;
}>;


export type ListFinancePaymentMethodsQuery = { listFinancePaymentMethods: Array<{ token: string, type: Types.FinancePaymentMethodType, details: { bankName: string | null, lastDigits: string | null } }> | null };

export type InitiateOpenBankingPaymentMutationVariables = Exact<{
  accountReference: string;
  paymentToken: string;
  paymentMethodToken?: string | null | undefined;
  returnToAppUrl: string;
  successUrl: string;
  failUrl: string;
}>;


export type InitiateOpenBankingPaymentMutation = { initiateOpenBankingPayment: { checkoutUrl: string | null } | null };

export const CbcInitiatePaymentDocument = operation<CbcInitiatePaymentMutation, CbcInitiatePaymentMutationVariables>("mutation CbcInitiatePayment ( $walletId: ID! $amountInPence: Int! ) { cbcInitiatePayment ( walletId: $walletId amountInPence: $amountInPence ) { paymentToken __typename } }");

export const ListFinancePaymentMethodsDocument = operation<ListFinancePaymentMethodsQuery, ListFinancePaymentMethodsQueryVariables>("query ListFinancePaymentMethods ( $accountReference: String! $type: FinancePaymentMethodType! ) { listFinancePaymentMethods ( accountReference: $accountReference type: $type ) { token type details { bankName lastDigits __typename } __typename } }");
export const useListFinancePaymentMethodsQuery = queryHook(ListFinancePaymentMethodsDocument);

export const InitiateOpenBankingPaymentDocument = operation<InitiateOpenBankingPaymentMutation, InitiateOpenBankingPaymentMutationVariables>("mutation InitiateOpenBankingPayment ( $accountReference: String! $paymentToken: String! $paymentMethodToken: String $returnToAppUrl: String! $successUrl: String! $failUrl: String! ) { initiateOpenBankingPayment ( accountReference: $accountReference paymentToken: $paymentToken paymentMethodToken: $paymentMethodToken returnToAppUrl: $returnToAppUrl successUrl: $successUrl failUrl: $failUrl ) { checkoutUrl __typename } }");