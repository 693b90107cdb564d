/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CbcInitiatePaymentMutationVariables = Exact<{
  walletId: string;
  /**
   * Whole pence, since the mutation declares an `Int!`: £25.00 is 2500.
   */
  amountInPence: number;
}>;


/**
 * The payload can be null, so callers read the token with optional chaining and treat a missing
 * one as a failure.
 */
export type CbcInitiatePaymentMutation = { cbcInitiatePayment: { paymentToken: string } | null };

export type ListFinancePaymentMethodsQueryVariables = Exact<{
  accountReference: string;
  type: Types.FinancePaymentMethodType;
}>;


/**
 * The list itself can be null, which the top-up screen treats like an empty one. The bank's name
 * and last digits can be null for each account too.
 */
export type ListFinancePaymentMethodsQuery = { listFinancePaymentMethods: Array<{ token: string, type: Types.FinancePaymentMethodType, details: { bankName: string | null, lastDigits: string | null } }> | null };

export type InitiateOpenBankingPaymentMutationVariables = Exact<{
  accountReference: string;
  paymentToken: string;
  /**
   * The only optional variable. It is left out when the customer pays from a new account.
   */
  paymentMethodToken?: string | null | undefined;
  returnToAppUrl: string;
  successUrl: string;
  failUrl: string;
}>;


/**
 * The address can be missing at two levels, with a null payload or a null `checkoutUrl`. Without
 * it there is no page to show.
 */
export type InitiateOpenBankingPaymentMutation = { initiateOpenBankingPayment: { checkoutUrl: string | null } | null };


/**
 * The cast ties the result and variable types to the document, so `client.mutate` infers both. The
 * compiler doesn't compare them with the query text, so the two must change together.
 */
export const CbcInitiatePaymentDocument = gql`
    mutation CbcInitiatePayment($walletId: ID!, $amountInPence: Int!) {
  cbcInitiatePayment(walletId: $walletId, amountInPence: $amountInPence) {
    paymentToken
  }
}
    ` as unknown as DocumentNode<CbcInitiatePaymentMutation, CbcInitiatePaymentMutationVariables>;
export const ListFinancePaymentMethodsDocument = gql`
    query ListFinancePaymentMethods($accountReference: String!, $type: FinancePaymentMethodType!) {
  listFinancePaymentMethods(accountReference: $accountReference, type: $type) {
    token
    type
    details {
      bankName
      lastDigits
    }
  }
}
    ` as unknown as DocumentNode<ListFinancePaymentMethodsQuery, ListFinancePaymentMethodsQueryVariables>;
export const InitiateOpenBankingPaymentDocument = gql`
    mutation InitiateOpenBankingPayment($accountReference: String!, $paymentToken: String!, $paymentMethodToken: String, $returnToAppUrl: String!, $successUrl: String!, $failUrl: String!) {
  initiateOpenBankingPayment(
    accountReference: $accountReference
    paymentToken: $paymentToken
    paymentMethodToken: $paymentMethodToken
    returnToAppUrl: $returnToAppUrl
    successUrl: $successUrl
    failUrl: $failUrl
  ) {
    checkoutUrl
  }
}
    ` as unknown as DocumentNode<InitiateOpenBankingPaymentMutation, InitiateOpenBankingPaymentMutationVariables>;
/**
 * Only the query gets a hook, as a screen loads it while rendering. The mutations are sent through
 * `client.mutate` with their documents.
 */
export const useListFinancePaymentMethodsQuery = queryHook(ListFinancePaymentMethodsDocument);
