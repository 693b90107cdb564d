import { getAppState, subscribeToAppState } from '../app-state';
import { now } from './clock';

/**
 * Calls back when the app returns after at least this long in the background. Phones freeze an app's timers there, so
 * the clock is compared on return. Returns what ends the watch.
 */
export function startBackgroundTimer(delay: number, onTimeout: () => void) {
  let leftAt = getAppState() === 'background' ? now() : undefined;
  return subscribeToAppState((state) => {
    if (state === 'background') leftAt ??= now();
    if (state !== 'active' || leftAt === undefined) return;
    const away = now() - leftAt;
    leftAt = undefined;
    // A clock that was turned back hides how long it was.
    if (away >= delay || away < 0) onTimeout();
  });
}
