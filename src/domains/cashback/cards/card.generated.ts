/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type CbcCardQueryVariables = Exact<{
  cardId: string;
}>;


/**
 * `card` itself can be null, and within it so can the expiry date and the holder's id, email,
 * mobile and marketing choice. The cast on the document takes this shape on trust, so a field
 * changed in the query has to be changed here as well.
 */
export type CbcCardQuery = { card: { id: string, type: Types.CbcCardType, status: Types.CbcCardStatus, last4Digits: string, expiryDate: string | null, isMainCardHolder: boolean, holderDetails: { id: string | null, firstName: string, lastName: string, email: string | null, mobile: string | null, optedInToMarketing: boolean | null } } | null };


/**
 * The alias makes the result arrive as `data.card` instead of `data.cbcCard`, which is the name
 * the type above relies on.
 */
export const CbcCardDocument = gql`
    query CbcCard($cardId: ID!) {
  card: cbcCard(cardId: $cardId) {
    id
    type
    status
    last4Digits
    expiryDate
    isMainCardHolder
    holderDetails {
      id
      firstName
      lastName
      email
      mobile
      optedInToMarketing
    }
  }
}
    ` as unknown as DocumentNode<CbcCardQuery, CbcCardQueryVariables>;
export const useCbcCardQuery = queryHook(CbcCardDocument);
