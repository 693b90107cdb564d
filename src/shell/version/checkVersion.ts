import { captureException } from '@/core/crash';
import { deviceInfo } from '@/core/platform/device';
import { getNetworkState, refreshNetworkState } from '@/core/platform/network';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';

/** The outdated version, stored so that the next start knows it before the check. */
export const outdatedVersionAtom = atomWithPersistence('outdatedVersion', '');

async function check() {
  const { isConnected, isReachable } = await getNetworkState();
  void refreshNetworkState();
  const { version } = deviceInfo;
  try {
    // Loaded on demand, so that the first screen doesn't wait for the flag client.
    const { askForMinimum } = await import('./askForMinimum');
    await askForMinimum(version, (isOutdated) => store.set(outdatedVersionAtom, isOutdated ? version : ''));
  } catch (error) {
    if (isConnected && isReachable) captureException(error, { tags: { namespace: 'tamberlow' } });
  }
}

let running: Promise<void> | undefined;

/** Checks whether this version is still supported. Even a late response counts. */
export function checkVersion() {
  running ??= check().finally(() => (running = undefined));
}
