import type { Customer } from '../customers';
import type { Route } from '../core/service';
import type { World } from '../core/world';
import { pushSettings } from '../settings/data';

export type PushMessage = {
  /** Missing in a message that only carries data. */
  notification?: { title: string; body: string };
  data?: { link: string };
};

type Phone = { token: string; send: (message: PushMessage) => void };

/** Phones that can be reached now. A new world finds them where they are. */
const phones = new Set<Phone>();

/** Sends a message to every phone that the customer has registered. */
export function pushTo(world: World, customer: Customer, message: PushMessage) {
  const { tokens } = pushSettings(world, customer);
  for (const phone of phones) if (tokens.has(phone.token)) phone.send(message);
}

/** Listens in a phone's place. Returns the way out. */
export function receive(token: string, send: Phone['send']) {
  const phone = { token, send };
  phones.add(phone);
  return () => void phones.delete(phone);
}

/** The line on which a browser that plays a phone gets its messages. */
export const messageStream: Route = {
  path: '/phone/messages',
  handle: ({ url }) => {
    let leave = () => {};
    const body = new ReadableStream<Uint8Array>({
      start(controller) {
        const write = (text: string) => controller.enqueue(new TextEncoder().encode(text));
        write(': here\n\n');
        leave = receive(url.searchParams.get('token') ?? '', (message) =>
          write(`data: ${JSON.stringify(message)}\n\n`),
        );
      },
      cancel: () => leave(),
    });
    return new Response(body, {
      headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-store' },
    });
  },
};
