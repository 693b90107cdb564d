import { ukTime } from '@/components/formatters/ukTime';

/** So many months before a moment; in a shorter month its last day. */
export const monthsBefore = (moment: number, months: number) =>
  ukTime(moment, (clock) => clock.subtract(months, 'month'));
