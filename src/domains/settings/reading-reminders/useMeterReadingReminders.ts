/*
 * Provides the reminder choice to the settings row and to the screen that changes it. Both use
 * `reminderChange` with the subject "customer", so they follow the same change.
 */
import { useNavigation } from '@/core/navigation';
import { useAction, useJustSaved } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { isSamePreference, resolveMeterReadingPreferences } from './reminderPreferences';
import { reminderChange } from './reminderChange';
import { useMeterReadingPreferencesQuery } from './reminders.generated';

/** The customer's choice, and its query. */
export function useReminderPreferences() {
  const result = useMeterReadingPreferencesQuery();
  // Customers also change it on the website.
  useRefreshOnFocus(result);
  const stored = resolveMeterReadingPreferences(result.data?.digitalSupport?.meterReadingReminderPreferences);
  // Lets a choice just saved take precedence over the query's older answer. The comparison tells
  // whether the query has caught up.
  const saved = useJustSaved(reminderChange, 'customer', (chosen) => isSamePreference(chosen, stored));
  return { result, preferences: saved ?? stored };
}

export function useMeterReadingReminders() {
  const { result, preferences } = useReminderPreferences();
  const { goBack } = useNavigation();
  const { run, state } = useAction(reminderChange, 'customer', {
    onDone: goBack,
  });
  // While saving, the pressed option is already shown as selected. If saving fails, the selection
  // falls back to the earlier preferences.
  return { result, chosen: state.status === 'running' ? state.input : preferences, choose: run };
}
