import { buildSettings } from '@/core/buildSettings';
import { customerStore } from '../storage/customerStore';
import type { CardEvent, ContentCard } from './types';

export type { ContentCard };

/** Milliseconds in which events are collected and sent together. */
const GATHERING = 500;

let customer = '';
let timer: ReturnType<typeof setTimeout> | undefined;
let sending: Promise<void> | undefined;

/** Events are stored until the service has them. Otherwise a dismissed card could come back after a restart. */
const storage = customerStore();
function waitingEvents(): CardEvent[] {
  try {
    const events = JSON.parse(storage.read('cardEvents') ?? '');
    return Array.isArray(events) ? events : [];
  } catch {
    return [];
  }
}
const keepEvents = (events: CardEvent[]) => storage.write('cardEvents', JSON.stringify(events));

async function ask(path: string, options?: { method: string; body: string }) {
  const response = await fetch(`${buildSettings.messagingUrl}/messaging/${path}`, {
    ...options,
    headers: { customer },
    signal: AbortSignal.timeout(buildSettings.requestLimit),
  });
  if (!response.ok) throw new Error(`The messaging service answered ${response.status}`);
  return (await response.json()) as unknown;
}

async function sendAll() {
  const sender = customer;
  for (let events = waitingEvents(); events.length > 0; events = waitingEvents()) {
    await ask('events', { method: 'POST', body: JSON.stringify(events) });
    if (sender !== customer) return;
    keepEvents(waitingEvents().slice(events.length));
  }
}

/** Sends all stored events. After a failure they go with the next events or the next request for cards. */
function sendEvents() {
  clearTimeout(timer);
  sending ??= sendAll()
    .catch(() => {})
    .finally(() => {
      sending = undefined;
    });
  return sending;
}

function log(card: string, event: CardEvent['event']) {
  if (!customer) return;
  keepEvents([...waitingEvents(), { card, event }]);
  clearTimeout(timer);
  timer = setTimeout(sendEvents, GATHERING);
}

export const logCardImpression = (card: string) => log(card, 'impression');
export const logCardClicked = (card: string) => log(card, 'click');
export const logCardDismissed = (card: string) => log(card, 'dismissal');

/** Sets the customer after the login. */
export function setMessagingCustomer(id: string) {
  customer = id;
}

/** Sends the customer's last events at the log-out. */
export function forgetMessagingCustomer() {
  void sendEvents();
  keepEvents([]);
  customer = '';
}

/** Fetches the customer's current cards, without dismissed ones. */
export async function fetchContentCards(): Promise<ContentCard[]> {
  await sendEvents();
  return (await ask('cards')) as ContentCard[];
}
