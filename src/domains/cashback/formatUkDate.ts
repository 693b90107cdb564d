import { secondsOfDate } from '@/components/formatters';
import { ukTime } from '@/components/formatters/ukTime';

/** One of the API's dates as a clock in the UK has it, on whatever clock the phone runs. */
export const formatUkDate = (date: string, pattern: string) =>
  ukTime(secondsOfDate(date) * 1000).format(pattern);
