/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The wallet's id is the query's one variable, and the screen takes it from its route.
 */
export type CashbackTopUpWalletQueryVariables = Exact<{
  walletId: string;
}>;


/**
 * The two nulls mean different things: no wallet at all, or a wallet whose limits are missing. The
 * amount screen shows a different view for each.
 */
export type CashbackTopUpWalletQuery = { wallet: { id: string, balance: { available: number }, topUpAllowance: { minAmount: number, maxAmount: number } | null } | null };

export type CbcTopUpWalletMutationVariables = Exact<{
  walletId: string;
  /**
   * In pence, so £25.00 is 2500. The mutation declares an Int, which doesn't accept fractions.
   */
  amount: number;
  paymentMethodToken: string;
  redirectURL: string;
  cardFingerprint: string;
  meta: Types.CbcTransactionMeta;
}>;


/**
 * There may be no transaction, no required action, or an action without a token or data. Readers
 * have to allow for each of these.
 */
export type CbcTopUpWalletMutation = { transaction: { requiredAction: { externalTransactionToken: string | null, transactionData: string | null } | null } | null };

export type CbcTopUpWalletWithNewPaymentMethodMutationVariables = Exact<{
  walletId: string;
  amount: number;
  /**
   * The card vendor's token, which takes the place of the stored card's paymentMethodToken.
   */
  externalPaymentMethodToken: string;
  /**
   * Required here, and not part of the mutation for stored cards.
   */
  savePaymentMethod: boolean;
  redirectURL: string;
  cardFingerprint: string;
  meta: Types.CbcTransactionMeta;
}>;


/**
 * Has the same shape as the result for a stored card, so performTopUp can return either one.
 */
export type CbcTopUpWalletWithNewPaymentMethodMutation = { transaction: { requiredAction: { externalTransactionToken: string | null, transactionData: string | null } | null } | null };


/**
 * The alias turns the API's cbcWallet into `wallet`, the name that the result type and the screens
 * use. An alias changed here has to change in the type too.
 */
export const CashbackTopUpWalletDocument = gql`
    query CashbackTopUpWallet($walletId: ID!) {
  wallet: cbcWallet(walletId: $walletId) {
    id
    balance {
      available
    }
    topUpAllowance {
      minAmount
      maxAmount
    }
  }
}
    ` as unknown as DocumentNode<CashbackTopUpWalletQuery, CashbackTopUpWalletQueryVariables>;
/**
 * Both mutations name their result `transaction` by an alias, so the same code can read either
 * response.
 */
export const CbcTopUpWalletDocument = gql`
    mutation CbcTopUpWallet($walletId: ID!, $amount: Int!, $paymentMethodToken: String!, $redirectURL: String!, $cardFingerprint: String!, $meta: CbcTransactionMeta!) {
  transaction: cbcTopUpWallet(
    walletId: $walletId
    amount: $amount
    paymentMethodToken: $paymentMethodToken
    redirectURL: $redirectURL
    cardFingerprint: $cardFingerprint
    meta: $meta
  ) {
    requiredAction {
      externalTransactionToken
      transactionData
    }
  }
}
    ` as unknown as DocumentNode<CbcTopUpWalletMutation, CbcTopUpWalletMutationVariables>;
/**
 * Differs from the mutation for stored cards in how it names the card and in the choice to save
 * it.
 */
export const CbcTopUpWalletWithNewPaymentMethodDocument = gql`
    mutation CbcTopUpWalletWithNewPaymentMethod($walletId: ID!, $amount: Int!, $externalPaymentMethodToken: String!, $savePaymentMethod: Boolean!, $redirectURL: String!, $cardFingerprint: String!, $meta: CbcTransactionMeta!) {
  transaction: cbcTopUpWalletWithNewPaymentMethod(
    walletId: $walletId
    amount: $amount
    externalPaymentMethodToken: $externalPaymentMethodToken
    savePaymentMethod: $savePaymentMethod
    redirectURL: $redirectURL
    cardFingerprint: $cardFingerprint
    meta: $meta
  ) {
    requiredAction {
      externalTransactionToken
      transactionData
    }
  }
}
    ` as unknown as DocumentNode<CbcTopUpWalletWithNewPaymentMethodMutation, CbcTopUpWalletWithNewPaymentMethodMutationVariables>;
/**
 * Ties the hook to the query's document, which carries the types of its result and variables.
 */
export const useCashbackTopUpWalletQuery = queryHook(CashbackTopUpWalletDocument);
