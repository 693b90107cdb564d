import { phone } from '../phone-panel/phone';
import { startBackgroundTimer } from '.';

const MINUTES = 60_000;
const DELAY = 5 * MINUTES;
const LEFT_AT = new Date('2026-03-02T09:00:00Z').getTime();

beforeEach(() => phone.reset());
afterEach(() => jest.useRealTimers());

// The clock goes on while no timer runs, as on a phone that has frozen the app.
test.each([
  ['a short absence', DELAY - 1, 0],
  ['the full delay', DELAY, 1],
  ['a night', 600 * MINUTES, 1],
  ['a clock that was turned back meanwhile', -MINUTES, 1],
])('After %s', (_, away, calls) => {
  jest.useFakeTimers({ now: LEFT_AT });
  const onTimeout = jest.fn();
  const stop = startBackgroundTimer(DELAY, onTimeout);

  phone.set({ isAway: true });
  jest.setSystemTime(LEFT_AT + away);
  expect(onTimeout).not.toHaveBeenCalled();
  phone.set({ isAway: false });
  expect(onTimeout).toHaveBeenCalledTimes(calls);

  // Each absence counts for itself.
  phone.leaveFor(1);
  expect(onTimeout).toHaveBeenCalledTimes(calls);
  stop();
  phone.leaveFor(60);
  expect(onTimeout).toHaveBeenCalledTimes(calls);
});
