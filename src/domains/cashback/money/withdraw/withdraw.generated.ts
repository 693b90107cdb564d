/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CashbackWithdrawFundsWalletQueryVariables = Exact<{
  walletId: string;
}>;


/**
 * The field is called `wallet` because the query gives `cbcWallet` that alias. It can be null, so
 * a reader has to handle a missing wallet.
 */
export type CashbackWithdrawFundsWalletQuery = { wallet: { id: string, balance: { available: number } } | null };

export type CashbackWithdrawFundsComputeRefundQueryVariables = Exact<{
  walletId: string;
  amountInPence: number;
  /**
   * Can be left out or null, as the query declares it without an exclamation mark.
   */
  useOpenBanking?: boolean | null | undefined;
}>;


/**
 * Null is possible at three levels: the whole computation, the list of refunds, and the card or
 * bank details of a single refund. Only `topupId`, `amountInPence` and `method` are typed as
 * present in each refund.
 */
export type CashbackWithdrawFundsComputeRefundQuery = { cbcComputeRefund: { amountInPence: number, refunds: Array<{ topupId: string, amountInPence: number, method: Types.CbcWithdrawalMethod, cardScheme: string | null, cardLast4Digits: string | null, cardExpiry: string | null, bankName: string | null, bankAccountLastDigits: string | null }> | null } | null };

export type CashbackWithdrawFundsExecuteRefundMutationVariables = Exact<{
  input: Types.CbcExecuteRefundInput;
}>;


/**
 * Has three answers to tell apart: true, false and null. `withdrawal` hands the value to
 * `confirmed` for that.
 */
export type CashbackWithdrawFundsExecuteRefundMutation = { cbcExecuteRefund: boolean | null };


/**
 * The cast ties the result and variable types to the document, so that callers get typed data. It
 * goes through `unknown`, so the compiler doesn't compare the types with the query text, and the
 * two have to change together.
 */
export const CashbackWithdrawFundsWalletDocument = gql`
    query CashbackWithdrawFundsWallet($walletId: ID!) {
  wallet: cbcWallet(walletId: $walletId) {
    id
    balance {
      available
    }
  }
}
    ` as unknown as DocumentNode<CashbackWithdrawFundsWalletQuery, CashbackWithdrawFundsWalletQueryVariables>;
export const CashbackWithdrawFundsComputeRefundDocument = gql`
    query CashbackWithdrawFundsComputeRefund($walletId: ID!, $amountInPence: Int!, $useOpenBanking: Boolean) {
  cbcComputeRefund(
    walletId: $walletId
    amountInPence: $amountInPence
    useOpenBanking: $useOpenBanking
  ) {
    amountInPence
    refunds {
      topupId
      amountInPence
      method
      cardScheme
      cardLast4Digits
      cardExpiry
      bankName
      bankAccountLastDigits
    }
  }
}
    ` as unknown as DocumentNode<CashbackWithdrawFundsComputeRefundQuery, CashbackWithdrawFundsComputeRefundQueryVariables>;
/**
 * Gets no hook, unlike the two queries: `withdrawal` passes this document to `client.mutate`
 * itself.
 */
export const CashbackWithdrawFundsExecuteRefundDocument = gql`
    mutation CashbackWithdrawFundsExecuteRefund($input: CbcExecuteRefundInput!) {
  cbcExecuteRefund(input: $input)
}
    ` as unknown as DocumentNode<CashbackWithdrawFundsExecuteRefundMutation, CashbackWithdrawFundsExecuteRefundMutationVariables>;
export const useCashbackWithdrawFundsWalletQuery = queryHook(CashbackWithdrawFundsWalletDocument);
export const useCashbackWithdrawFundsComputeRefundQuery = queryHook(CashbackWithdrawFundsComputeRefundDocument);
