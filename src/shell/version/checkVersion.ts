import { captureException } from '@/core/crash';
import { deviceInfo } from '@/core/platform/device';
import { getNetworkState, refreshNetworkState } from '@/core/platform/network';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';

/** The version of this app that was found too old. It is kept, so that the next start knows before it can ask. */
export const outdatedVersionAtom = atomWithPersistence('outdatedVersion', '');

async function check() {
  const { isConnected, isReachable } = await getNetworkState();
  void refreshNetworkState();
  const { version } = deviceInfo;
  try {
    // The first screen doesn't wait for what asks.
    const { askForMinimum } = await import('./askForMinimum');
    await askForMinimum(version, (isOutdated) => store.set(outdatedVersionAtom, isOutdated ? version : ''));
  } catch (error) {
    if (isConnected && isReachable) captureException(error, { tags: { namespace: 'tamberlow' } });
  }
}

let running: Promise<void> | undefined;

/** Asks whether this version may still be used. However long the answer takes, it counts. */
export function checkVersion() {
  running ??= check().finally(() => (running = undefined));
}
