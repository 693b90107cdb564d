/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetCbcAccountForSpendLimitsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCbcAccountForSpendLimitsQuery = { account: { qvAccountId: string, kycStatus: string } | null };

export type CbcLimitsQueryVariables = Exact<{ [key: string]: never; }>;


export type CbcLimitsQuery = { limits: { contactless: number | null, contactlessApplePay: number | null, contactlessGooglePayLocked: number | null, conctactlessGooglePayUnlocked: number | null } | null };

export const GetCbcAccountForSpendLimitsDocument = operation<GetCbcAccountForSpendLimitsQuery, GetCbcAccountForSpendLimitsQueryVariables>("query GetCbcAccountForSpendLimits { account: cbcAccount { qvAccountId kycStatus __typename } }");
export const useGetCbcAccountForSpendLimitsQuery = queryHook(GetCbcAccountForSpendLimitsDocument);

export const CbcLimitsDocument = operation<CbcLimitsQuery, CbcLimitsQueryVariables>("query CbcLimits { limits: cbcLimits { contactless contactlessApplePay contactlessGooglePayLocked conctactlessGooglePayUnlocked __typename } }");
export const useCbcLimitsQuery = queryHook(CbcLimitsDocument);