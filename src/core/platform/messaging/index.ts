import { settings } from '@/core/settings';
import { customerStore } from '../storage/customerStore';
import type { CardEvent, ContentCard } from './types';

export type { ContentCard };

/** What happens within this time goes out together. */
const GATHERING = 500;

let customer = '';
let timer: ReturnType<typeof setTimeout> | undefined;
let sending: Promise<void> | undefined;

/** Events outlive the app until the service has them, or a dismissed card could come back. */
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
  const response = await fetch(`${settings.messagingUrl}/messaging/${path}`, {
    ...options,
    headers: { customer },
    signal: AbortSignal.timeout(settings.requestLimit),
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

/** What can't be sent goes with the next events or the next question. */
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

/** From the login on, the service knows whose phone this is. */
export function setMessagingCustomer(id: string) {
  customer = id;
}

/** At the log-out it hears the last of them. */
export function forgetMessagingCustomer() {
  void sendEvents();
  keepEvents([]);
  customer = '';
}

/** The customer's cards as they are now, without those that have been dismissed. */
export async function fetchContentCards(): Promise<ContentCard[]> {
  await sendEvents();
  return (await ask('cards')) as ContentCard[];
}
