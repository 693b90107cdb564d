/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The index signature with `never` means that the query takes no variables: an object with any
 * property is a type error.
 */
export type GetBillsPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both `bills` and the list can be null, so readers need a fallback for each. The expiry comes as
 * two numbers, unlike the single string of the cashback cards.
 */
export type GetBillsPaymentMethodsQuery = { bills: { paymentMethods: Array<{ id: string, scheme: Types.PaymentCardScheme, lastFourDigits: string, expiry: { month: number, year: number } }> | null } | null };

/**
 * `paymentMethod` is the id of a stored card. The two operations for new cards take
 * `externalPaymentMethod` instead.
 */
export type MakePaymentQueryVariables = Exact<{
  paymentMethod: string;
  amount: Types.PenceInput;
  returnURL: string;
}>;


/**
 * The string is the address of the page to pay on, either complete or as a path to which
 * `billPayment` adds the web address of the account. Null means there is no page.
 */
export type MakePaymentQuery = { bills: { makePayment: string | null } | null };

export type MakePaymentAndStoreQueryVariables = Exact<{
  externalPaymentMethod: string;
  amount: Types.PenceInput;
  returnURL: string;
}>;


export type MakePaymentAndStoreQuery = { bills: { makePaymentAndStore: string | null } | null };

/**
 * Has the same shape as the variables for storing a card. Only the choice of document decides
 * whether the card is kept.
 */
export type TopUpOneOffQueryVariables = Exact<{
  externalPaymentMethod: string;
  amount: Types.PenceInput;
  returnURL: string;
}>;


export type TopUpOneOffQuery = { bills: { makePaymentOneOff: string | null } | null };

export type GetCashbackPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Here `scheme` is a plain string rather than the enum type of the bill cards, so the two lists
 * can't be exchanged without a conversion.
 */
export type GetCashbackPaymentMethodsQuery = { cbcPaymentsMethods: { cards: Array<{ id: string, scheme: string, expiry: string, lastFourDigits: string }> | null } | null };


/**
 * The cast isn't checked against the text of the query. Fields, variables and types have to change
 * together.
 */
export const GetBillsPaymentMethodsDocument = gql`
    query GetBillsPaymentMethods {
  bills {
    paymentMethods {
      id
      scheme
      lastFourDigits
      expiry {
        month
        year
      }
    }
  }
}
    ` as unknown as DocumentNode<GetBillsPaymentMethodsQuery, GetBillsPaymentMethodsQueryVariables>;
/**
 * Declared as a query although it starts a payment, so Apollo treats it by its rules for queries.
 * `billPayment` therefore passes the options from `once` with each call.
 */
export const MakePaymentDocument = gql`
    query MakePayment($paymentMethod: ID!, $amount: PenceInput!, $returnURL: String!) {
  bills {
    makePayment(
      paymentMethod: $paymentMethod
      amount: $amount
      returnURL: $returnURL
    )
  }
}
    ` as unknown as DocumentNode<MakePaymentQuery, MakePaymentQueryVariables>;
export const MakePaymentAndStoreDocument = gql`
    query MakePaymentAndStore($externalPaymentMethod: String!, $amount: PenceInput!, $returnURL: String!) {
  bills {
    makePaymentAndStore(
      externalPaymentMethod: $externalPaymentMethod
      amount: $amount
      returnURL: $returnURL
    )
  }
}
    ` as unknown as DocumentNode<MakePaymentAndStoreQuery, MakePaymentAndStoreQueryVariables>;
/**
 * The operation is called `TopUpOneOff`, but the field to read from its result is
 * `makePaymentOneOff`.
 */
export const TopUpOneOffDocument = gql`
    query TopUpOneOff($externalPaymentMethod: String!, $amount: PenceInput!, $returnURL: String!) {
  bills {
    makePaymentOneOff(
      externalPaymentMethod: $externalPaymentMethod
      amount: $amount
      returnURL: $returnURL
    )
  }
}
    ` as unknown as DocumentNode<TopUpOneOffQuery, TopUpOneOffQueryVariables>;
/**
 * The aliases rename `expiryDate` and `last4Digits`, so the result has `expiry` and
 * `lastFourDigits` as the bill cards do.
 */
export const GetCashbackPaymentMethodsDocument = gql`
    query GetCashbackPaymentMethods {
  cbcPaymentsMethods {
    cards {
      expiry: expiryDate
      id
      lastFourDigits: last4Digits
      scheme
    }
  }
}
    ` as unknown as DocumentNode<GetCashbackPaymentMethodsQuery, GetCashbackPaymentMethodsQueryVariables>;
export const useGetBillsPaymentMethodsQuery = queryHook(GetBillsPaymentMethodsDocument);
export const useMakePaymentQuery = queryHook(MakePaymentDocument);
export const useMakePaymentAndStoreQuery = queryHook(MakePaymentAndStoreDocument);
export const useTopUpOneOffQuery = queryHook(TopUpOneOffDocument);
export const useGetCashbackPaymentMethodsQuery = queryHook(GetCashbackPaymentMethodsDocument);
