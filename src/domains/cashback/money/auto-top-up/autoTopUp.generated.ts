/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type GetCbcScheduledTopUpsQueryVariables = Exact<{
  walletId: string;
}>;


/**
 * The two lists are nullable separately, so one can be missing while the other has data. Their
 * items differ in `type` and `dayNumber` against `threshold`, and `TopUpRows` tells them apart by
 * that. The card's token isn't part of the list; only the queries by id ask for it.
 */
export type GetCbcScheduledTopUpsQuery = { scheduledTopUps: Array<{ id: string, type: Types.CbcScheduledTopupType, amountInPence: number, dayNumber: number, status: Types.CbcAutoTopupStatus }> | null, lowBalanceTopUps: Array<{ id: string, amountInPence: number, threshold: number, status: Types.CbcAutoTopupStatus }> | null };

export type CbcGetScheduledTopupByIdQueryVariables = Exact<{
  id: string;
}>;


/**
 * `topUp` and its `paymentMethodToken` can each be null, so a reader has to handle a missing
 * top-up as well as a top-up without a card token.
 */
export type CbcGetScheduledTopupByIdQuery = { topUp: { id: string, type: Types.CbcScheduledTopupType, amountInPence: number, dayNumber: number, status: Types.CbcAutoTopupStatus, paymentMethodToken: string | null } | null };

export type CbcGetLowBalanceTopupByIdQueryVariables = Exact<{
  id: string;
}>;


/**
 * The result has the same `topUp` key as the scheduled query, which lets `AutoTopUpDetails` take
 * either result.
 */
export type CbcGetLowBalanceTopupByIdQuery = { topUp: { id: string, amountInPence: number, threshold: number, status: Types.CbcAutoTopupStatus, paymentMethodToken: string | null } | null };

export type GetCbcShouldVerifyPaymentMethodQueryVariables = Exact<{
  walletId: string;
  cardFingerprint: string;
}>;


/**
 * Null is a third answer besides true and false, so a caller has to decide what it means for the
 * check.
 */
export type GetCbcShouldVerifyPaymentMethodQuery = { cbcShouldVerifyPaymentMethod: boolean | null };

export type CbcVerifyPaymentMethodMutationVariables = Exact<{
  walletId: string;
  paymentMethodToken: string;
  redirectURL: string;
  cardFingerprint: string;
  meta: Types.CbcTransactionMeta;
}>;


/**
 * Null can occur at three levels: the transaction, its required action, and each of the two
 * strings inside. Having a transaction doesn't mean that there is an action to carry out.
 */
export type CbcVerifyPaymentMethodMutation = { transaction: { requiredAction: { externalTransactionToken: string | null, transactionData: string | null } | null } | null };

/**
 * Differs from the variables above in one field: the card is named by `externalPaymentMethodToken`
 * instead of `paymentMethodToken`. The two aren't interchangeable, though both are plain strings.
 */
export type CbcVerifyNewPaymentMethodMutationVariables = Exact<{
  walletId: string;
  externalPaymentMethodToken: string;
  redirectURL: string;
  cardFingerprint: string;
  meta: Types.CbcTransactionMeta;
}>;


/**
 * The same shape as the result for the other kind of token, so the steps after the request can be
 * shared.
 */
export type CbcVerifyNewPaymentMethodMutation = { transaction: { requiredAction: { externalTransactionToken: string | null, transactionData: string | null } | null } | null };

export type CbcCreateScheduledTopupMutationVariables = Exact<{
  input: Types.CbcCreateScheduledTopupInput;
}>;


/**
 * Only the id comes back, so this response alone can't fill a row of the list, which also needs an
 * amount, a day and a status.
 */
export type CbcCreateScheduledTopupMutation = { topUp: { id: string } | null };

export type CbcCreateLowBalanceTopupMutationVariables = Exact<{
  input: Types.CbcCreateLowBalanceTopupInput;
}>;


export type CbcCreateLowBalanceTopupMutation = { topUp: { id: string } | null };

export type CbcEnableScheduledTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


/**
 * The id together with the new status lets Apollo's normalized cache update a top-up that it
 * already holds, provided that the server returns the same object type as the queries do.
 */
export type CbcEnableScheduledTopupMutation = { topUp: { id: string, status: Types.CbcAutoTopupStatus } | null };

export type CbcDisableScheduledTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


export type CbcDisableScheduledTopupMutation = { topUp: { id: string, status: Types.CbcAutoTopupStatus } | null };

export type CbcCancelScheduledTopupMutationVariables = Exact<{
  autoTopupId: string;
}>;


/**
 * Cancelling returns the top-up with a status, like enabling and disabling. The response by itself
 * takes no entry out of a list that is already loaded.
 */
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


/**
 * The aliases have to match the keys of `GetCbcScheduledTopUpsQuery`. The cast through `unknown`
 * switches off the compiler's check, so a field changed here but not in the type would show up
 * only at run time. The tests also rely on the operation name, both for their faults and to
 * recognize the request by its URL.
 */
export const GetCbcScheduledTopUpsDocument = gql`
    query GetCbcScheduledTopUps($walletId: ID!) {
  scheduledTopUps: cbcScheduledTopups(walletId: $walletId) {
    id
    type
    amountInPence
    dayNumber
    status
  }
  lowBalanceTopUps: cbcLowBalanceTopups(walletId: $walletId) {
    id
    amountInPence
    threshold
    status
  }
}
    ` as unknown as DocumentNode<GetCbcScheduledTopUpsQuery, GetCbcScheduledTopUpsQueryVariables>;
/**
 * The alias `topUp` hides the name of the schema field, so this result and the low balance one are
 * read in the same way. `id` is requested as well, since Apollo's cache identifies an object by
 * its type and id.
 */
export const CbcGetScheduledTopupByIdDocument = gql`
    query CbcGetScheduledTopupById($id: ID!) {
  topUp: cbcScheduledTopup(id: $id) {
    id
    type
    amountInPence
    dayNumber
    status
    paymentMethodToken
  }
}
    ` as unknown as DocumentNode<CbcGetScheduledTopupByIdQuery, CbcGetScheduledTopupByIdQueryVariables>;
export const CbcGetLowBalanceTopupByIdDocument = gql`
    query CbcGetLowBalanceTopupById($id: ID!) {
  topUp: cbcLowBalanceTopup(id: $id) {
    id
    amountInPence
    threshold
    status
    paymentMethodToken
  }
}
    ` as unknown as DocumentNode<CbcGetLowBalanceTopupByIdQuery, CbcGetLowBalanceTopupByIdQueryVariables>;
/**
 * This field has no alias, so the answer is read under the schema's own name.
 */
export const GetCbcShouldVerifyPaymentMethodDocument = gql`
    query GetCbcShouldVerifyPaymentMethod($walletId: ID!, $cardFingerprint: String!) {
  cbcShouldVerifyPaymentMethod(
    walletId: $walletId
    cardFingerprint: $cardFingerprint
  )
}
    ` as unknown as DocumentNode<GetCbcShouldVerifyPaymentMethodQuery, GetCbcShouldVerifyPaymentMethodQueryVariables>;
/**
 * All five variables are non-null, so the server rejects the request as invalid if one is missing,
 * before the field is run.
 */
export const CbcVerifyPaymentMethodDocument = gql`
    mutation CbcVerifyPaymentMethod($walletId: ID!, $paymentMethodToken: String!, $redirectURL: String!, $cardFingerprint: String!, $meta: CbcTransactionMeta!) {
  transaction: cbcVerifyPaymentMethod(
    walletId: $walletId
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
    ` as unknown as DocumentNode<CbcVerifyPaymentMethodMutation, CbcVerifyPaymentMethodMutationVariables>;
export const CbcVerifyNewPaymentMethodDocument = gql`
    mutation CbcVerifyNewPaymentMethod($walletId: ID!, $externalPaymentMethodToken: String!, $redirectURL: String!, $cardFingerprint: String!, $meta: CbcTransactionMeta!) {
  transaction: cbcVerifyNewPaymentMethod(
    walletId: $walletId
    externalPaymentMethodToken: $externalPaymentMethodToken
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
    ` as unknown as DocumentNode<CbcVerifyNewPaymentMethodMutation, CbcVerifyNewPaymentMethodMutationVariables>;
/**
 * The values travel as one `$input` object, whose fields are set by the schema's input type. A new
 * field there needs no change in this document.
 */
export const CbcCreateScheduledTopupDocument = gql`
    mutation CbcCreateScheduledTopup($input: CbcCreateScheduledTopupInput!) {
  topUp: cbcCreateScheduledTopup(input: $input) {
    id
  }
}
    ` as unknown as DocumentNode<CbcCreateScheduledTopupMutation, CbcCreateScheduledTopupMutationVariables>;
export const CbcCreateLowBalanceTopupDocument = gql`
    mutation CbcCreateLowBalanceTopup($input: CbcCreateLowBalanceTopupInput!) {
  topUp: cbcCreateLowBalanceTopup(input: $input) {
    id
  }
}
    ` as unknown as DocumentNode<CbcCreateLowBalanceTopupMutation, CbcCreateLowBalanceTopupMutationVariables>;
/**
 * The variable is called `autoTopupId` here, while the queries by id call theirs `id`.
 */
export const CbcEnableScheduledTopupDocument = gql`
    mutation CbcEnableScheduledTopup($autoTopupId: ID!) {
  topUp: cbcEnableScheduledTopup(autoTopupId: $autoTopupId) {
    id
    status
  }
}
    ` as unknown as DocumentNode<CbcEnableScheduledTopupMutation, CbcEnableScheduledTopupMutationVariables>;
/**
 * Enabling and disabling are separate operations, not one that flips the status. A repeated
 * request therefore asks for the same status again instead of undoing the first.
 */
export const CbcDisableScheduledTopupDocument = gql`
    mutation CbcDisableScheduledTopup($autoTopupId: ID!) {
  topUp: cbcDisableScheduledTopup(autoTopupId: $autoTopupId) {
    id
    status
  }
}
    ` as unknown as DocumentNode<CbcDisableScheduledTopupMutation, CbcDisableScheduledTopupMutationVariables>;
export const CbcCancelScheduledTopupDocument = gql`
    mutation CbcCancelScheduledTopup($autoTopupId: ID!) {
  topUp: cbcCancelScheduledTopup(autoTopupId: $autoTopupId) {
    id
    status
  }
}
    ` as unknown as DocumentNode<CbcCancelScheduledTopupMutation, CbcCancelScheduledTopupMutationVariables>;
/**
 * Low balance top-ups have their own three mutations. An id isn't enough to choose one: the caller
 * must also know the kind, which is why the detail screens pass `kind` along.
 */
export const CbcEnableLowBalanceTopupDocument = gql`
    mutation CbcEnableLowBalanceTopup($autoTopupId: ID!) {
  topUp: cbcEnableLowBalanceTopup(autoTopupId: $autoTopupId) {
    id
    status
  }
}
    ` as unknown as DocumentNode<CbcEnableLowBalanceTopupMutation, CbcEnableLowBalanceTopupMutationVariables>;
export const CbcDisableLowBalanceTopupDocument = gql`
    mutation CbcDisableLowBalanceTopup($autoTopupId: ID!) {
  topUp: cbcDisableLowBalanceTopup(autoTopupId: $autoTopupId) {
    id
    status
  }
}
    ` as unknown as DocumentNode<CbcDisableLowBalanceTopupMutation, CbcDisableLowBalanceTopupMutationVariables>;
/**
 * Selects the same fields as the scheduled version, so code that handles a cancelled top-up can
 * read either answer.
 */
export const CbcCancelLowBalanceTopupDocument = gql`
    mutation CbcCancelLowBalanceTopup($autoTopupId: ID!) {
  topUp: cbcCancelLowBalanceTopup(autoTopupId: $autoTopupId) {
    id
    status
  }
}
    ` as unknown as DocumentNode<CbcCancelLowBalanceTopupMutation, CbcCancelLowBalanceTopupMutationVariables>;
/**
 * The hooks are made once, when the module loads, so each keeps the same identity across renders.
 * Only the four queries get one; the mutations are exported just as documents.
 */
export const useGetCbcScheduledTopUpsQuery = queryHook(GetCbcScheduledTopUpsDocument);
export const useCbcGetScheduledTopupByIdQuery = queryHook(CbcGetScheduledTopupByIdDocument);
export const useCbcGetLowBalanceTopupByIdQuery = queryHook(CbcGetLowBalanceTopupByIdDocument);
export const useGetCbcShouldVerifyPaymentMethodQuery = queryHook(GetCbcShouldVerifyPaymentMethodDocument);
