import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  type PushNotificationTrigger,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import { settings } from '@/core/settings';
import { getAppState } from '../app-state';
import type { PushMessage } from './types';

export type { PushMessage };

const read = ({ request: { content, trigger } }: Notification): PushMessage => {
  const { title, body, data } = content;
  // What the sender added stands in the raw message, in another place on each system.
  const { payload, remoteMessage } = (trigger ?? {}) as Partial<PushNotificationTrigger>;
  const link = data?.link ?? payload?.link ?? remoteMessage?.data.link;
  return {
    ...((title || body) && { notification: { title: title ?? undefined, body: body ?? undefined } }),
    ...(typeof link === 'string' && { data: { link } }),
  };
};

type Listener = (message: PushMessage) => void;

const receiveWhile = (isActive: boolean, listener: Listener) => {
  const subscription = addNotificationReceivedListener((notification) => {
    if ((getAppState() === 'active') === isActive) listener(read(notification));
  });
  return () => subscription.remove();
};

let lastToken: string | undefined;

/** Fails if no token comes in time: an iPhone that can't reach Apple waits until it can, without a word. */
export async function getPushToken(): Promise<string> {
  const tooLate = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('No push token in time')), settings.requestLimit);
  });
  const { data } = await Promise.race([getDevicePushTokenAsync(), tooLate]);
  lastToken = data;
  return data;
}

/**
 * Ends what is sent to this phone, even where the API can't be reached, and takes away what it still shows. The next
 * token is another one.
 */
export const dropPushToken = () =>
  Promise.all([unregisterForNotificationsAsync(), dismissAllNotificationsAsync()]);

/** Hears of each new token. Like the others below, it returns the way out. */
export function subscribeToPushToken(listener: (token: string) => void) {
  const subscription = addPushTokenListener(({ data }) => {
    // Whoever asks for the token gets it here once more.
    if (data === lastToken) return;
    lastToken = data;
    listener(data);
  });
  return () => subscription.remove();
}

export const subscribeToForegroundMessages = (listener: Listener) => receiveWhile(true, listener);

export const subscribeToBackgroundMessages = (listener: Listener) => receiveWhile(false, listener);

/** Messages whose notification was tapped while the app was in the background. */
export function subscribeToOpenedMessages(listener: Listener) {
  const subscription = addNotificationResponseReceivedListener(({ notification }) => {
    // Otherwise it would count as what started the app when Android makes the app's window anew.
    clearLastNotificationResponse();
    listener(read(notification));
  });
  return () => subscription.remove();
}

/** The message whose notification started the app. */
export async function getInitialMessage(): Promise<PushMessage | undefined> {
  const response = getLastNotificationResponse();
  if (!response) return undefined;
  // It started the app once; the next start has a reason of its own.
  clearLastNotificationResponse();
  return read(response.notification);
}
