import { getAppState, subscribeToAppState } from '../app-state';
import { uptime } from '../clock';

/**
 * Calls back when the app returns after at least this long in the background. Phones freeze an app's timers there, so
 * the clock is read on return. Returns the function that stops it.
 */
export function startBackgroundTimer(delay: number, onTimeout: () => void) {
  let leftAt = getAppState() === 'background' ? uptime() : undefined;
  return subscribeToAppState((state) => {
    if (state === 'background') leftAt ??= uptime();
    if (state !== 'active' || leftAt === undefined) return;
    const away = uptime() - leftAt;
    leftAt = undefined;
    if (away >= delay) onTimeout();
  });
}
