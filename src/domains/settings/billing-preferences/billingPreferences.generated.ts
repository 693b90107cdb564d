/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetBillingPreferencesQueryVariables = Exact<{ [key: string]: never; }>;


export type GetBillingPreferencesQuery = { customerBilling: { billingPreferences: { email: boolean | null } | null } | null };

export type BillingCommunicationPreferenceMutationVariables = Exact<{
  billingCommunicationPreference: Types.BillingCommunicationPreference;
}>;


export type BillingCommunicationPreferenceMutation = { setBillingCommunicationPreference: boolean };

export const GetBillingPreferencesDocument = operation<GetBillingPreferencesQuery, GetBillingPreferencesQueryVariables>("query GetBillingPreferences { customerBilling { billingPreferences { email __typename } __typename } }");
export const useGetBillingPreferencesQuery = queryHook(GetBillingPreferencesDocument);

export const BillingCommunicationPreferenceDocument = operation<BillingCommunicationPreferenceMutation, BillingCommunicationPreferenceMutationVariables>("mutation BillingCommunicationPreference ( $billingCommunicationPreference: BillingCommunicationPreference! ) { setBillingCommunicationPreference ( preference: $billingCommunicationPreference ) }");