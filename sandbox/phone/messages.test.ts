/*
 * Checks which push messages a phone gets when it connects, through the real stream of a new
 * sandbox for each test. A test registers tokens, sends messages, and then compares the titles
 * that `connect` reads. The order matters, as a message goes only to tokens registered when it was
 * sent.
 */
import { createSandbox, type Sandbox } from '../core/sandbox';
import { pushSettings } from '../settings/data';
import { pushTo } from './messages';

let sandbox: Sandbox;
beforeEach(() => (sandbox = createSandbox()));

const alex = () => sandbox.world.customers[0]!;
const register = (token: string) => pushSettings(sandbox.world, alex()).tokens.add(token);
const send = (...titles: string[]) => {
  for (const title of titles) pushTo(sandbox.world, alex(), { notification: { title, body: '' } });
};

/** Connects a phone whose latest message was `last`, and reads the stream up to a new message. */
async function connect(token: string, last = '', headers = {}) {
  const address = `http://localhost/servers/phone/messages?${new URLSearchParams({ token, last })}`;
  const { body } = (await sandbox.handle(new Request(address, { headers })))!;
  const reader = body!.getReader();
  // Marks the end of what was missed. The stream queues the missed messages as soon as it is
  // created, so this one comes after them; without it, the loop below would wait forever on a
  // quiet stream.
  send('now');
  let text = '';
  while (!text.includes('"now"')) text += new TextDecoder().decode((await reader.read()).value);
  return {
    titles: [...text.matchAll(/"title":"([^"]+)"/g)].map(([, title]) => title),
    last: [...text.matchAll(/^id: (.+)$/gm)].at(-1)?.[1],
  };
}

test('A phone that was offline gets the messages that it has missed, in order and once', async () => {
  register('phone');
  send('first', 'second');
  const first = await connect('phone');
  expect(first.titles).toEqual(['first', 'second', 'now']);

  // The phone has lost this connection, and the sandbox hasn't noticed.
  send('third', 'fourth');
  // Nothing has cancelled the first stream, so only the id that the phone gives tells what it has
  // received.
  const second = await connect('phone', first.last);
  expect(second.titles).toEqual(['third', 'fourth', 'now']);

  // A browser reconnects at the old address, with the id of its latest message in a header.
  send('fifth');
  // The address still holds the older id. If it won over the header, "third" and "fourth" would
  // come again.
  const third = await connect('phone', first.last, { 'last-event-id': second.last });
  expect(third.titles).toEqual(['fifth', 'now']);
});

test('A phone gets no messages from before its registration, and none for other phones', async () => {
  register('old phone');
  send('too early');
  register('phone');
  send('for both');
  expect((await connect('phone')).titles).toEqual(['for both', 'now']);
});

test('After a reset, a phone gets only new messages, and all of them', async () => {
  register('phone');
  const { last } = await connect('phone');
  send('old');
  sandbox.reset();
  register('phone');
  send('new');
  // The reset has dropped the message that `last` names. An unknown id counts as nothing received,
  // so the phone gets all that is kept for it.
  expect((await connect('phone', last)).titles).toEqual(['new', 'now']);
});

test('The sandbox keeps the latest hundred messages', async () => {
  register('phone');
  send(...Array.from({ length: 120 }, (_, place) => `${place}`));
  const { titles } = await connect('phone');
  // Of the titles 0 to 119, the hundred from 20 to 119 are kept, and "now" arrives live as the
  // 101st.
  expect(titles).toHaveLength(101);
  expect(titles[0]).toBe('20');
});
