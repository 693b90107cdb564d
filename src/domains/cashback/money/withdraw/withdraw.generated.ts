/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
export type CashbackWithdrawFundsWalletQueryVariables = Exact<{
  walletId: string;
}>;


export type CashbackWithdrawFundsWalletQuery = { wallet: { id: string, balance: { available: number } } | null };

export type CashbackWithdrawFundsComputeRefundQueryVariables = Exact<{
  walletId: string;
  amountInPence: number;
  useOpenBanking?: boolean | null | undefined;
}>;


export type CashbackWithdrawFundsComputeRefundQuery = { cbcComputeRefund: { amountInPence: number, refunds: Array<{ topupId: string, amountInPence: number, method: Types.CbcWithdrawalMethod, cardScheme: string | null, cardLast4Digits: string | null, cardExpiry: string | null, bankName: string | null, bankAccountLastDigits: string | null }> | null } | null };

export type CashbackWithdrawFundsExecuteRefundMutationVariables = Exact<{
  input: Types.CbcExecuteRefundInput;
}>;


export type CashbackWithdrawFundsExecuteRefundMutation = { cbcExecuteRefund: boolean | null };

export const CashbackWithdrawFundsWalletDocument = operation<CashbackWithdrawFundsWalletQuery, CashbackWithdrawFundsWalletQueryVariables>("query CashbackWithdrawFundsWallet($walletId: ID!) {\n  wallet: cbcWallet(walletId: $walletId) {\n    id\n    balance {\n      available\n    }\n  }\n}");
export const useCashbackWithdrawFundsWalletQuery = queryHook(CashbackWithdrawFundsWalletDocument);
export const useCashbackWithdrawFundsWalletLazyQuery = lazyQueryHook(CashbackWithdrawFundsWalletDocument);

export const CashbackWithdrawFundsComputeRefundDocument = operation<CashbackWithdrawFundsComputeRefundQuery, CashbackWithdrawFundsComputeRefundQueryVariables>("query CashbackWithdrawFundsComputeRefund($walletId: ID!, $amountInPence: Int!, $useOpenBanking: Boolean) {\n  cbcComputeRefund(\n    walletId: $walletId\n    amountInPence: $amountInPence\n    useOpenBanking: $useOpenBanking\n  ) {\n    amountInPence\n    refunds {\n      topupId\n      amountInPence\n      method\n      cardScheme\n      cardLast4Digits\n      cardExpiry\n      bankName\n      bankAccountLastDigits\n    }\n  }\n}");
export const useCashbackWithdrawFundsComputeRefundQuery = queryHook(CashbackWithdrawFundsComputeRefundDocument);
export const useCashbackWithdrawFundsComputeRefundLazyQuery = lazyQueryHook(CashbackWithdrawFundsComputeRefundDocument);

export const CashbackWithdrawFundsExecuteRefundDocument = operation<CashbackWithdrawFundsExecuteRefundMutation, CashbackWithdrawFundsExecuteRefundMutationVariables>("mutation CashbackWithdrawFundsExecuteRefund($input: CbcExecuteRefundInput!) {\n  cbcExecuteRefund(input: $input)\n}");
export const useCashbackWithdrawFundsExecuteRefundMutation = mutationHook(CashbackWithdrawFundsExecuteRefundDocument);