import dayjs, { type Dayjs } from 'dayjs';

const UK = 'Europe/London';
const CLOCK = 'YYYY-MM-DDTHH:mm:ss';

/** A moment after a step on the calendar and the clock of the UK, which may change between the two. */
export function ukTime(moment: number | string, step: (clock: Dayjs) => Dayjs = (clock) => clock) {
  const clock = dayjs.utc(dayjs(moment).tz(UK).format(CLOCK));
  return dayjs.tz(step(clock).format(CLOCK), UK);
}

/** So many months before a moment; in a shorter month its last day. */
export const monthsBefore = (moment: number, months: number) =>
  ukTime(moment, (clock) => clock.subtract(months, 'month'));
