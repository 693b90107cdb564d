import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { BubbleKit } from '@/components/bubble-kit';
import { useErrorResponse, useNavigateOnPress } from '@/components/hooks';
import { SettingsRoutes } from '../routeNames';
import { reminderLabels, resolveMeterReadingPreferences } from './preferences';
import { useMeterReadingPreferencesQuery } from './reminders.generated';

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
  const result = useMeterReadingPreferencesQuery();
  const hasFailed = useErrorResponse({ data: result });
  const { period, disableReminder } = resolveMeterReadingPreferences(
    result.data?.digitalSupport?.meterReadingReminderPreferences ?? undefined,
  );
  const choice = disableReminder ? 'Disabled' : (reminderLabels[period] ?? ' ');
  return (
    <BubbleKit.Row.Navigate
      title="Meter reading reminders"
      subtitle={result.loading ? 'Loading...' : hasFailed ? "We couldn't load this." : choice}
      isLoading={result.loading}
      onPress={useNavigateOnPress(SettingsRoutes.MeterReadingReminders)}
    />
  );
}
