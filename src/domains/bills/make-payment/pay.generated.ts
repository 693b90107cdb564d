/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type MakePaymentQueryVariables = Exact<{
  paymentMethod: string;
  amount: Types.PenceInput;
  returnURL: string;
}>;


export type MakePaymentQuery = { bills: { makePayment: string | null } | null };

export type MakePaymentAndStoreQueryVariables = Exact<{
  externalPaymentMethod: string;
  amount: Types.PenceInput;
  returnURL: string;
}>;


export type MakePaymentAndStoreQuery = { bills: { makePaymentAndStore: string | null } | null };

export type TopUpOneOffQueryVariables = Exact<{
  externalPaymentMethod: string;
  amount: Types.PenceInput;
  returnURL: string;
}>;


export type TopUpOneOffQuery = { bills: { makePaymentOneOff: string | null } | null };

export type GetCashbackPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCashbackPaymentMethodsQuery = { cbcPaymentsMethods: { cards: Array<{ id: string, scheme: string, expiry: string, lastFourDigits: string }> | null } | null };

export const MakePaymentDocument = operation<MakePaymentQuery, MakePaymentQueryVariables>("query MakePayment($paymentMethod: ID!, $amount: PenceInput!, $returnURL: String!) {\n  bills {\n    makePayment(\n      paymentMethod: $paymentMethod\n      amount: $amount\n      returnURL: $returnURL\n    )\n  }\n}");
export const useMakePaymentQuery = queryHook(MakePaymentDocument);
export const useMakePaymentLazyQuery = lazyQueryHook(MakePaymentDocument);

export const MakePaymentAndStoreDocument = operation<MakePaymentAndStoreQuery, MakePaymentAndStoreQueryVariables>("query MakePaymentAndStore($externalPaymentMethod: String!, $amount: PenceInput!, $returnURL: String!) {\n  bills {\n    makePaymentAndStore(\n      externalPaymentMethod: $externalPaymentMethod\n      amount: $amount\n      returnURL: $returnURL\n    )\n  }\n}");
export const useMakePaymentAndStoreQuery = queryHook(MakePaymentAndStoreDocument);
export const useMakePaymentAndStoreLazyQuery = lazyQueryHook(MakePaymentAndStoreDocument);

export const TopUpOneOffDocument = operation<TopUpOneOffQuery, TopUpOneOffQueryVariables>("query TopUpOneOff($externalPaymentMethod: String!, $amount: PenceInput!, $returnURL: String!) {\n  bills {\n    makePaymentOneOff(\n      externalPaymentMethod: $externalPaymentMethod\n      amount: $amount\n      returnURL: $returnURL\n    )\n  }\n}");
export const useTopUpOneOffQuery = queryHook(TopUpOneOffDocument);
export const useTopUpOneOffLazyQuery = lazyQueryHook(TopUpOneOffDocument);

export const GetCashbackPaymentMethodsDocument = operation<GetCashbackPaymentMethodsQuery, GetCashbackPaymentMethodsQueryVariables>("query GetCashbackPaymentMethods {\n  cbcPaymentsMethods {\n    cards {\n      expiry: expiryDate\n      id\n      lastFourDigits: last4Digits\n      scheme\n    }\n  }\n}");
export const useGetCashbackPaymentMethodsQuery = queryHook(GetCashbackPaymentMethodsDocument);
export const useGetCashbackPaymentMethodsLazyQuery = lazyQueryHook(GetCashbackPaymentMethodsDocument);