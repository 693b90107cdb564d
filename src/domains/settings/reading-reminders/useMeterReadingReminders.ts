import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import { getGqlError } from '../getGqlError';
import { resolveMeterReadingPreferences, type ReminderPreferences } from './preferences';
import {
  MeterReadingPreferencesDocument,
  useMeterReadingPreferencesQuery,
  useUpdateMeterReadingReminderPreferencesMutation,
} from './reminders.generated';

export const ALERT_MESSAGE_SUCCESS = 'Email preferences updated';
export const ALERT_MESSAGE_FAILURE = 'Email preferences update failed';

export function useMeterReadingReminders() {
  const result = useMeterReadingPreferencesQuery();
  const [update] = useUpdateMeterReadingReminderPreferencesMutation();
  const { goBack } = useNavigation();
  const isOpen = useIsOpen();
  /** A new choice whose request is still running. */
  const [sent, setSent] = useState<ReminderPreferences>();

  const [choose] = usePromiseState(async (preferences: ReminderPreferences) => {
    setSent(preferences);
    try {
      await update({
        variables: { preferences },
        refetchQueries: [{ query: MeterReadingPreferencesDocument }],
      });
    } catch (error) {
      setSent(undefined);
      if (isOpen.current) void InfoAlert(ALERT_MESSAGE_FAILURE, getGqlError(error));
      return;
    }
    if (!isOpen.current) return;
    void InfoAlert(ALERT_MESSAGE_SUCCESS);
    goBack();
  });

  const stored = resolveMeterReadingPreferences(
    result.data?.digitalSupport?.meterReadingReminderPreferences ?? undefined,
  );
  return { result, chosen: sent ?? stored, choose };
}
