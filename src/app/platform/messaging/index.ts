import { settings } from '@/app/settings';
import type { CardEvent, ContentCard } from './types';

export type { ContentCard };

const TIME_LIMIT = 10_000;

/** What happens within this time goes out together. */
const GATHERING = 500;

let customer = '';
let events: CardEvent[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

async function ask(path: string, options?: { method: string; body: string }) {
  const controller = new AbortController();
  const limit = setTimeout(() => controller.abort(), TIME_LIMIT);
  try {
    const response = await fetch(`${settings.messagingUrl}/messaging/${path}`, {
      ...options,
      headers: { customer },
      signal: controller.signal,
    });
    if (!response.ok) throw new Error(`The messaging service answered ${response.status}`);
    return (await response.json()) as unknown;
  } finally {
    clearTimeout(limit);
  }
}

async function sendEvents() {
  clearTimeout(timer);
  if (events.length === 0) return;
  const sender = customer;
  const sent = events;
  events = [];
  try {
    await ask('events', { method: 'POST', body: JSON.stringify(sent) });
  } catch {
    // They go with the next ones.
    if (sender === customer) events = [...sent, ...events];
  }
}

function log(card: string, event: CardEvent['event']) {
  if (!customer) return;
  events.push({ card, event });
  clearTimeout(timer);
  timer = setTimeout(sendEvents, GATHERING);
}

export const logCardImpression = (card: string) => log(card, 'impression');
export const logCardClicked = (card: string) => log(card, 'click');
export const logCardDismissed = (card: string) => log(card, 'dismissal');

/** Tells the service whose phone this is: at login, and with an empty id at log-out. */
export function setMessagingCustomer(id: string) {
  if (id === customer) return;
  void sendEvents();
  events = [];
  customer = id;
}

/** The customer's cards as they are now, without those that have been dismissed. */
export async function fetchContentCards(): Promise<ContentCard[]> {
  // Or a card whose dismissal got lost would come back.
  await sendEvents();
  return (await ask('cards')) as ContentCard[];
}
