/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type ReferralCodeQueryVariables = Exact<{ [key: string]: never; }>;


export type ReferralCodeQuery = { referral: { code: string, link: string, promo: { pageTitle: string | null, pageText: string | null } | null } };

export const ReferralCodeDocument = operation<ReferralCodeQuery, ReferralCodeQueryVariables>("query ReferralCode { referral { code link promo { pageTitle pageText __typename } __typename } }");
export const useReferralCodeQuery = queryHook(ReferralCodeDocument);