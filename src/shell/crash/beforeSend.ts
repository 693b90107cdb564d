import { setDeviceInfo, setNetworkInfo } from '@/core/crash/phoneInfo';
import type { CrashEvent } from '@/core/platform/crash-reporter';
import { store } from '@/core/state/store';
import { accessTokenAtom } from '@/core/session/state/auth';

/** No answer of the phone is worth more waiting. */
const TIME_LIMIT = 1000;

export function setAuthInfo(event: CrashEvent) {
  event.extra = { ...event.extra, hasAccessToken: store.get(accessTokenAtom) !== '' };
}

export async function setNamespace(event: CrashEvent) {
  // The names of all routes come with the first report, not with the first screen.
  const { findNamespace } = await import('./namespace');
  event.tags = { ...event.tags, namespace: findNamespace(event) };
}

/** Adds to a report what helps to understand it. A step that fails or hangs costs its own facts, never the report. */
export async function beforeSend(event: CrashEvent): Promise<CrashEvent> {
  for (const step of [setAuthInfo, setDeviceInfo, setNetworkInfo, setNamespace]) {
    try {
      // Each step may rely on what the one before has written.
      // oxlint-disable-next-line no-await-in-loop
      await Promise.race([step(event), new Promise((resolve) => setTimeout(resolve, TIME_LIMIT))]);
    } catch (error) {
      console.warn('A crash report goes without some of its facts', error);
    }
  }
  return event;
}
