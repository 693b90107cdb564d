import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { resolveMeterReadingPreferences } from './preferences';
import { reminderChange } from './reminderChange';
import { useMeterReadingPreferencesQuery } from './reminders.generated';

export function useMeterReadingReminders() {
  const result = useMeterReadingPreferencesQuery();
  const { goBack } = useNavigation();
  const { run, state } = useAction(reminderChange, 'customer', {
    onDone: (_result, _preferences, isEarlier) => isEarlier || goBack(),
  });
  const stored = resolveMeterReadingPreferences(result.data?.digitalSupport?.meterReadingReminderPreferences);
  return { result, chosen: state.status === 'running' ? state.input : stored, choose: run };
}
