import type { CrashEvent } from '@/app/platform/crash-reporter';
import { store } from '@/app/state/store';
import { accessTokenAtom } from '@/auth/state/auth';

export async function beforeSend(event: CrashEvent) {
  event.extra = { ...event.extra, hasAccessToken: store.get(accessTokenAtom) !== '' };
  return event;
}
