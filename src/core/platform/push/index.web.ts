import { getAppState } from '../app-state';
import { newPushToken, phone } from '../phone-panel/phone';
import type { PushMessage } from './types';

export type { PushMessage };

type Listener = (message: PushMessage) => void;

export async function getPushToken(): Promise<string> {
  if (!phone.state.pushToken) throw new Error('The phone has no push token');
  return phone.state.pushToken;
}

/** Invalidates the push token, so that messages stop even if the API can't be reached. The next token is a new one. */
export async function dropPushToken() {
  if (phone.state.pushToken) phone.set({ pushToken: newPushToken() });
}

/** The played phone needs no connection for it, so nothing is ever left. */
export const deleteLeftPushToken = async (): Promise<void> => {};

/** Listens for new tokens. Like the functions below, it returns the unsubscribe function. */
export function subscribeToPushToken(listener: (token: string) => void) {
  let last = phone.state.pushToken;
  return phone.watch(() => {
    const { pushToken } = phone.state;
    if (pushToken === last) return;
    last = pushToken;
    if (pushToken) listener(pushToken);
  });
}

export const subscribeToForegroundMessages = (listener: Listener) =>
  phone.on('message', (message) => {
    if (getAppState() === 'active') listener(message);
  });

/** Messages whose notification was tapped while the app was in the background. */
export const subscribeToOpenedMessages = (listener: Listener) => phone.on('openedMessage', listener);

/** The message whose notification started the app. */
export async function getInitialMessage(): Promise<PushMessage | undefined> {
  const { initialMessage } = phone.state;
  // Cleared, since the next start has another cause.
  if (initialMessage) phone.set({ initialMessage: undefined });
  return initialMessage;
}
