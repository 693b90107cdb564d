/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables: with `never` as the value type, an object with any key is
 * rejected.
 */
export type GetCbcAccountForWalletDetailsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `account` can be null as a whole, and the enrolment flag can be null besides true and false.
 * Null preferences count as never set in usePushNotificationsRequestVisibility, because
 * `?.changedAt` is then undefined.
 */
export type GetCbcAccountForWalletDetailsQuery = { account: { qvAccountId: string, isEnrolledForInAppChallenges: boolean | null, pushNotificationsPreferences: { enabled: boolean, changedAt: string } | null } | null };

export type GetCbcWalletQueryVariables = Exact<{
  walletId: string;
}>;


/**
 * `cards` and `transactionChallenges` can be null as well as empty, so check them before
 * iterating. A challenge's `amount` is a string, while `balance.available` is a number, so the two
 * can't be compared without a conversion.
 */
export type GetCbcWalletQuery = { wallet: { id: string, monthlyCashback: number | null, balance: { available: number }, cards: Array<{ id: string, status: Types.CbcCardStatus, isMainCardHolder: boolean, providerId: string | null, last4Digits: string, holderDetails: { id: string | null, firstName: string, lastName: string, mobile: string | null } }> | null, transactionChallenges: Array<{ token: string, expiresAt: string, amount: string, merchantName: string, status: string }> | null } | null };

export type CbcEnrollForInAppChallengesMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * The boolean is never null, so false is a regular answer that a caller has to check for.
 */
export type CbcEnrollForInAppChallengesMutation = { cbcEnrollForInAppChallenges: boolean };


/**
 * The alias `account` decides the key in the result. The cast at the end isn't checked against the
 * query text: if a field is removed here but stays in the result type, the code still compiles and
 * reads undefined.
 */
export const GetCbcAccountForWalletDetailsDocument = gql`
    query GetCbcAccountForWalletDetails {
  account: cbcAccount {
    qvAccountId
    isEnrolledForInAppChallenges
    pushNotificationsPreferences {
      enabled
      changedAt
    }
  }
}
    ` as unknown as DocumentNode<GetCbcAccountForWalletDetailsQuery, GetCbcAccountForWalletDetailsQueryVariables>;
/**
 * `ID!` makes the wallet's id mandatory, so a request without it is rejected. By default, Apollo's
 * cache uses the selected `id` fields to recognise the same object in different responses.
 */
export const GetCbcWalletDocument = gql`
    query GetCbcWallet($walletId: ID!) {
  wallet: cbcWallet(walletId: $walletId) {
    id
    balance {
      available
    }
    monthlyCashback
    cards {
      id
      status
      isMainCardHolder
      providerId
      last4Digits
      holderDetails {
        id
        firstName
        lastName
        mobile
      }
    }
    transactionChallenges {
      token
      expiresAt
      amount
      merchantName
      status
    }
  }
}
    ` as unknown as DocumentNode<GetCbcWalletQuery, GetCbcWalletQueryVariables>;
/**
 * The field returns a bare boolean, so it has no selection of its own.
 */
export const CbcEnrollForInAppChallengesDocument = gql`
    mutation CbcEnrollForInAppChallenges {
  cbcEnrollForInAppChallenges
}
    ` as unknown as DocumentNode<CbcEnrollForInAppChallengesMutation, CbcEnrollForInAppChallengesMutationVariables>;
/**
 * Shared by useWalletDetails and usePushNotificationsRequestVisibility, so a change to the query's
 * fields affects both.
 */
export const useGetCbcAccountForWalletDetailsQuery = queryHook(GetCbcAccountForWalletDetailsDocument);
export const useGetCbcWalletQuery = queryHook(GetCbcWalletDocument);
