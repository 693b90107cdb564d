import { defineAction } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { InfoAlert } from '@/components/dialogs';
import { tellFailure } from '../tellFailure';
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
    await client.mutate({
      mutation: UpdateMeterReadingReminderPreferencesDocument,
      variables: { preferences },
    });
    return preferences;
  },
  check: async (preferences) =>
    isSamePreference(await fetchPreferences(), preferences) ? preferences : undefined,
  isSwitch: true,
  onDone() {
    void fetchPreferences().catch(() => {});
    void InfoAlert(ALERT_MESSAGE_SUCCESS);
  },
  onFailed: tellFailure(ALERT_MESSAGE_FAILURE, 'your email preferences were changed'),
});
