import type * as Clock from '.';

const SERVER = Date.parse('2027-03-01T12:00:00.600Z');
const HOUR = 3_600_000;

/** Starts the app on a phone whose clock is wrong by some milliseconds. */
function start(wrongBy: number) {
  jest.useFakeTimers({ now: SERVER + wrongBy });
  jest.resetModules();
  const clock = require('.') as typeof Clock;
  /** A request of this length. The server writes the date when half of the time has passed. */
  const answer = (length: number, date?: string) => {
    const sentAt = clock.uptime();
    jest.advanceTimersByTime(length / 2);
    const written = new Date(Date.now() - wrongBy).toUTCString();
    jest.advanceTimersByTime(length / 2);
    clock.setClock(date ?? written, sentAt);
  };
  /** How far the app's time is from the servers' time. */
  const error = () => Math.abs(clock.now() - (Date.now() - wrongBy));
  return { ...clock, answer, error };
}
afterEach(() => jest.useRealTimers());

test.each([
  ['right', 0, 200, 0],
  ['right, with a slow response', 0, 30_000, 0],
  ['an hour ahead', HOUR, 200, 1000],
  ['a year behind', -365 * 24 * HOUR, 200, 1000],
  ['an hour ahead, with a slow response', HOUR, 30_000, 16_000],
])('On a phone whose clock is %s, the time is that of the servers', (_, wrongBy, length, tolerance) => {
  const { answer, error } = start(wrongBy);
  expect(error()).toBe(Math.abs(wrongBy));
  answer(length);
  expect(error()).toBeLessThanOrEqual(tolerance);
  // Quick responses put right what a slow one has left.
  answer(200);
  expect(error()).toBeLessThanOrEqual(Math.min(tolerance, 1100));
});

test('A phone whose clock is set while the app is open changes neither the time nor durations', () => {
  const { answer, now, uptime } = start(0);
  answer(200);
  const before = [now(), uptime()];
  jest.setSystemTime(SERVER + 24 * HOUR);
  expect([now(), uptime()]).toEqual(before);
});

test('A response without a readable date changes nothing', () => {
  const { answer, now } = start(HOUR);
  answer(0, 'soon');
  expect(now()).toBe(Date.now());
});
