import { z } from 'zod';
import { dayCount, removeNotNumbers } from '@/components/formatters';

const DAY = 86_400_000;

/** Writes the dashes of DD-MM-YYYY between the digits. */
export const maskDate = (digits: string) =>
  [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('-');

/** A day of the calendar, as its midnight UTC. The 31st of June is none. */
export function convertPlainTextToDate(text: string): Date | undefined {
  const digits = removeNotNumbers(text);
  if (digits.length !== 8) return undefined;
  const [day, month, year] = [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].map(Number);
  const date = new Date(Date.UTC(year!, month! - 1, day));
  return date.getUTCDate() === day && date.getUTCMonth() === month! - 1 ? date : undefined;
}

/** Calendar days from today. */
export const daysUntil = (date: Date) => date.getTime() / DAY - dayCount();

/** From tomorrow to the same day next year. */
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
