/*
 * Shows a settings row with the current reminder choice, which opens the screen where it can be
 * changed. The feature flag is read in the outer component and the query runs in the inner one, so
 * with the flag off nothing is requested.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { BubbleKit } from '@/components/bubble-kit';
import { useErrorResponse, useNavigateOnPress } from '@/components/hooks';
import { SettingsRoutes } from '../routeNames';
import { reminderLabels } from './reminderPreferences';
import { useReminderPreferences } from './useMeterReadingReminders';

/** The customer's choices about e-mails from the supplier. */
export function EmailPreferences() {
  const isOffered = useBooleanFlagValue(FeatureId.METER_READING_REMINDER_PREFERENCES, true);
  if (!isOffered) return null;
  return (
    <BubbleKit.Container.Grouped title="Email preferences">
      <MeterReadingReminders />
    </BubbleKit.Container.Grouped>
  );
}

function MeterReadingReminders() {
  const { result, preferences } = useReminderPreferences();
  const { period, disableReminder } = preferences;
  const hasFailed = useErrorResponse({ data: result });
  // The known choice stays visible during a refresh.
  const isLoading = result.loading && !result.data;
  // The switch wins over the period: with `disableReminder` set, a kept period isn't shown. A
  // period without a label gives a single space as the subtitle.
  const choice = disableReminder ? 'Disabled' : (reminderLabels[period] ?? ' ');
  // Loading and failure are tested before the choice, because missing data resolves to the
  // disabled default and would otherwise read "Disabled".
  return (
    <BubbleKit.Row.Navigate
      title="Meter reading reminders"
      subtitle={isLoading ? 'Loading...' : hasFailed ? "We couldn't load this." : choice}
      isLoading={isLoading}
      onPress={useNavigateOnPress(SettingsRoutes.MeterReadingReminders)}
    />
  );
}
