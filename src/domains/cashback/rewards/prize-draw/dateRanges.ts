import { now } from '@/core/platform/clock';
import { ukTime } from '@/components/formatters/ukTime';

/** The periods for the total of all wins, in days. */
export const TotalsDateRange = { ALL_TIME: 0, SEVEN_DAYS: 7, THIRTY_DAYS: 30 } as const;
export type TotalsDateRange = (typeof TotalsDateRange)[keyof typeof TotalsDateRange];

/** The periods for the biggest winners, in months. */
export const TopWinnersDateRange = { ALL_TIME: 0, THREE_MONTHS: 3, SIX_MONTHS: 6 } as const;
export type TopWinnersDateRange = (typeof TopWinnersDateRange)[keyof typeof TopWinnersDateRange];

const startOfDayBefore = (moment: number, count: number, unit: 'day' | 'month') =>
  count === 0
    ? undefined
    : ukTime(moment, (clock) => clock.startOf('day').subtract(count, unit)).toISOString();

/** The start of the period. Undefined for all time. */
export const getTotalsFromDate = (range: TotalsDateRange, moment = now()) =>
  startOfDayBefore(moment, range, 'day');

export const getTopWinnersFromDate = (range: TopWinnersDateRange, moment = now()) =>
  startOfDayBefore(moment, range, 'month');

/** Milliseconds in which the winners are expected after a draw. */
const WINDOW = 300_000;

/** The next draw takes place at the same UK time on the next day, also when the clocks change. */
export const nextDraw = (drawDate: string) =>
  ukTime(Date.parse(drawDate), (clock) => clock.add(1, 'day')).valueOf();

/** Whether the winners of the next draw are expected: it is ahead, or has just taken place. */
export const shouldPoll = (drawDate: string, moment = now()) => moment < nextDraw(drawDate) + WINDOW;
