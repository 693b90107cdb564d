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

/** How far the clocks of the UK are ahead at a moment, in milliseconds. */
function aheadBy(moment: number) {
  const [day, month, year, hour, minute] = clock.format(moment).split(/\D+/).map(Number);
  return Date.UTC(year!, month! - 1, day, hour, minute) - Math.floor(moment / 60_000) * 60_000;
}

/** The moment at which a clock in the UK shows a time. */
const momentAt = (time: number) => time - aheadBy(time - aheadBy(time));

/** The moment that somebody in the UK means by 2027-03-01, or by 2027-03-01T09:30. What is no date gives NaN. */
export function readUkTime(text: string) {
  const time = dayjs.utc(text).valueOf();
  return Number.isNaN(time) ? time : momentAt(time);
}

/**
 * A moment as a clock in the UK has it, on whatever clock the phone runs, and if asked for after a step on the calendar.
 * The library's own time zones read dates in a form that the phones' engine can't.
 */
export function ukTime(moment: number, step: (clock: Dayjs) => Dayjs = (time) => time) {
  // The clocks may have changed between the two.
  const stepped = momentAt(step(dayjs.utc(moment + aheadBy(moment))).valueOf());
  return dayjs(stepped).utcOffset(aheadBy(stepped) / 60_000);
}
