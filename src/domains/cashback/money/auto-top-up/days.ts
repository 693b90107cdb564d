import { WEEK } from '../../shared/constants';

/** 1st, 2nd, 3rd, 4th … as far as months have days. */
export function getDayNumberWithOrdinal(dayNumber: number) {
  const isTeen = dayNumber > 10 && dayNumber < 20;
  return `${dayNumber}${(!isTeen && ['th', 'st', 'nd', 'rd'][dayNumber % 10]) || 'th'}`;
}

/** Monday is 1. */
export const getDayOfWeek = (dayNumber: number) => WEEK[dayNumber - 1] ?? '';
