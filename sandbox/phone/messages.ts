import { randomUUID } from 'node:crypto';
import type { Customer } from '../customers';
import type { Route } from '../core/service';
import { sharedData, type World } from '../core/world';
import { pushSettings } from '../settings/data';

export type PushMessage = {
  /** Missing in a message that only carries data. */
  notification?: { title: string; body: string };
  data?: { link: string };
};

/** A message on its way, with the phones that were registered when it was sent. */
type Sent = { id: string; message: PushMessage; tokens: ReadonlySet<string> };
type Line = { token: string; send: (sent: Sent) => void };

const MOST_KEPT = 100;

/**
 * The latest messages, the oldest first. A phone may be out of reach, or its line may have broken without the sandbox
 * noticing, so that only the phone can say what it has received.
 */
const keptMessages = sharedData((): Sent[] => []);

/** The phones that are connected. They stay connected when the world is reset. */
const lines = new Set<Line>();

/** Sends a message to every phone that the customer has registered, at once or when it connects. */
export function pushTo(world: World, customer: Customer, message: PushMessage) {
  const sent = { id: randomUUID(), message, tokens: new Set(pushSettings(world, customer).tokens) };
  const kept = keptMessages(world);
  kept.push(sent);
  if (kept.length > MOST_KEPT) kept.shift();
  for (const line of lines) if (sent.tokens.has(line.token)) line.send(sent);
}

/** Connects a phone, which first gets what was sent since its last message. Returns the way out. */
export function connect(world: World, token: string, lastId: string, send: Line['send']) {
  const kept = keptMessages(world);
  const received = kept.findIndex(({ id }) => id === lastId) + 1;
  for (const sent of kept.slice(received)) if (sent.tokens.has(token)) send(sent);
  const line = { token, send };
  lines.add(line);
  return () => void lines.delete(line);
}

/** The line on which a browser that plays a phone gets its messages. */
export const messageStream: Route = {
  path: '/phone/messages',
  handle: ({ world, request, url }) => {
    // When a line breaks, the browser opens it again at the same address, and says in a header how far it got.
    const lastId = request.headers.get('last-event-id') ?? url.searchParams.get('last') ?? '';
    let leave = () => {};
    const body = new ReadableStream<Uint8Array>({
      start(controller) {
        const write = (text: string) => controller.enqueue(new TextEncoder().encode(text));
        write(': here\n\n');
        leave = connect(world, url.searchParams.get('token') ?? '', lastId, ({ id, message }) =>
          write(`id: ${id}\ndata: ${JSON.stringify(message)}\n\n`),
        );
      },
      cancel: () => leave(),
    });
    return new Response(body, {
      headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-store' },
    });
  },
};
