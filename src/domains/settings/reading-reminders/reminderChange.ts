/*
 * Saves the reminder preferences and defines what follows a success, a failure or a lost response.
 * Sending goes through the mutation, while checking and the refresh afterwards both read the
 * preferences again from the server.
 */
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellFailure } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import {
  isSamePreference,
  resolveMeterReadingPreferences,
  type ReminderPreferences,
} from './reminderPreferences';
import {
  MeterReadingPreferencesDocument,
  UpdateMeterReadingReminderPreferencesDocument,
} from './reminders.generated';

export const ALERT_MESSAGE_SUCCESS = 'Email preferences updated';
export const ALERT_MESSAGE_FAILURE = 'Email preferences update failed';

/** Asks the server for the preferences. All screens that show them are updated. */
async function fetchPreferences() {
  const { data } = await client.query({
    query: MeterReadingPreferencesDocument,
    fetchPolicy: 'network-only',
  });
  return resolveMeterReadingPreferences(data?.digitalSupport?.meterReadingReminderPreferences);
}

/** Changes how often a customer is reminded to read the meter. Its subject is always "customer". */
export const reminderChange = defineAction({
  async send(preferences: ReminderPreferences) {
    const { data } = await client.mutate({
      mutation: UpdateMeterReadingReminderPreferencesDocument,
      variables: { preferences },
    });
    // Must run before the return, as the mutation answers with a mere boolean. The returned
    // preferences are the customer's input, not something the server sent.
    confirmed(data?.updateMeterReadingReminderPreferences);
    return preferences;
  },
  // Compares resolved values, so a server answer of `null` for the period counts as 0 and equals a
  // sent period of 0. A difference gives `undefined`.
  check: async (preferences) =>
    isSamePreference(await fetchPreferences(), preferences) ? preferences : undefined,
  isSwitch: true,
  onDone() {
    // The change is already saved here, so a failed refresh is swallowed and doesn't spoil the
    // success message.
    void fetchPreferences().catch(() => {});
    void InfoAlert(ALERT_MESSAGE_SUCCESS);
  },
  onUntold: tellFailure('your email preferences were changed', ALERT_MESSAGE_FAILURE),
});
