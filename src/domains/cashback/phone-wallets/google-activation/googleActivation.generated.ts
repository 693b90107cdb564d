/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The value comes from Google Wallet's token: `decodeTokenData` yields it as
 * `tokenUniqueReference`.
 */
export type CbcCardByIssuerTokenIdForDigitalProviderQueryVariables = Exact<{
  issuerTokenId: string;
}>;


/**
 * This shape has to change together with the selection in the query below, since the compiler
 * doesn't compare the two.
 */
export type CbcCardByIssuerTokenIdForDigitalProviderQuery = { card: { id: string, providerId: string | null, last4Digits: string, holderDetails: { firstName: string, lastName: string } } | null };


/**
 * The cast through `unknown` attaches the types of the result and the variables, which `gql` can't
 * infer from the text. `findCard` passes this document straight to the client, because it runs
 * outside a render, where a hook can't be called.
 */
export const CbcCardByIssuerTokenIdForDigitalProviderDocument = gql`
    query CbcCardByIssuerTokenIdForDigitalProvider($issuerTokenId: ID!) {
  card: cbcCardByIssuerTokenId(issuerTokenId: $issuerTokenId) {
    id
    providerId
    last4Digits
    holderDetails {
      firstName
      lastName
    }
  }
}
    ` as unknown as DocumentNode<CbcCardByIssuerTokenIdForDigitalProviderQuery, CbcCardByIssuerTokenIdForDigitalProviderQueryVariables>;
export const useCbcCardByIssuerTokenIdForDigitalProviderQuery = queryHook(CbcCardByIssuerTokenIdForDigitalProviderDocument);
