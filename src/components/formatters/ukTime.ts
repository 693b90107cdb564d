import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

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

/** How far the clocks of the UK are ahead at a moment, in milliseconds. */
function aheadBy(moment: number) {
  if (Number.isNaN(moment)) return NaN;
  const [day, month, year, hour, minute] = clock.format(moment).split(/\D+/).map(Number);
  return Date.UTC(year!, month! - 1, day, hour, minute) - Math.floor(moment / 60_000) * 60_000;
}

/** What a clock in the UK shows at a moment, to count with. */
const clockAt = (moment: number) => dayjs.utc(moment + aheadBy(moment));

/** The moment at which a clock in the UK shows a time. */
const momentAt = (time: number) => time - aheadBy(time - aheadBy(time));

/**
 * The moment that somebody in the UK means by 2027-03-01, or by 2027-03-01T09:30. A text with an offset means the same
 * everywhere. What is no date gives NaN.
 */
export function readUkTime(text: string) {
  const time = dayjs.utc(text).valueOf();
  return /(?:Z|GMT|[+-]\d\d:?\d\d)$/.test(text) ? time : momentAt(time);
}

/** The parts of a time, as the library holds them. */
type Parts = Record<'$y' | '$M' | '$D' | '$W' | '$H' | '$m' | '$s' | '$ms', number>;

/**
 * A moment as a clock in the UK has it, on whatever clock the phone runs, and if asked for after a step on the calendar.
 * The library's own time zones read dates in a form that the phones' engine can't.
 */
export function ukTime(moment: number, step?: (clock: Dayjs) => Dayjs) {
  // The clocks may have changed between the two.
  const stepped = step ? momentAt(step(clockAt(moment)).valueOf()) : moment;
  // The library reads the parts off the phone's own clock, and is an hour out on the days when that one changes.
  const { $y, $M, $D, $W, $H, $m, $s, $ms } = clockAt(stepped) as unknown as Parts;
  const time = dayjs(stepped).utcOffset(aheadBy(stepped) / 60_000);
  return Object.assign(time, { $y, $M, $D, $W, $H, $m, $s, $ms });
}

/** How many whole days ago a date was. A day ends at the same time of the next one, also where the clocks change. */
export const daysSince = (date: string, now = Date.now()) =>
  clockAt(now).diff(clockAt(readUkTime(date)), 'day');
