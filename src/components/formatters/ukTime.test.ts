/*
 * Checks UK time around the clock changes: how a moment is shown, how a text is read, how whole
 * days are counted and how the short date is written.
 */
import { formatShortDate } from './formatUkDate';
import { daysSince, readUkTime, ukTime } from './ukTime';

// On 25 October both 00:30 and 01:30 UTC read 01:30 in the UK, so the offset alone tells them
// apart.
test.each([
  ['in winter', '2026-01-31T23:30:00.500Z', '2026-01-31T23:30:00.500+00:00'],
  ['in summer', '2026-06-30T23:30:00Z', '2026-07-01T00:30:00.000+01:00'],
  [
    'on the night on which the phone’s clock goes back',
    '2026-04-04T23:00:00Z',
    '2026-04-05T00:00:00.000+01:00',
  ],
  ['in the first of two equal hours', '2026-10-25T00:30:00Z', '2026-10-25T01:30:00.000+01:00'],
  ['in the second of them', '2026-10-25T01:30:00Z', '2026-10-25T01:30:00.000+00:00'],
])('%s, a moment is the same one on the clocks of the UK', (_, moment, shown) => {
  const time = ukTime(Date.parse(moment));
  expect(time.format('YYYY-MM-DDTHH:mm:ss.SSSZ')).toBe(shown);
  expect(time.valueOf()).toBe(Date.parse(moment));
});

// Without an offset, 1 July begins at 23:00 UTC on the day before.
test.each([
  ['2027-07-01', '2027-06-30T23:00:00.000Z'],
  ['2027-07-01 09:30:00', '2027-07-01T08:30:00.000Z'],
  ['2027-12-01T09:30', '2027-12-01T09:30:00.000Z'],
  ['2027-07-01T09:30:00Z', '2027-07-01T09:30:00.000Z'],
  ['2027-07-01T09:30:00+02:00', '2027-07-01T07:30:00.000Z'],
])('"%s" means %s', (text, moment) => expect(new Date(readUkTime(text)).toISOString()).toBe(moment));

// Noon to noon is 23 hours across the change in March, so one day has passed at 11:00 UTC. In
// October it is 25 hours, and 11:59:59 is a second short.
test.each([
  ['2026-03-28T12:00:00Z', '2026-03-29T10:59:59Z', 0],
  ['2026-03-28T12:00:00Z', '2026-03-29T11:00:00Z', 1],
  ['2026-10-24T11:00:00Z', '2026-10-25T11:59:59Z', 0],
  ['2026-10-24', '2026-12-23T23:59:59Z', 60],
  ['soon', '2026-12-23T23:59:59Z', NaN],
])('from %s to %s whole days have passed: %d', (date, now, days) => {
  expect(daysSince(date, Date.parse(now))).toBe(days);
});

test.each([
  ['2027-01-03', '03/01/27'],
  ['2027-03-31T23:30:00Z', '01/04/27'],
  ['', ''],
  [null, ''],
])('the short form of the date %j is "%s"', (date, text) => {
  // The API may leave out a date that its schema promises.
  expect(formatShortDate(date as string)).toBe(text);
});
