import { ukTime } from '@/components/formatters/ukTime';

/** Subtracts months from a moment, in UK time. If the month is shorter, the result is its last day. */
export const monthsBefore = (moment: number, months: number) =>
  ukTime(moment, (clock) => clock.subtract(months, 'month'));
