/*
 * Checks the opening hours of member services and the bank holidays behind them. The first table
 * covers the order of precedence: a date's own hours, then bank holidays, then the weekday. The
 * last one scans whole years and compares the holidays on working days with a list.
 */
import { isBankHoliday } from './bankHolidays';
import { supportServiceHours } from './ServiceOpeningHours';

/**
 * Without a `Z`, the time is read in the local time zone, which `getDay()` and `isBankHoliday` use
 * too.
 */
const on = (day: string, time = '12:00') => new Date(`${day}T${time}:00`);

test.each([
  ['a Wednesday', '2027-02-10', 'Open today 8:30am - 5:30pm'],
  ['a Saturday', '2027-02-13', 'Open today 9:00am - 5:30pm'],
  ['a Sunday', '2027-02-14', 'Closed today'],
  ['Christmas Day', '2023-12-25', 'Closed today'],
  ['a holiday with hours of its own', '2023-12-26', 'Open today 10:00am - 4:00pm'],
  ['Good Friday in years to come', '2029-03-30', 'Closed today'],
])('member services on %s', (_, day, text) => {
  // At 22:00 the line has closed, yet the text stays the same: it depends on the date, not the
  // hour.
  expect(supportServiceHours.memberServices.getServiceOpeningTimeTodayText(on(day, '22:00'))).toBe(text);
});

test('today’s opening hours are those of the day in the UK', () => {
  // Monday 00:30 in the UK, and still Sunday in the time zone of the tests.
  jest.useFakeTimers({ now: new Date('2027-06-13T23:30:00Z') });
  expect(supportServiceHours.memberServices.getServiceOpeningTimeTodayText()).toBe(
    'Open today 8:30am - 5:30pm',
  );
  jest.useRealTimers();
});

test.each([
  [2026, ['01-01', '04-03', '04-06', '05-04', '05-25', '08-31', '12-25', '12-28']],
  [2027, ['01-01', '03-26', '03-29', '05-03', '05-31', '08-30', '12-27', '12-28']],
  [2028, ['01-03', '04-14', '04-17', '05-01', '05-29', '08-28', '12-25', '12-26']],
  [2033, ['01-03', '04-15', '04-18', '05-02', '05-30', '08-29', '12-26', '12-27']],
])('the bank holidays of %s', (year, expected) => {
  const found: string[] = [];
  for (const day = new Date(year, 0, 1, 12); day.getFullYear() === year; day.setDate(day.getDate() + 1)) {
    // Sunday is 0 and Saturday 6, so both leave 0. In 2027, 25 and 26 December are skipped here,
    // and their replacements on 27 and 28 December are found.
    const isWeekend = day.getDay() % 6 === 0;
    if (!isWeekend && isBankHoliday(day)) {
      found.push(`${String(day.getMonth() + 1).padStart(2, '0')}-${String(day.getDate()).padStart(2, '0')}`);
    }
  }
  expect(found).toEqual(expected);
});
