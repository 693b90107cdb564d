/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type ReferralCodeQueryVariables = Exact<{ [key: string]: never; }>;


export type ReferralCodeQuery = { referral: { code: string, link: string, promo: { pageTitle: string | null, pageText: string | null } | null } };

export const ReferralCodeDocument = operation<ReferralCodeQuery, ReferralCodeQueryVariables>("query ReferralCode {\n  referral {\n    code\n    link\n    promo {\n      pageTitle\n      pageText\n    }\n  }\n}");
export const useReferralCodeQuery = queryHook(ReferralCodeDocument);
export const useReferralCodeLazyQuery = lazyQueryHook(ReferralCodeDocument);