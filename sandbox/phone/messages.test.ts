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

/** Opens the line of a phone that got this message last, and reads it up to a message that is sent then. */
async function connect(token: string, last = '', headers = {}) {
  const address = `http://localhost/phone/messages?${new URLSearchParams({ token, last })}`;
  const { body } = (await sandbox.handle(new Request(address, { headers })))!;
  const reader = body!.getReader();
  send('now');
  let text = '';
  while (!text.includes('"now"')) text += new TextDecoder().decode((await reader.read()).value);
  return {
    titles: [...text.matchAll(/"title":"([^"]+)"/g)].map(([, title]) => title),
    last: [...text.matchAll(/^id: (.+)$/gm)].at(-1)?.[1],
  };
}

test('A phone that was out of reach gets what it has missed, in order and once', async () => {
  register('phone');
  send('first', 'second');
  const first = await connect('phone');
  expect(first.titles).toEqual(['first', 'second', 'now']);

  // The line is dead by now, and still open for the sandbox.
  send('third', 'fourth');
  const second = await connect('phone', first.last);
  expect(second.titles).toEqual(['third', 'fourth', 'now']);

  // A browser opens a broken line again at its old address, and adds a header.
  send('fifth');
  const third = await connect('phone', first.last, { 'last-event-id': second.last });
  expect(third.titles).toEqual(['fifth', 'now']);
});

test('A phone gets nothing from before its token was registered, nor what went to another one', async () => {
  register('old phone');
  send('too early');
  register('phone');
  send('for both');
  expect((await connect('phone')).titles).toEqual(['for both', 'now']);
});

test('A new world has none of the old messages, and none of its own is taken for one of them', async () => {
  register('phone');
  const { last } = await connect('phone');
  send('old');
  sandbox.reset();
  register('phone');
  send('new');
  expect((await connect('phone', last)).titles).toEqual(['new', 'now']);
});

test('The latest hundred messages are kept', async () => {
  register('phone');
  send(...Array.from({ length: 120 }, (_, place) => `${place}`));
  const { titles } = await connect('phone');
  expect(titles).toHaveLength(101);
  expect(titles[0]).toBe('20');
});
