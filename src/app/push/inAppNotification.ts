import { atom } from 'jotai/vanilla';
import { subscribeToForegroundMessages, type PushMessage } from '@/app/platform/push';
import { store } from '@/app/state/store';
import { onLogout } from '@/auth/session/onLogout';

/** The last message that came while the app was in front, until its banner has closed. */
export const inAppNotificationAtom = atom<PushMessage | undefined>(undefined);

/** Keeps each message for the banner and the screens. The app calls it at its start, as phones deliver a message once. */
export const keepMessages = () =>
  void subscribeToForegroundMessages((message) => store.set(inAppNotificationAtom, message));

// What was sent to one customer isn't for the next.
onLogout(() => store.set(inAppNotificationAtom, undefined));
