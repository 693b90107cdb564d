/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
/**
 * `issuerTokenId` is required, in line with `ID!` in the query's text.
 */
export type CbcCardByIssuerTokenIdForDigitalProviderQueryVariables = Exact<{
  issuerTokenId: string;
}>;


/**
 * `card` is null if the API finds none for the token, and `providerId` can be null even when there
 * is a card, so callers have to check both.
 */
export type CbcCardByIssuerTokenIdForDigitalProviderQuery = { card: { id: string, providerId: string | null, last4Digits: string, holderDetails: { firstName: string, lastName: string } } | null };

/**
 * The field is called `card` in the result because the query gives `cbcCardByIssuerTokenId` that
 * alias. The query also asks for `__typename`, which the result type doesn't list.
 */
export const CbcCardByIssuerTokenIdForDigitalProviderDocument = operation<CbcCardByIssuerTokenIdForDigitalProviderQuery, CbcCardByIssuerTokenIdForDigitalProviderQueryVariables>("query CbcCardByIssuerTokenIdForDigitalProvider ( $issuerTokenId: ID! ) { card: cbcCardByIssuerTokenId ( issuerTokenId: $issuerTokenId ) { id providerId last4Digits holderDetails { firstName lastName __typename } __typename } }");
export const useCbcCardByIssuerTokenIdForDigitalProviderQuery = queryHook(CbcCardByIssuerTokenIdForDigitalProviderDocument);
