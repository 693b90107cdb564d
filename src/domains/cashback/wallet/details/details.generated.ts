/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
export type GetCbcAccountForWalletDetailsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A null in isEnrolledForInAppChallenges is not the same as false: useEnrolment enrols only on an
 * exact false. The account itself can be null too.
 */
export type GetCbcAccountForWalletDetailsQuery = { account: { qvAccountId: string, isEnrolledForInAppChallenges: boolean | null, pushNotificationsPreferences: { enabled: boolean, changedAt: string } | null } | null };

/**
 * The wallet's id is required here and in the document, where ID! rules out null.
 */
export type GetCbcWalletQueryVariables = Exact<{
  walletId: string;
}>;


/**
 * A null wallet is a regular answer, for which the page shows WalletMissing. Mind the types of the
 * amounts: the balance is a number, but a challenge's amount is a string and has to be converted
 * before any arithmetic.
 */
export type GetCbcWalletQuery = { wallet: { id: string, monthlyCashback: number | null, balance: { available: number }, cards: Array<{ id: string, status: Types.CbcCardStatus, isMainCardHolder: boolean, providerId: string | null, last4Digits: string, holderDetails: { id: string | null, firstName: string, lastName: string, mobile: string | null } }> | null, transactionChallenges: Array<{ token: string, expiresAt: string, amount: string, merchantName: string, status: string }> | null } | null };

export type CbcEnrollForInAppChallengesMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * The answer is a plain boolean, so a request can succeed and still return false. The enrolment
 * action therefore passes the value on to confirmed.
 */
export type CbcEnrollForInAppChallengesMutation = { cbcEnrollForInAppChallenges: boolean };

/**
 * The document is a plain string, and its two type arguments are only claims to the compiler. A
 * field added to one has to be added to the other.
 */
export const GetCbcAccountForWalletDetailsDocument = operation<GetCbcAccountForWalletDetailsQuery, GetCbcAccountForWalletDetailsQueryVariables>("query GetCbcAccountForWalletDetails {\n  account: cbcAccount {\n    qvAccountId\n    isEnrolledForInAppChallenges\n    pushNotificationsPreferences {\n      enabled\n      changedAt\n    }\n  }\n}");
export const useGetCbcAccountForWalletDetailsQuery = queryHook(GetCbcAccountForWalletDetailsDocument);
/**
 * Built on the same document as the hook above, so both return the same fields.
 */
export const useGetCbcAccountForWalletDetailsLazyQuery = lazyQueryHook(GetCbcAccountForWalletDetailsDocument);

/**
 * The wallet, its cards and their holders are selected with an id, whereas a transaction challenge
 * is told apart by its token.
 */
export const GetCbcWalletDocument = operation<GetCbcWalletQuery, GetCbcWalletQueryVariables>("query GetCbcWallet($walletId: ID!) {\n  wallet: cbcWallet(walletId: $walletId) {\n    id\n    balance {\n      available\n    }\n    monthlyCashback\n    cards {\n      id\n      status\n      isMainCardHolder\n      providerId\n      last4Digits\n      holderDetails {\n        id\n        firstName\n        lastName\n        mobile\n      }\n    }\n    transactionChallenges {\n      token\n      expiresAt\n      amount\n      merchantName\n      status\n    }\n  }\n}");
export const useGetCbcWalletQuery = queryHook(GetCbcWalletDocument);
export const useGetCbcWalletLazyQuery = lazyQueryHook(GetCbcWalletDocument);

/**
 * Sends neither a customer nor a wallet. The walletId that useEnrolment hands over serves only the
 * error report.
 */
export const CbcEnrollForInAppChallengesDocument = operation<CbcEnrollForInAppChallengesMutation, CbcEnrollForInAppChallengesMutationVariables>("mutation CbcEnrollForInAppChallenges {\n  cbcEnrollForInAppChallenges\n}");
export const useCbcEnrollForInAppChallengesMutation = mutationHook(CbcEnrollForInAppChallengesDocument);
