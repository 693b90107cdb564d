/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
/**
 * The query takes no variables: with `never` as the value, a key with a value is a type error.
 */
export type GetSupportPhoneNumbersQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Each level can be null by itself, so readers need optional chaining down to the number.
 */
export type GetSupportPhoneNumbersQuery = { support: { phoneNumbers: { memberServices: string | null } | null } | null };

/**
 * `__typename` is requested here but is absent from the type above, so typed code can't read it.
 */
export const GetSupportPhoneNumbersDocument = operation<GetSupportPhoneNumbersQuery, GetSupportPhoneNumbersQueryVariables>("query GetSupportPhoneNumbers { support { phoneNumbers { memberServices __typename } __typename } }");
export const useGetSupportPhoneNumbersQuery = queryHook(GetSupportPhoneNumbersDocument);
