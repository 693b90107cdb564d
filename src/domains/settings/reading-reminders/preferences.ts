import { MeterReadingReminderType } from '@/core/session/state/preferences';
import type { MeterReadingPreferencesQuery } from './reminders.generated';

export const METER_READING_REMINDER_TYPE = MeterReadingReminderType;

type Stored = NonNullable<MeterReadingPreferencesQuery['digitalSupport']>['meterReadingReminderPreferences'];

/** Months between two e-mails, or 0 while none has been chosen. */
export type ReminderPreferences = { period: number; disableReminder: boolean };

const DEFAULT: ReminderPreferences = { disableReminder: true, period: 0 };

export const reminderLabels: Partial<Record<number, string>> = {
  [METER_READING_REMINDER_TYPE.EVERY_MONTH]: 'Every month',
  [METER_READING_REMINDER_TYPE.EVERY_THREE_MONTHS]: 'Every three months',
};

/** What a customer has chosen, or that there are no reminders yet. */
export const resolveMeterReadingPreferences = (stored: Stored | undefined): ReminderPreferences =>
  stored?.period === undefined
    ? DEFAULT
    : { period: stored.period ?? 0, disableReminder: Boolean(stored.disableReminder) };
