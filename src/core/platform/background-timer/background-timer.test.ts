import { phone } from '../phone-panel/phone';
import { startBackgroundTimer } from '.';

const MINUTES = 60_000;
const DELAY = 5 * MINUTES;
const LEFT_AT = new Date('2026-03-02T09:00:00Z').getTime();

beforeEach(() => phone.reset());
afterEach(() => jest.useRealTimers());

// The system clock goes on while timers stand still, as on a phone that has frozen the app. `awake` is the time in
// which the phone didn't sleep.
test.each([
  ['a short absence', { away: DELAY - 1, awake: 1 * MINUTES }, 0],
  ['the full delay', { away: DELAY, awake: 0 }, 1],
  ['a night', { away: 600 * MINUTES, awake: 1 * MINUTES }, 1],
  ['a clock that was turned back meanwhile', { away: -MINUTES, awake: 0 }, 1],
  ['a clock that was turned back to just after', { away: 1 * MINUTES, awake: 2 * MINUTES }, 1],
  ['a clock that the network has corrected', { away: 0, awake: 2000 }, 0],
])('After %s, the callback runs only if the delay has passed', (_, { away, awake }, calls) => {
  jest.useFakeTimers({ now: LEFT_AT });
  const onTimeout = jest.fn();
  const stop = startBackgroundTimer(DELAY, onTimeout);

  phone.set({ isAway: true });
  jest.advanceTimersByTime(awake);
  jest.setSystemTime(LEFT_AT + away);
  expect(onTimeout).not.toHaveBeenCalled();
  phone.set({ isAway: false });
  expect(onTimeout).toHaveBeenCalledTimes(calls);

  // Absences don't add up.
  phone.leaveFor(1);
  expect(onTimeout).toHaveBeenCalledTimes(calls);
  stop();
  phone.leaveFor(60);
  expect(onTimeout).toHaveBeenCalledTimes(calls);
});
