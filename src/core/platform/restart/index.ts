import { reloadAppAsync } from 'expo';
import { keyValueStore } from '../storage';

const KEY = 'isRestart';

/** Starts the app's logic afresh, at its front door. Nothing in memory survives. */
export function restartApp() {
  keyValueStore().write(KEY, 'true');
  void reloadAppAsync();
}

/** Whether this start is such a restart, for which the phone hands over the first start's link again. Says so once. */
export function takeRestart() {
  const isRestart = keyValueStore().read(KEY) !== undefined;
  keyValueStore().delete(KEY);
  return isRestart;
}
