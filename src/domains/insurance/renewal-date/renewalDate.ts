import { z } from 'zod';
import { dayCount, removeNotNumbers } from '@/components/formatters';

const DAY = 86_400_000;

/** Adds the dashes of DD-MM-YYYY to typed digits. */
export const maskDate = (digits: string) =>
  [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('-');

/** Converts DD-MM-YYYY to midnight UTC of that day. Undefined for impossible dates, such as the 31st of June. */
export function convertPlainTextToDate(text: string): Date | undefined {
  const digits = removeNotNumbers(text);
  if (digits.length !== 8) return undefined;
  const [day, month, year] = [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].map(Number);
  const date = new Date(Date.UTC(year!, month! - 1, day));
  return date.getUTCDate() === day && date.getUTCMonth() === month! - 1 ? date : undefined;
}

/** Calendar days from today to a date. */
export const daysUntil = (date: Date) => date.getTime() / DAY - dayCount();

/** Whether a date lies between tomorrow and the same day next year. */
function isInWindow(date: Date) {
  const lastDay = new Date(dayCount() * DAY);
  lastDay.setUTCFullYear(lastDay.getUTCFullYear() + 1);
  return daysUntil(date) > 0 && date <= lastDay;
}

export const renewalDateSchema = z.object({
  renewalDate: z
    .string()
    .min(1, 'Renewal date must be provided')
    .refine((text) => {
      const date = convertPlainTextToDate(text);
      return text === '' || (date !== undefined && isInWindow(date));
    }, 'Renewal date is not valid'),
});
