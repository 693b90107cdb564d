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

/**
 * A moment as a clock in the UK has it, on whatever clock the phone runs, and if asked for after a step on the calendar.
 * The library's own time zones read dates in a form that the phones' engine can't.
 */
export function ukTime(moment: number, step: (clock: Dayjs) => Dayjs = (time) => time) {
  const time = step(dayjs.utc(moment + aheadBy(moment))).valueOf();
  // The clocks may have changed between the two.
  const stepped = time - aheadBy(time - aheadBy(time));
  return dayjs(stepped).utcOffset(aheadBy(stepped) / 60_000);
}
