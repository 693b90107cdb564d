/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query takes no variables; the server knows whose preferences are meant from the request
 * itself.
 */
export type MeterReadingPreferencesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Each level can be `null`, and so can both fields. `resolveMeterReadingPreferences` turns these
 * cases into plain values, so screens shouldn't read this type directly.
 */
export type MeterReadingPreferencesQuery = { digitalSupport: { meterReadingReminderPreferences: { period: number | null, disableReminder: boolean | null } | null } | null };

export type UpdateMeterReadingReminderPreferencesMutationVariables = Exact<{
  preferences: Types.MeterReadingReminderPreferencesInput;
}>;


/**
 * The answer is a bare boolean without the new preferences, which is why `reminderChange` queries
 * them again after saving.
 */
export type UpdateMeterReadingReminderPreferencesMutation = { updateMeterReadingReminderPreferences: boolean };


/**
 * The cast through `unknown` means the compiler doesn't compare the query text with its types. A
 * field added to one has to be added to the other.
 */
export const MeterReadingPreferencesDocument = gql`
    query MeterReadingPreferences {
  digitalSupport {
    meterReadingReminderPreferences {
      period
      disableReminder
    }
  }
}
    ` as unknown as DocumentNode<MeterReadingPreferencesQuery, MeterReadingPreferencesQueryVariables>;
/**
 * Both fields travel in one required input, so a change to one of them also has to send the other.
 */
export const UpdateMeterReadingReminderPreferencesDocument = gql`
    mutation UpdateMeterReadingReminderPreferences($preferences: MeterReadingReminderPreferencesInput!) {
  updateMeterReadingReminderPreferences(preferences: $preferences)
}
    ` as unknown as DocumentNode<UpdateMeterReadingReminderPreferencesMutation, UpdateMeterReadingReminderPreferencesMutationVariables>;
export const useMeterReadingPreferencesQuery = queryHook(MeterReadingPreferencesDocument);
