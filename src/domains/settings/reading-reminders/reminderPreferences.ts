import { MeterReadingReminderType } from '@/core/session/state/appPreferences';
import type { MeterReadingPreferencesQuery } from './reminders.generated';

export const METER_READING_REMINDER_TYPE = MeterReadingReminderType;

type Stored = NonNullable<MeterReadingPreferencesQuery['digitalSupport']>['meterReadingReminderPreferences'];

/** `period` is the number of months between two e-mails, and 0 before the first choice. */
export type ReminderPreferences = { period: number; disableReminder: boolean };

export const isSamePreference = (one: ReminderPreferences, other: ReminderPreferences) =>
  one.period === other.period && one.disableReminder === other.disableReminder;

const DEFAULT: ReminderPreferences = { disableReminder: true, period: 0 };

export const reminderLabels: Partial<Record<number, string>> = {
  [METER_READING_REMINDER_TYPE.EVERY_MONTH]: 'Every month',
  [METER_READING_REMINDER_TYPE.EVERY_THREE_MONTHS]: 'Every three months',
};

/** The customer's choice. Before the first one, there are no reminders. */
export const resolveMeterReadingPreferences = (stored?: Stored): ReminderPreferences =>
  stored?.period === undefined
    ? DEFAULT
    : { period: stored.period ?? 0, disableReminder: Boolean(stored.disableReminder) };
