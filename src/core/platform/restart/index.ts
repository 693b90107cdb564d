import { reloadAppAsync } from 'expo';
import { keyValueStore } from '../storage';

const KEY = 'isRestart';

/** Restarts the JavaScript at the app's first screen. Nothing in memory survives. */
export function restartApp() {
  keyValueStore().write(KEY, 'true');
  void reloadAppAsync();
}

/**
 * Whether `restartApp` caused this start. The phone then passes the first start's link again, so the caller ignores
 * it. Returns true only once.
 */
export function takeRestart() {
  const isRestart = keyValueStore().read(KEY) !== undefined;
  keyValueStore().delete(KEY);
  return isRestart;
}
