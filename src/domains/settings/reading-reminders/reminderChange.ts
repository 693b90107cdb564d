import { defineAction } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { InfoAlert } from '@/components/dialogs';
import { tellFailure } from '../tellFailure';
import { resolveMeterReadingPreferences, type ReminderPreferences } from './preferences';
import {
  MeterReadingPreferencesDocument,
  UpdateMeterReadingReminderPreferencesDocument,
} from './reminders.generated';

export const ALERT_MESSAGE_SUCCESS = 'Email preferences updated';
export const ALERT_MESSAGE_FAILURE = 'Email preferences update failed';

const query = MeterReadingPreferencesDocument;

/** Changes how often a customer is reminded to read the meter. Its subject is always "customer". */
export const reminderChange = defineAction({
  async send(preferences: ReminderPreferences) {
    await client.mutate({
      mutation: UpdateMeterReadingReminderPreferencesDocument,
      variables: { preferences },
    });
    return {};
  },
  async check({ period, disableReminder }) {
    const { data } = await client.query({ query, fetchPolicy: 'network-only' });
    const stored = resolveMeterReadingPreferences(data?.digitalSupport?.meterReadingReminderPreferences);
    return stored.period === period && stored.disableReminder === disableReminder ? {} : undefined;
  },
  isSwitch: true,
  onDone(_, preferences) {
    const meterReadingReminderPreferences = {
      __typename: 'MeterReadingReminderPreferences',
      ...preferences,
    };
    client.cache.updateQuery(
      { query },
      (known) =>
        known?.digitalSupport && {
          digitalSupport: { ...known.digitalSupport, meterReadingReminderPreferences },
        },
    );
    void InfoAlert(ALERT_MESSAGE_SUCCESS);
  },
  onFailed: tellFailure(ALERT_MESSAGE_FAILURE, 'your email preferences were changed'),
});
