import { WEEK } from '../../shared/constants';

/** 1st, 2nd, 3rd … for the days of a month. 0 stands for an unknown day. */
export function getDayNumberWithOrdinal(dayNumber: number) {
  if (dayNumber === 0) return '';
  const isTeen = dayNumber > 10 && dayNumber < 20;
  return `${dayNumber}${(!isTeen && ['th', 'st', 'nd', 'rd'][dayNumber % 10]) || 'th'}`;
}

/** The name of a weekday. Monday is 1. */
export const getDayOfWeek = (dayNumber: number) => WEEK[dayNumber - 1] ?? '';
