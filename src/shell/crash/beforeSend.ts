import { setDeviceInfo, setNetworkInfo } from '@/core/crash/phoneInfo';
import type { CrashEvent } from '@/core/platform/crash-reporter';
import { store } from '@/core/state/store';
import { accessTokenAtom } from '@/core/session/state/auth';

/** Milliseconds that one step may delay a report. */
const TIME_LIMIT = 1000;

export function setAuthInfo(event: CrashEvent) {
  event.extra = { ...event.extra, hasAccessToken: store.get(accessTokenAtom) !== '' };
}

export async function setNamespace(event: CrashEvent) {
  // Loaded on demand, so that the first screen doesn't load the names of all routes.
  const { findNamespace } = await import('./namespace');
  event.tags = { ...event.tags, namespace: findNamespace(event) };
}

/** Adds details to a report. If a step fails or hangs, the report is sent without its details. */
export async function beforeSend(event: CrashEvent): Promise<CrashEvent> {
  for (const step of [setAuthInfo, setDeviceInfo, setNetworkInfo, setNamespace]) {
    try {
      // The steps run in order, since one may use the results of another.
      await Promise.race([step(event), new Promise((resolve) => setTimeout(resolve, TIME_LIMIT))]);
    } catch (error) {
      console.warn('A crash report goes without some of its facts', error);
    }
  }
  return event;
}
