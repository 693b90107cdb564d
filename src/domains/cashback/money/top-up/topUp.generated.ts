/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type CashbackTopUpWalletQueryVariables = Exact<{
  walletId: string;
}>;


export type CashbackTopUpWalletQuery = { wallet: { id: string, balance: { available: number }, topUpAllowance: { minAmount: number, maxAmount: number } | null } | null };

export type CbcTopUpWalletMutationVariables = Exact<{
  walletId: string;
  amount: number;
  paymentMethodToken: string;
  redirectURL: string;
  cardFingerprint: string;
  meta: Types.CbcTransactionMeta;
}>;


export type CbcTopUpWalletMutation = { transaction: { requiredAction: { externalTransactionToken: string | null, transactionData: string | null } | null } | null };

export type CbcTopUpWalletWithNewPaymentMethodMutationVariables = Exact<{
  walletId: string;
  amount: number;
  externalPaymentMethodToken: string;
  savePaymentMethod: boolean;
  redirectURL: string;
  cardFingerprint: string;
  meta: Types.CbcTransactionMeta;
}>;


export type CbcTopUpWalletWithNewPaymentMethodMutation = { transaction: { requiredAction: { externalTransactionToken: string | null, transactionData: string | null } | null } | null };

export const CashbackTopUpWalletDocument = operation<CashbackTopUpWalletQuery, CashbackTopUpWalletQueryVariables>("query CashbackTopUpWallet ( $walletId: ID! ) { wallet: cbcWallet ( walletId: $walletId ) { id balance { available __typename } topUpAllowance { minAmount maxAmount __typename } __typename } }");
export const useCashbackTopUpWalletQuery = queryHook(CashbackTopUpWalletDocument);

export const CbcTopUpWalletDocument = operation<CbcTopUpWalletMutation, CbcTopUpWalletMutationVariables>("mutation CbcTopUpWallet ( $walletId: ID! $amount: Int! $paymentMethodToken: String! $redirectURL: String! $cardFingerprint: String! $meta: CbcTransactionMeta! ) { transaction: cbcTopUpWallet ( walletId: $walletId amount: $amount paymentMethodToken: $paymentMethodToken redirectURL: $redirectURL cardFingerprint: $cardFingerprint meta: $meta ) { requiredAction { externalTransactionToken transactionData __typename } __typename } }");

export const CbcTopUpWalletWithNewPaymentMethodDocument = operation<CbcTopUpWalletWithNewPaymentMethodMutation, CbcTopUpWalletWithNewPaymentMethodMutationVariables>("mutation CbcTopUpWalletWithNewPaymentMethod ( $walletId: ID! $amount: Int! $externalPaymentMethodToken: String! $savePaymentMethod: Boolean! $redirectURL: String! $cardFingerprint: String! $meta: CbcTransactionMeta! ) { transaction: cbcTopUpWalletWithNewPaymentMethod ( walletId: $walletId amount: $amount externalPaymentMethodToken: $externalPaymentMethodToken savePaymentMethod: $savePaymentMethod redirectURL: $redirectURL cardFingerprint: $cardFingerprint meta: $meta ) { requiredAction { externalTransactionToken transactionData __typename } __typename } }");