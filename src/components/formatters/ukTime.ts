import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { now } from '@/core/platform/clock';

dayjs.extend(utc);

const clock = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/London',
  hourCycle: 'h23',
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
});

/** How far UK time is ahead of UTC at a moment, in milliseconds. */
function aheadBy(moment: number) {
  if (Number.isNaN(moment)) return NaN;
  const [day, month, year, hour, minute] = clock.format(moment).split(/\D+/).map(Number);
  return Date.UTC(year!, month! - 1, day, hour, minute) - Math.floor(moment / 60_000) * 60_000;
}

/** UK time at a moment, as a date in UTC that can be calculated with. */
const clockAt = (moment: number) => dayjs.utc(moment + aheadBy(moment));

/** The moment at which clocks in the UK show a time. */
const momentAt = (time: number) => time - aheadBy(time - aheadBy(time));

/** Reads 2027-03-01 or 2027-03-01T09:30 as UK time. An offset in the text is used. An invalid date gives NaN. */
export function readUkTime(text: string) {
  const time = dayjs.utc(text).valueOf();
  return /(?:Z|GMT|[+-]\d\d:?\d\d)$/.test(text) ? time : momentAt(time);
}

/** The library's private fields for the parts of a time. */
type Parts = Record<'$y' | '$M' | '$D' | '$W' | '$H' | '$m' | '$s' | '$ms', number>;

/**
 * A moment in UK time, whatever the phone's time zone. `step` moves it on the calendar first, such as by a month. The
 * library's own time zones parse dates in a form that the phones' engine can't.
 */
export function ukTime(moment: number, step?: (clock: Dayjs) => Dayjs) {
  // Summer time may have begun or ended between the two moments.
  const stepped = step ? momentAt(step(clockAt(moment)).valueOf()) : moment;
  // The library reads the parts from the phone's own clock, and is an hour out on days when that clock changes.
  const { $y, $M, $D, $W, $H, $m, $s, $ms } = clockAt(stepped) as unknown as Parts;
  const time = dayjs(stepped).utcOffset(aheadBy(stepped) / 60_000);
  return Object.assign(time, { $y, $M, $D, $W, $H, $m, $s, $ms });
}

/** The number of whole days since a date. A day is 23 or 25 hours long when the clocks change. */
export const daysSince = (date: string, moment = now()) =>
  clockAt(moment).diff(clockAt(readUkTime(date)), 'day');
