import dayjs, { type Dayjs } from 'dayjs';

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
  const [day, month, year, hour, minute] = clock.format(moment).split(/\D+/).map(Number);
  return Date.UTC(year!, month! - 1, day, hour, minute) - Math.floor(moment / 60_000) * 60_000;
}

/** The moment at which clocks in the UK show a time. */
const momentAt = (time: number) => time - aheadBy(time - aheadBy(time));

/** Reads 2027-03-01 or 2027-03-01T09:30 as UK time. An invalid date gives NaN. */
export function readUkTime(text: string) {
  const time = dayjs.utc(text).valueOf();
  return Number.isNaN(time) ? time : momentAt(time);
}

/**
 * A moment in UK time, whatever the phone's time zone. `step` moves it on the calendar first, such as by a month. The
 * library's own time zones parse dates in a form that the phones' engine can't.
 */
export function ukTime(moment: number, step: (clock: Dayjs) => Dayjs = (time) => time) {
  // Summer time may have begun or ended between the two moments.
  const stepped = momentAt(step(dayjs.utc(moment + aheadBy(moment))).valueOf());
  return dayjs(stepped).utcOffset(aheadBy(stepped) / 60_000);
}
