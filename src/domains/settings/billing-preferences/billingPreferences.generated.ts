/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
export type GetBillingPreferencesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Each level can be null, even email itself. The screen's hook treats a missing value as paper,
 * while fetchBillingType returns undefined for it, so an unknown preference never confirms a
 * change.
 */
export type GetBillingPreferencesQuery = { customerBilling: { billingPreferences: { email: boolean | null } | null } | null };

export type BillingCommunicationPreferenceMutationVariables = Exact<{
  billingCommunicationPreference: Types.BillingCommunicationPreference;
}>;


/**
 * The answer is a bare boolean without the new preference, so it can't update what the query has
 * stored. billingPreferenceChange fetches the preference again for that.
 */
export type BillingCommunicationPreferenceMutation = { setBillingCommunicationPreference: boolean };


/**
 * One flag stands for both kinds: true is paperless, false is paper. The mutation takes an enum
 * value instead, so callers translate between the two.
 */
export const GetBillingPreferencesDocument = gql`
    query GetBillingPreferences {
  customerBilling {
    billingPreferences {
      email
    }
  }
}
    ` as unknown as DocumentNode<GetBillingPreferencesQuery, GetBillingPreferencesQueryVariables>;
export const BillingCommunicationPreferenceDocument = gql`
    mutation BillingCommunicationPreference($billingCommunicationPreference: BillingCommunicationPreference!) {
  setBillingCommunicationPreference(preference: $billingCommunicationPreference)
}
    ` as unknown as DocumentNode<BillingCommunicationPreferenceMutation, BillingCommunicationPreferenceMutationVariables>;
export const useGetBillingPreferencesQuery = queryHook(GetBillingPreferencesDocument);
