import { atom } from 'jotai/vanilla';
import type { PushMessage } from '@/core/platform/push';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';

/** The last message that came while the app was in front, until its banner has closed. */
export const inAppNotificationAtom = atom<PushMessage | undefined>(undefined);

// What was sent to one customer isn't for the next.
onLogout(() => store.set(inAppNotificationAtom, undefined));
