/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
/**
 * The query takes no variables: with `never` as the value type, no key can be given a value.
 */
export type GetCbcPaymentsMethodsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both `paymentMethods` and `cards` can be null, so a reader needs a fallback for each level.
 */
export type GetCbcPaymentsMethodsQuery = { paymentMethods: { cards: Array<{ id: string, fingerprint: string, last4Digits: string, scheme: string, expiryDate: string }> | null } | null };

/**
 * `paymentMethods` is an alias of the field `cbcPaymentsMethods`. The text asks for `__typename`
 * at both levels, although the result type doesn't list it.
 */
export const GetCbcPaymentsMethodsDocument = operation<GetCbcPaymentsMethodsQuery, GetCbcPaymentsMethodsQueryVariables>("query GetCBCPaymentsMethods { paymentMethods: cbcPaymentsMethods { cards { id fingerprint last4Digits scheme expiryDate __typename } __typename } }");
export const useGetCbcPaymentsMethodsQuery = queryHook(GetCbcPaymentsMethodsDocument);
