import { ukTime } from '@/components/formatters/ukTime';

/** How far the page looks back, in days. */
export const TotalsDateRange = { ALL_TIME: 0, SEVEN_DAYS: 7, THIRTY_DAYS: 30 } as const;
export type TotalsDateRange = (typeof TotalsDateRange)[keyof typeof TotalsDateRange];

/** The same in months. */
export const TopWinnersDateRange = { ALL_TIME: 0, THREE_MONTHS: 3, SIX_MONTHS: 6 } as const;
export type TopWinnersDateRange = (typeof TopWinnersDateRange)[keyof typeof TopWinnersDateRange];

const startOfDayBefore = (now: number, count: number, unit: 'day' | 'month') =>
  count === 0 ? undefined : ukTime(now, (clock) => clock.startOf('day').subtract(count, unit)).toISOString();

/** Nothing for all time. */
export const getTotalsFromDate = (range: TotalsDateRange, now = Date.now()) =>
  startOfDayBefore(now, range, 'day');

export const getTopWinnersFromDate = (range: TopWinnersDateRange, now = Date.now()) =>
  startOfDayBefore(now, range, 'month');

/** How long after a draw its winners may take to arrive. */
const WINDOW = 300_000;

/** The same time on the next day, also where the clocks change between the two. */
export const nextDraw = (drawDate: string) =>
  ukTime(Date.parse(drawDate), (clock) => clock.add(1, 'day')).valueOf();

/** Whether the next draw has just taken place, so that its winners are to be expected. */
export const shouldPoll = (drawDate: string, window = WINDOW, now = Date.now()) =>
  now > nextDraw(drawDate) && now < nextDraw(drawDate) + window;
