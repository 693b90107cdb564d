import { atom } from 'jotai/vanilla';
import { subscribeToForegroundMessages, type PushMessage } from '@/core/platform/push';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import { isLoggedInAtom } from '@/core/session/state/auth';

/** The last message that came while the app was in front, until its banner has closed. */
export const inAppNotificationAtom = atom<PushMessage | undefined>(undefined);

/**
 * Keeps each message for the banner and the screens. The app calls it at its start, as phones deliver a message once.
 * A message that arrives without a session was sent to the customer who has logged out.
 */
export const keepMessages = () =>
  void subscribeToForegroundMessages((message) => {
    if (store.get(isLoggedInAtom)) store.set(inAppNotificationAtom, message);
  });

// The log-out removes the message, so that the next customer doesn't see it.
onLogout(() => store.set(inAppNotificationAtom, undefined));
