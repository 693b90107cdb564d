/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * No variables can be passed, since a value of type `never` doesn't exist.
 */
export type GetCbcPaymentsMethodsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null is possible at two levels. `usePaymentMethods` turns either case into an empty list.
 */
export type GetCbcPaymentsMethodsQuery = { paymentMethods: { cards: Array<{ id: string, fingerprint: string, last4Digits: string, scheme: string, expiryDate: string }> | null } | null };


/**
 * `gql` parses the text when the module loads. The cast adds the types without checking them, so a
 * field added to the text must be added to the result type as well.
 */
export const GetCbcPaymentsMethodsDocument = gql`
    query GetCBCPaymentsMethods {
  paymentMethods: cbcPaymentsMethods {
    cards {
      id
      fingerprint
      last4Digits
      scheme
      expiryDate
    }
  }
}
    ` as unknown as DocumentNode<GetCbcPaymentsMethodsQuery, GetCbcPaymentsMethodsQueryVariables>;
/**
 * `usePaymentMethods` calls this hook and sorts the cards it returns.
 */
export const useGetCbcPaymentsMethodsQuery = queryHook(GetCbcPaymentsMethodsDocument);
