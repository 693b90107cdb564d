import { customerData } from '../core/world';

type PushSettings = {
  /** The push tokens of the customer's phones. */
  tokens: Set<string>;
  preferences?: { enabled: boolean; changedAt: string };
};

export const pushSettings = customerData((): PushSettings => ({ tokens: new Set() }));

type Preferences = {
  /** Unset until the customer has chosen. */
  readingReminders?: { period: number; disableReminder: boolean };
  hasPaperlessBills: boolean;
};

export const preferences = customerData(({ id }): Preferences => ({ hasPaperlessBills: id !== 'acc-1009' }));
