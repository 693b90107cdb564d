/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The index signature of never makes any named variable a type error, as this query takes none.
 */
export type GetBillsPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null can occur at two levels, bills and paymentMethods, so a reader has to handle both, and an
 * empty array is a separate case. A card inside the array is never null by this type.
 */
export type GetBillsPaymentMethodsQuery = { bills: { paymentMethods: Array<{ id: string, scheme: Types.PaymentCardScheme, lastFourDigits: string, expiry: { month: number, year: number } }> | null } | null };


/**
 * The cast through unknown stops the compiler from comparing the selection with the types above,
 * so a field changed here must change there too.
 */
export const GetBillsPaymentMethodsDocument = gql`
    query GetBillsPaymentMethods {
  bills {
    paymentMethods {
      id
      scheme
      lastFourDigits
      expiry {
        month
        year
      }
    }
  }
}
    ` as unknown as DocumentNode<GetBillsPaymentMethodsQuery, GetBillsPaymentMethodsQueryVariables>;
export const useGetBillsPaymentMethodsQuery = queryHook(GetBillsPaymentMethodsDocument);
