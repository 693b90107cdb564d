import { phone } from '../phone-panel/phone';
import { startBackgroundTimer } from '.';

const DELAY = 5;
const YEAR = 365 * 86_400_000;

beforeEach(() => phone.reset());
afterEach(() => jest.useRealTimers());

test.each([
  ['a short absence', 4.9, 0, 0],
  ['the full delay', 5, 0, 1],
  ['a night', 600, 0, 1],
  ['a night with a clock that was turned back', 600, -YEAR, 1],
  ['a short absence with a clock that was turned ahead', 1, YEAR, 0],
])('After %s, the callback runs only if the delay has passed', (_, minutes, turnedBy, calls) => {
  jest.useFakeTimers();
  const onTimeout = jest.fn();
  const stop = startBackgroundTimer(DELAY * 60_000, onTimeout);

  phone.set({ isAway: true });
  jest.setSystemTime(Date.now() + turnedBy);
  phone.set({ skippedMinutes: minutes });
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
