/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type ReferralCodeQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The promotion can be missing as a whole, or lack either of its texts.
 */
export type ReferralCodeQuery = { referral: { code: string, link: string, promo: { pageTitle: string | null, pageText: string | null } | null } };


/**
 * gql parses the text when the module loads, but can't derive types from it. The cast supplies
 * them unchecked, so the selection and the result type have to be changed together.
 */
export const ReferralCodeDocument = gql`
    query ReferralCode {
  referral {
    code
    link
    promo {
      pageTitle
      pageText
    }
  }
}
    ` as unknown as DocumentNode<ReferralCodeQuery, ReferralCodeQueryVariables>;
export const useReferralCodeQuery = queryHook(ReferralCodeDocument);
