import { getAppState, subscribeToAppState } from '../app-state';
import { now } from './clock';

export { now };

/** More than a clock moves by itself when it is set by the network. */
const TOLERANCE = 10_000;

/** The second one can't be set by anybody, but stands still while the phone sleeps. */
const readClocks = () => ({ clock: now(), awake: performance.now() });

/**
 * Calls back when the app returns after at least this long in the background. Phones freeze an app's timers there, so
 * the clocks are compared on return. Returns what ends the watch.
 */
export function startBackgroundTimer(delay: number, onTimeout: () => void) {
  let left = getAppState() === 'background' ? readClocks() : undefined;
  return subscribeToAppState((state) => {
    if (state === 'background') left ??= readClocks();
    if (state !== 'active' || !left) return;
    const { clock, awake } = readClocks();
    const away = clock - left.clock;
    // A clock that was turned back hides how long it was.
    const isTurnedBack = away < awake - left.awake - TOLERANCE;
    left = undefined;
    if (away >= delay || isTurnedBack) onTimeout();
  });
}
