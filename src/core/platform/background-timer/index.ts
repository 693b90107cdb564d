import { getAppState, subscribeToAppState } from '../app-state';
import { now } from './clock';

export { now };

/** Milliseconds. The network may correct the clock by less than this. */
const TOLERANCE = 10_000;

/**
 * `clock` is the system's clock, which the customer can set. `awake` can't be set, but stops while the phone sleeps.
 */
const readClocks = () => ({ clock: now(), awake: performance.now() });

/**
 * Calls back when the app returns after at least this long in the background. Phones freeze an app's timers there, so
 * the clocks are compared on return. Returns the function that stops it.
 */
export function startBackgroundTimer(delay: number, onTimeout: () => void) {
  let left = getAppState() === 'background' ? readClocks() : undefined;
  return subscribeToAppState((state) => {
    if (state === 'background') left ??= readClocks();
    if (state !== 'active' || !left) return;
    const { clock, awake } = readClocks();
    const away = clock - left.clock;
    // A clock that was turned back hides the length of the absence.
    const isTurnedBack = away < awake - left.awake - TOLERANCE;
    left = undefined;
    if (away >= delay || isTurnedBack) onTimeout();
  });
}
