/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type MeterReadingPreferencesQueryVariables = Exact<{ [key: string]: never; }>;


export type MeterReadingPreferencesQuery = { digitalSupport: { meterReadingReminderPreferences: { period: number | null, disableReminder: boolean | null } | null } | null };

export type UpdateMeterReadingReminderPreferencesMutationVariables = Exact<{
  preferences: Types.MeterReadingReminderPreferencesInput;
}>;


export type UpdateMeterReadingReminderPreferencesMutation = { updateMeterReadingReminderPreferences: boolean };

export const MeterReadingPreferencesDocument = operation<MeterReadingPreferencesQuery, MeterReadingPreferencesQueryVariables>("query MeterReadingPreferences { digitalSupport { meterReadingReminderPreferences { period disableReminder __typename } __typename } }");
export const useMeterReadingPreferencesQuery = queryHook(MeterReadingPreferencesDocument);

export const UpdateMeterReadingReminderPreferencesDocument = operation<UpdateMeterReadingReminderPreferencesMutation, UpdateMeterReadingReminderPreferencesMutationVariables>("mutation UpdateMeterReadingReminderPreferences ( $preferences: MeterReadingReminderPreferencesInput! ) { updateMeterReadingReminderPreferences ( preferences: $preferences ) }");