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
import { buildSettings } from '@/core/buildSettings';
import { getAppState } from '../app-state';
import { keyValueStore } from '../storage';
import type { PushMessage } from './types';

export type { PushMessage };

const read = ({ request: { content, trigger } }: Notification): PushMessage => {
  const { title, body, data } = content;
  // The link is in the raw message, in a different place on each system.
  const { payload, remoteMessage } = (trigger ?? {}) as Partial<PushNotificationTrigger>;
  const link = data?.link ?? payload?.link ?? remoteMessage?.data.link;
  return {
    ...((title || body) && { notification: { title: title ?? undefined, body: body ?? undefined } }),
    ...(typeof link === 'string' && { data: { link } }),
  };
};

type Listener = (message: PushMessage) => void;

let lastToken: string | undefined;

/**
 * Whether this phone has a push token: "used" by the logged-in customer, or "left" by one who has logged out. It is
 * stored, as Android can't delete a token without a connection.
 */
const tokenState = {
  get: () => keyValueStore().read('pushToken'),
  set: (state: 'used' | 'left') => keyValueStore().write('pushToken', state),
};

let deletion: Promise<void> | undefined;

/** Deletes the token of a customer who has logged out, if that is still to be done. */
export async function deleteLeftPushToken(): Promise<void> {
  if (tokenState.get() !== 'left') return;
  deletion ??= unregisterForNotificationsAsync()
    .then(() => keyValueStore().delete('pushToken'))
    .finally(() => {
      deletion = undefined;
    });
  await deletion;
}

async function requestToken() {
  // Otherwise the last customer's messages would go on arriving.
  await deleteLeftPushToken();
  const { data } = await getDevicePushTokenAsync();
  return data;
}

/** Rejects if there is no token in time: an iPhone that can't reach Apple's servers would wait without an error. */
export async function getPushToken(): Promise<string> {
  const tooLate = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('No push token in time')), buildSettings.requestLimit);
  });
  const token = await Promise.race([requestToken(), tooLate]);
  lastToken = token;
  tokenState.set('used');
  return token;
}

/**
 * Invalidates the push token, so that messages stop even if the API can't be reached, and removes the notifications
 * on the phone. The next token is a new one.
 */
export async function dropPushToken() {
  if (tokenState.get()) tokenState.set('left');
  await Promise.all([deleteLeftPushToken(), dismissAllNotificationsAsync()]);
}

/** Listens for new tokens. Like the functions below, it returns the unsubscribe function. */
export function subscribeToPushToken(listener: (token: string) => void) {
  const subscription = addPushTokenListener(({ data }) => {
    // `getPushToken` triggers this event too.
    if (data === lastToken) return;
    lastToken = data;
    tokenState.set('used');
    listener(data);
  });
  return () => subscription.remove();
}

export function subscribeToForegroundMessages(listener: Listener) {
  const subscription = addNotificationReceivedListener((notification) => {
    if (getAppState() === 'active') listener(read(notification));
  });
  return () => subscription.remove();
}

/** Messages whose notification was tapped while the app was in the background. */
export function subscribeToOpenedMessages(listener: Listener) {
  const subscription = addNotificationResponseReceivedListener(({ notification }) => {
    // Otherwise, when Android recreates the activity, this notification would count as the one that started the app.
    clearLastNotificationResponse();
    listener(read(notification));
  });
  return () => subscription.remove();
}

/** The message whose notification started the app. */
export async function getInitialMessage(): Promise<PushMessage | undefined> {
  const response = getLastNotificationResponse();
  if (!response) return undefined;
  // Cleared, since the next start has another cause.
  clearLastNotificationResponse();
  return read(response.notification);
}
