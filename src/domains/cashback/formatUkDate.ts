import dayjs from 'dayjs';
import { secondsOfDate } from '@/components/formatters';

/** One of the API's dates as a clock in the UK has it, on whatever clock the phone runs. */
export const formatUkDate = (date: string, pattern: string) =>
  dayjs.unix(secondsOfDate(date)).tz('Europe/London').format(pattern);
