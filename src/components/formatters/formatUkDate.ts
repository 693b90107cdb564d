import { secondsOfDate } from './ukDays';
import { ukTime } from './ukTime';

/** One of the API's dates as a clock in the UK has it, on whatever clock the phone runs. What is none gives ''. */
export function formatUkDate(date: string, pattern: string) {
  const seconds = secondsOfDate(date);
  return Number.isNaN(seconds) ? '' : ukTime(seconds * 1000).format(pattern);
}

/** 03/01/27 */
export const formatShortDate = (date: string) => formatUkDate(date, 'DD/MM/YY');
