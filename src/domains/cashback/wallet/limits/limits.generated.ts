/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * Like the contactless query below, this one accepts no variables.
 */
export type GetCbcAccountForSpendLimitsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `kycStatus` is typed as a plain string, so the compiler doesn't notice a status that has no
 * entry in the table of spendLimits.ts.
 */
export type GetCbcAccountForSpendLimitsQuery = { account: { qvAccountId: string, kycStatus: string } | null };

export type CbcLimitsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null can occur for the whole object and for each limit. The spelling
 * `conctactlessGooglePayUnlocked` is the key in the response, and ContactlessLimits reads it by
 * exactly this name.
 */
export type CbcLimitsQuery = { limits: { contactless: number | null, contactlessApplePay: number | null, contactlessGooglePayLocked: number | null, conctactlessGooglePayUnlocked: number | null } | null };


/**
 * The alias `account` gives the result its key, whatever the server calls the field.
 */
export const GetCbcAccountForSpendLimitsDocument = gql`
    query GetCbcAccountForSpendLimits {
  account: cbcAccount {
    qvAccountId
    kycStatus
  }
}
    ` as unknown as DocumentNode<GetCbcAccountForSpendLimitsQuery, GetCbcAccountForSpendLimitsQueryVariables>;
/**
 * These field names must stay the same as in the result type, because the cast doesn't compare
 * them.
 */
export const CbcLimitsDocument = gql`
    query CbcLimits {
  limits: cbcLimits {
    contactless
    contactlessApplePay
    contactlessGooglePayLocked
    conctactlessGooglePayUnlocked
  }
}
    ` as unknown as DocumentNode<CbcLimitsQuery, CbcLimitsQueryVariables>;
/**
 * Its result is refreshed on focus by Balance, unlike that of the hook below.
 */
export const useGetCbcAccountForSpendLimitsQuery = queryHook(GetCbcAccountForSpendLimitsDocument);
export const useCbcLimitsQuery = queryHook(CbcLimitsDocument);
