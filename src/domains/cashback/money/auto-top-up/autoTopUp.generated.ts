/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
export type GetCbcScheduledTopUpsQueryVariables = Exact<{
  walletId: string;
}>;


export type GetCbcScheduledTopUpsQuery = { scheduledTopUps: Array<{ id: string, type: Types.CbcScheduledTopupType, amountInPence: number, dayNumber: number, status: Types.CbcAutoTopupStatus }> | null, lowBalanceTopUps: Array<{ id: string, amountInPence: number, threshold: number, status: Types.CbcAutoTopupStatus }> | null };

export type CbcGetScheduledTopupByIdQueryVariables = Exact<{
  id: string;
}>;


export type CbcGetScheduledTopupByIdQuery = { topUp: { id: string, type: Types.CbcScheduledTopupType, amountInPence: number, dayNumber: number, status: Types.CbcAutoTopupStatus, paymentMethodToken: string | null } | null };

export type CbcGetLowBalanceTopupByIdQueryVariables = Exact<{
  id: string;
}>;


export type CbcGetLowBalanceTopupByIdQuery = { topUp: { id: string, amountInPence: number, threshold: number, status: Types.CbcAutoTopupStatus, paymentMethodToken: string | null } | null };

export type GetCbcShouldVerifyPaymentMethodQueryVariables = Exact<{
  walletId: string;
  cardFingerprint: string;
}>;


export type GetCbcShouldVerifyPaymentMethodQuery = { cbcShouldVerifyPaymentMethod: boolean | null };

export type CbcVerifyPaymentMethodMutationVariables = Exact<{
  walletId: string;
  paymentMethodToken: string;
  redirectURL: string;
  cardFingerprint: string;
  meta: Types.CbcTransactionMeta;
}>;


export type CbcVerifyPaymentMethodMutation = { transaction: { requiredAction: { externalTransactionToken: string | null, transactionData: string | null } | null } | null };

export type CbcVerifyNewPaymentMethodMutationVariables = Exact<{
  walletId: string;
  externalPaymentMethodToken: string;
  redirectURL: string;
  cardFingerprint: string;
  meta: Types.CbcTransactionMeta;
}>;


export type CbcVerifyNewPaymentMethodMutation = { transaction: { requiredAction: { externalTransactionToken: string | null, transactionData: string | null } | null } | null };

export type CbcCreateScheduledTopupMutationVariables = Exact<{
  input: Types.CbcCreateScheduledTopupInput;
}>;


export type CbcCreateScheduledTopupMutation = { topUp: { id: string } | null };

export type CbcCreateLowBalanceTopupMutationVariables = Exact<{
  input: Types.CbcCreateLowBalanceTopupInput;
}>;


export type CbcCreateLowBalanceTopupMutation = { topUp: { id: string } | null };

export type CbcEnableScheduledTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


export type CbcEnableScheduledTopupMutation = { topUp: { id: string, status: Types.CbcAutoTopupStatus } | null };

export type CbcDisableScheduledTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


export type CbcDisableScheduledTopupMutation = { topUp: { id: string, status: Types.CbcAutoTopupStatus } | null };

export type CbcCancelScheduledTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


export type CbcCancelScheduledTopupMutation = { topUp: { id: string, status: Types.CbcAutoTopupStatus } | null };

export type CbcEnableLowBalanceTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


export type CbcEnableLowBalanceTopupMutation = { topUp: { id: string, status: Types.CbcAutoTopupStatus } | null };

export type CbcDisableLowBalanceTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


export type CbcDisableLowBalanceTopupMutation = { topUp: { id: string, status: Types.CbcAutoTopupStatus } | null };

export type CbcCancelLowBalanceTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


export type CbcCancelLowBalanceTopupMutation = { topUp: { id: string, status: Types.CbcAutoTopupStatus } | null };

export const GetCbcScheduledTopUpsDocument = operation<GetCbcScheduledTopUpsQuery, GetCbcScheduledTopUpsQueryVariables>("query GetCbcScheduledTopUps($walletId: ID!) {\n  scheduledTopUps: cbcScheduledTopups(walletId: $walletId) {\n    id\n    type\n    amountInPence\n    dayNumber\n    status\n  }\n  lowBalanceTopUps: cbcLowBalanceTopups(walletId: $walletId) {\n    id\n    amountInPence\n    threshold\n    status\n  }\n}");
export const useGetCbcScheduledTopUpsQuery = queryHook(GetCbcScheduledTopUpsDocument);
export const useGetCbcScheduledTopUpsLazyQuery = lazyQueryHook(GetCbcScheduledTopUpsDocument);

export const CbcGetScheduledTopupByIdDocument = operation<CbcGetScheduledTopupByIdQuery, CbcGetScheduledTopupByIdQueryVariables>("query CbcGetScheduledTopupById($id: ID!) {\n  topUp: cbcScheduledTopup(id: $id) {\n    id\n    type\n    amountInPence\n    dayNumber\n    status\n    paymentMethodToken\n  }\n}");
export const useCbcGetScheduledTopupByIdQuery = queryHook(CbcGetScheduledTopupByIdDocument);
export const useCbcGetScheduledTopupByIdLazyQuery = lazyQueryHook(CbcGetScheduledTopupByIdDocument);

export const CbcGetLowBalanceTopupByIdDocument = operation<CbcGetLowBalanceTopupByIdQuery, CbcGetLowBalanceTopupByIdQueryVariables>("query CbcGetLowBalanceTopupById($id: ID!) {\n  topUp: cbcLowBalanceTopup(id: $id) {\n    id\n    amountInPence\n    threshold\n    status\n    paymentMethodToken\n  }\n}");
export const useCbcGetLowBalanceTopupByIdQuery = queryHook(CbcGetLowBalanceTopupByIdDocument);
export const useCbcGetLowBalanceTopupByIdLazyQuery = lazyQueryHook(CbcGetLowBalanceTopupByIdDocument);

export const GetCbcShouldVerifyPaymentMethodDocument = operation<GetCbcShouldVerifyPaymentMethodQuery, GetCbcShouldVerifyPaymentMethodQueryVariables>("query GetCbcShouldVerifyPaymentMethod($walletId: ID!, $cardFingerprint: String!) {\n  cbcShouldVerifyPaymentMethod(\n    walletId: $walletId\n    cardFingerprint: $cardFingerprint\n  )\n}");
export const useGetCbcShouldVerifyPaymentMethodQuery = queryHook(GetCbcShouldVerifyPaymentMethodDocument);
export const useGetCbcShouldVerifyPaymentMethodLazyQuery = lazyQueryHook(GetCbcShouldVerifyPaymentMethodDocument);

export const CbcVerifyPaymentMethodDocument = operation<CbcVerifyPaymentMethodMutation, CbcVerifyPaymentMethodMutationVariables>("mutation CbcVerifyPaymentMethod($walletId: ID!, $paymentMethodToken: String!, $redirectURL: String!, $cardFingerprint: String!, $meta: CbcTransactionMeta!) {\n  transaction: cbcVerifyPaymentMethod(\n    walletId: $walletId\n    paymentMethodToken: $paymentMethodToken\n    redirectURL: $redirectURL\n    cardFingerprint: $cardFingerprint\n    meta: $meta\n  ) {\n    requiredAction {\n      externalTransactionToken\n      transactionData\n    }\n  }\n}");
export const useCbcVerifyPaymentMethodMutation = mutationHook(CbcVerifyPaymentMethodDocument);

export const CbcVerifyNewPaymentMethodDocument = operation<CbcVerifyNewPaymentMethodMutation, CbcVerifyNewPaymentMethodMutationVariables>("mutation CbcVerifyNewPaymentMethod($walletId: ID!, $externalPaymentMethodToken: String!, $redirectURL: String!, $cardFingerprint: String!, $meta: CbcTransactionMeta!) {\n  transaction: cbcVerifyNewPaymentMethod(\n    walletId: $walletId\n    externalPaymentMethodToken: $externalPaymentMethodToken\n    redirectURL: $redirectURL\n    cardFingerprint: $cardFingerprint\n    meta: $meta\n  ) {\n    requiredAction {\n      externalTransactionToken\n      transactionData\n    }\n  }\n}");
export const useCbcVerifyNewPaymentMethodMutation = mutationHook(CbcVerifyNewPaymentMethodDocument);

export const CbcCreateScheduledTopupDocument = operation<CbcCreateScheduledTopupMutation, CbcCreateScheduledTopupMutationVariables>("mutation CbcCreateScheduledTopup($input: CbcCreateScheduledTopupInput!) {\n  topUp: cbcCreateScheduledTopup(input: $input) {\n    id\n  }\n}");
export const useCbcCreateScheduledTopupMutation = mutationHook(CbcCreateScheduledTopupDocument);

export const CbcCreateLowBalanceTopupDocument = operation<CbcCreateLowBalanceTopupMutation, CbcCreateLowBalanceTopupMutationVariables>("mutation CbcCreateLowBalanceTopup($input: CbcCreateLowBalanceTopupInput!) {\n  topUp: cbcCreateLowBalanceTopup(input: $input) {\n    id\n  }\n}");
export const useCbcCreateLowBalanceTopupMutation = mutationHook(CbcCreateLowBalanceTopupDocument);

export const CbcEnableScheduledTopupDocument = operation<CbcEnableScheduledTopupMutation, CbcEnableScheduledTopupMutationVariables>("mutation CbcEnableScheduledTopup($autoTopupId: ID!) {\n  topUp: cbcEnableScheduledTopup(autoTopupId: $autoTopupId) {\n    id\n    status\n  }\n}");
export const useCbcEnableScheduledTopupMutation = mutationHook(CbcEnableScheduledTopupDocument);

export const CbcDisableScheduledTopupDocument = operation<CbcDisableScheduledTopupMutation, CbcDisableScheduledTopupMutationVariables>("mutation CbcDisableScheduledTopup($autoTopupId: ID!) {\n  topUp: cbcDisableScheduledTopup(autoTopupId: $autoTopupId) {\n    id\n    status\n  }\n}");
export const useCbcDisableScheduledTopupMutation = mutationHook(CbcDisableScheduledTopupDocument);

export const CbcCancelScheduledTopupDocument = operation<CbcCancelScheduledTopupMutation, CbcCancelScheduledTopupMutationVariables>("mutation CbcCancelScheduledTopup($autoTopupId: ID!) {\n  topUp: cbcCancelScheduledTopup(autoTopupId: $autoTopupId) {\n    id\n    status\n  }\n}");
export const useCbcCancelScheduledTopupMutation = mutationHook(CbcCancelScheduledTopupDocument);

export const CbcEnableLowBalanceTopupDocument = operation<CbcEnableLowBalanceTopupMutation, CbcEnableLowBalanceTopupMutationVariables>("mutation CbcEnableLowBalanceTopup($autoTopupId: ID!) {\n  topUp: cbcEnableLowBalanceTopup(autoTopupId: $autoTopupId) {\n    id\n    status\n  }\n}");
export const useCbcEnableLowBalanceTopupMutation = mutationHook(CbcEnableLowBalanceTopupDocument);

export const CbcDisableLowBalanceTopupDocument = operation<CbcDisableLowBalanceTopupMutation, CbcDisableLowBalanceTopupMutationVariables>("mutation CbcDisableLowBalanceTopup($autoTopupId: ID!) {\n  topUp: cbcDisableLowBalanceTopup(autoTopupId: $autoTopupId) {\n    id\n    status\n  }\n}");
export const useCbcDisableLowBalanceTopupMutation = mutationHook(CbcDisableLowBalanceTopupDocument);

export const CbcCancelLowBalanceTopupDocument = operation<CbcCancelLowBalanceTopupMutation, CbcCancelLowBalanceTopupMutationVariables>("mutation CbcCancelLowBalanceTopup($autoTopupId: ID!) {\n  topUp: cbcCancelLowBalanceTopup(autoTopupId: $autoTopupId) {\n    id\n    status\n  }\n}");
export const useCbcCancelLowBalanceTopupMutation = mutationHook(CbcCancelLowBalanceTopupDocument);