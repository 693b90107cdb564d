const MONDAY = 1;
const DAY = 86_400_000;

const day = (year: number, month: number, date: number) => new Date(Date.UTC(year, month - 1, date));
const later = (date: Date, days: number) => new Date(date.getTime() + days * DAY);

/** The first Monday on or after a date. */
const mondayFrom = (date: Date) => later(date, (7 + MONDAY - date.getUTCDay()) % 7);

/** Western Easter, by the Gregorian calendar's rule. */
function easterSunday(year: number) {
  const century = Math.floor(year / 100);
  const rest = year % 100;
  const leap = Math.floor((century - Math.floor((century + 8) / 25) + 1) / 3);
  const moon = (19 * (year % 19) + century - Math.floor(century / 4) - leap + 15) % 30;
  const weekday = (32 + 2 * (century % 4) + 2 * Math.floor(rest / 4) - moon - (rest % 4)) % 7;
  const late = Math.floor(((year % 19) + 11 * moon + 22 * weekday) / 451);
  const days = moon + weekday - 7 * late + 114;
  return day(year, Math.floor(days / 31), (days % 31) + 1);
}

const isWeekend = (date: Date) => date.getUTCDay() === 0 || date.getUTCDay() === 6;

/** The bank holidays of England and Wales. The next working days replace those on a weekend. */
function bankHolidays(year: number) {
  const easter = easterSunday(year);
  const christmas = day(year, 12, 25);
  const newYear = day(year, 1, 1);
  const holidays = [
    isWeekend(newYear) ? mondayFrom(newYear) : newYear,
    later(easter, -2),
    later(easter, 1),
    mondayFrom(day(year, 5, 1)),
    mondayFrom(day(year, 5, 25)),
    mondayFrom(day(year, 8, 25)),
  ];
  // Closed on these two days even if they are on a weekend and have been replaced.
  const days = [christmas, later(christmas, 1)];
  const instead = [2, 3].map((after) => later(christmas, after)).filter((date) => !isWeekend(date));
  return [...holidays, ...days, ...instead.slice(0, days.filter(isWeekend).length)];
}

/** Whether a date in the phone's time zone is a bank holiday. */
export function isBankHoliday(date: Date) {
  const key = Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  return bankHolidays(date.getFullYear()).some((holiday) => holiday.getTime() === key);
}
