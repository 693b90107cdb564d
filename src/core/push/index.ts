import { useAtomValue } from 'jotai';
import { atom } from 'jotai/vanilla';
import { useEffect, useEffectEvent } from 'react';
import { getPushToken, subscribeToForegroundMessages, type PushMessage } from '@/core/platform/push';
import { getSession, onLogout } from '@/core/session/onLogout';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { store } from '@/core/state/store';

/**
 * The phone's push token. It can take many seconds, so this rejects if the session has ended meanwhile: the caller would
 * register the phone, or turn on alerts, for the next customer.
 */
export async function getToken(): Promise<string> {
  const session = getSession();
  const token = await getPushToken();
  if (session !== getSession()) throw new Error('The session ended before the push token came');
  return token;
}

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

/**
 * Calls back for push messages that arrive with the app in front, and for the one whose banner is open when the
 * screen opens. The patterns are matched anywhere in the message's link. Without patterns every message counts.
 */
export function usePushNotificationCallback(
  patterns: readonly string[],
  callback: (message: PushMessage) => void,
) {
  const message = useAtomValue(inAppNotificationAtom);
  const tell = useEffectEvent((arrived: PushMessage) => {
    const link = arrived.data?.link;
    const isMeant =
      patterns.length === 0 || (link && patterns.some((pattern) => new RegExp(pattern).test(link)));
    if (isMeant) callback(arrived);
  });
  useEffect(() => {
    if (message) tell(message);
  }, [message]);
}
