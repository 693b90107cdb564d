const names = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

const calendar = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/London',
  day: 'numeric',
  month: 'numeric',
  year: 'numeric',
});

/** The calendar day in the UK, on whatever clock the phone runs. January is month 1. */
export function ukDay(seconds = Date.now() / 1000) {
  const [day, month, year] = calendar
    .format(seconds * 1000)
    .split('/')
    .map(Number);
  return { day: day!, month: month!, year: year! };
}

/** Counts the calendar months, so that months of different years can be compared and moved. */
export function monthCount(seconds?: number) {
  const { month, year } = ukDay(seconds);
  return year * 12 + month - 1;
}

export const getMonthString = (seconds?: number) => names[ukDay(seconds).month - 1]!;

export const getNextMonthString = (seconds?: number) => names[ukDay(seconds).month % 12]!;
