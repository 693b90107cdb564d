/*
 * Gives the app its message cards and their pictures, and takes the events that it reports.
 * `cards` and `takeEvents` find the customer by the `customer` header and share that customer's
 * record: a dismissal stored by one hides the card in the other.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { json, type Call, type Service } from '../core/service';
import { customerMessages } from './data';

const pictures = join(__dirname, 'pictures');

function messagesOf({ world, request }: Call) {
  const id = request.headers.get('customer');
  const customer = world.customers.find((known) => known.id === id);
  return customer && customerMessages(world, customer);
}

const unknownCustomer = () => json({ error: 'Unknown customer' }, { status: 404 });

function cards(call: Call) {
  const known = messagesOf(call);
  if (!known) return unknownCustomer();
  // Resolves against the request's own address, so `/messaging/cards` leads to
  // `/messaging/pictures/card.png`.
  const address = (picture: string) => new URL(`pictures/${picture}.png`, call.url).href;
  // Priorities are given after dismissed messages are left out and before the order is reversed.
  // Of three messages, the first in the list gets "1" and is sent last.
  return json(
    known
      .messages()
      .filter(({ id }) => !known.dismissals.has(id))
      .map(({ id, type, title, text, link, picture, extras }, index) => ({
        id,
        title,
        cardDescription: text,
        url: link,
        image: picture && address(picture),
        extras: {
          type,
          priority: String(index + 1),
          ...(picture && { imageDark: address(`${picture}-dark`) }),
          ...extras,
        },
      }))
      // The newest come first. The app sorts them by priority.
      .toReversed(),
  );
}

type Event = { card: string; event: 'impression' | 'click' | 'dismissal' };

function takeEvents(call: Call) {
  const known = messagesOf(call);
  if (!known) return unknownCustomer();
  for (const { card, event } of JSON.parse(call.body) as Event[]) {
    if (event === 'impression') known.impressions.add(card);
    if (event === 'click') known.clicks.push(card);
    if (event === 'dismissal') known.dismissals.add(card);
  }
  return json({});
}

function picture({ params }: Call) {
  // Only lower-case letters and hyphens may precede `.png`, so `card-dark.png` fits, while a path
  // with a slash doesn't.
  const name = /^[a-z-]+\.png$/.exec(params.picture!)?.[0];
  try {
    // For a name that doesn't fit, the path is the folder itself. Reading that throws, so it ends
    // in the same 404 as a missing file.
    return new Response(readFileSync(join(pictures, name ?? '')), {
      headers: { 'content-type': 'image/png', 'cache-control': 'public, max-age=86400' },
    });
  } catch {
    return new Response('No such picture', { status: 404 });
  }
}

/** Sends messages to the app. Each impression counts once, and a dismissed message isn't sent again. */
export const messaging: Service = {
  name: 'messaging',
  routes: [
    { path: '/messaging/cards', handle: cards },
    { path: '/messaging/events', method: 'POST', handle: takeEvents },
    { path: '/messaging/pictures/:picture', handle: picture },
  ],
};
