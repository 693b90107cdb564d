import { now } from '@/core/platform/clock';

const names = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

const calendar = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/London',
  day: 'numeric',
  month: 'numeric',
  year: 'numeric',
});

/** The calendar day in the UK, on whatever clock the phone runs. January is month 1. */
export function ukDay(seconds = now() / 1000) {
  const [day, month, year] = calendar
    .format(seconds * 1000)
    .split('/')
    .map(Number);
  return { day: day!, month: month!, year: year! };
}

/** The number of the calendar month, to compare and move months across years. */
export function monthCount(seconds?: number) {
  const { month, year } = ukDay(seconds);
  return year * 12 + month - 1;
}

export const getMonthString = (seconds?: number) => names[ukDay(seconds).month - 1]!;

export const getNextMonthString = (seconds?: number) => names[ukDay(seconds).month % 12]!;

/** The API's dates as Unix seconds. A day without a time is that day in the UK. */
export const secondsOfDate = (date: string) =>
  Date.parse(/^\d{4}-\d{2}-\d{2}$/.test(date) ? `${date}T12:00:00Z` : date) / 1000;

/** The number of the calendar day, to compare days. */
export function dayCount(seconds?: number) {
  const { day, month, year } = ukDay(seconds);
  return Date.UTC(year, month - 1, day) / 86_400_000;
}
