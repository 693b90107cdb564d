/*
 * Pins down what an action made by defineAction does when its answer is late, lost or refused, or
 * when the phone is offline. Orders go to a fake server, switches to a bare send function, and the
 * tests compare the status in the store with the requests that were noted. The orders of a test
 * share the subject wallet, so that a later one meets what an earlier one has left.
 */
import { refused } from '@/core/graphql/changes';
import { waitFor } from '@testing-library/react';
import * as network from '@/core/platform/network';
import { phone } from '@/core/platform/phone-panel/phone';
import { runLogoutResets } from '@/core/session/onLogout';
import { store } from '@/core/state/store';
import { defineAction } from '.';

type Order = { card: string };

/** A server that notes each request, and answers as the test says. */
function newServer() {
  const server = {
    requests: [] as string[],
    ordered: [] as string[],
    told: [] as string[],
    /** Whether the server can be asked what is true. */
    isReachable: true,
    // Runs after a request has arrived and before its order is recorded. If it rejects, the order
    // isn't recorded, unless the answer has done so itself.
    answer: async () => {},
  };
  const action = defineAction({
    async send({ card }: Order, { key }) {
      server.requests.push(key);
      await server.answer();
      server.ordered.push(card);
      return card;
    },
    async check({ card }) {
      if (!server.isReachable) throw new Error('No connection');
      return server.ordered.find((ordered) => ordered === card);
    },
    onUntold: ({ status }) => void server.told.push(status),
  });
  const order = (card = 'gold') => action.run('wallet', { card });
  const state = () => store.get(action.stateOf('wallet'));
  return { server, action, order, state };
}

/**
 * A function, because a promise rejected beforehand could be reported as unhandled before it is
 * awaited.
 */
const lose = () => Promise.reject(new Error('The connection was lost'));
const refuse = () => Promise.reject(refused('No'));

// Takes away what the actions remember, as a log-out does, so that the next test starts idle.
afterEach(runLogoutResets);

test('two presses send one request, and both get its outcome', async () => {
  const { server, order, state } = newServer();
  const presses = [order(), order()];
  expect(state().status).toBe('running');
  await Promise.all(presses);
  expect(server.requests).toHaveLength(1);
  expect(state()).toMatchObject({ status: 'done', result: 'gold' });
});

// Send fails in each row, so only check can make the outcome done: it finds gold where the answer
// recorded it before failing. A check that finds nothing leaves a refusal refused, but a lost
// answer unconfirmed.
test.each<[string, string, (ordered: string[]) => Promise<void>]>([
  ['done', 'lost after the server has acted', (ordered) => (ordered.push('gold'), lose())],
  ['done', 'a refusal of the repeated request', (ordered) => (ordered.push('gold'), refuse())],
  ['refused', 'a refusal', refuse],
  ['unconfirmed', 'lost before the server has acted', lose],
])('the outcome is %s if the answer is %s', async (status, _, answer) => {
  const { server, order, state } = newServer();
  server.answer = () => answer(server.ordered);
  await order();
  expect(state().status).toBe(status);
});

// While true is being sent, false is pressed: the last press differs from the value sent, and a
// second request follows. With a third press, true again, they match, and one request is enough.
test.each([
  ['the last press counts', [true, false], [true, false]],
  ['presses that lead back to the value being sent add no request', [true, false, true], [true]],
])('of a switch, %s', async (_, presses, requests) => {
  const sent: boolean[] = [];
  const light = defineAction({
    send: async (isOn: boolean) => void sent.push(isOn),
    isSwitch: true,
    onUntold() {},
  });
  const runs = presses.map((isOn) => light.run('lamp', isOn));
  // The state shows the last press at once, although the request under way carries the first.
  expect(store.get(light.stateOf('lamp'))).toMatchObject({ status: 'running', input: presses.at(-1) });
  await Promise.all(runs);
  expect(sent).toEqual(requests);
  expect(store.get(light.stateOf('lamp'))).toMatchObject({ status: 'done', input: presses.at(-1) });
});

// Offline, both presses are dropped, so the later press sends the only request. Otherwise the
// first request takes the connection with it: false is never sent, the status stays done, and the
// later press makes the second request.
test.each([
  ['drops presses that were made without a connection', true, [true]],
  ['keeps the last outcome if the connection is lost before the next request', false, [true, true]],
])('a switch %s', async (_, isOffline, requests) => {
  const sent: boolean[] = [];
  const light = defineAction({
    async send(isOn: boolean) {
      sent.push(isOn);
      phone.set({ isOffline: sent.length === 1 && !isOffline });
      return isOn;
    },
    isSwitch: true,
    onUntold() {},
  });
  phone.set({ isOffline });
  await Promise.all([true, false].map((isOn) => light.run('lamp', isOn)));
  expect(store.get(light.stateOf('lamp')).status).toBe(isOffline ? 'unsent' : 'done');
  phone.set({ isOffline: false });
  await light.run('lamp', true);
  expect(sent).toEqual(requests);
});

// A report of no connection may be out of date, and a failed reading says nothing, so neither
// holds the order back.
test.each([
  [
    'hasn’t reported yet that the connection is back',
    'getNetworkState',
    { isConnected: false, type: 'none' },
  ],
  ['can’t tell whether there is a connection', 'refreshNetworkState', undefined],
] as const)('an order is sent although the phone %s', async (_, read, answer) => {
  const reading = jest.spyOn(network, read);
  reading.mockImplementation(async () => answer ?? Promise.reject(new Error('No network service')));
  const { order, state } = newServer();
  await order();
  reading.mockRestore();
  expect(state().status).toBe('done');
});

test('an order without a connection isn’t kept for the next customer', async () => {
  const { order, state } = newServer();
  phone.set({ isOffline: true });
  const running = order();
  runLogoutResets();
  await running;
  // Comes before the expectation, so that the phone is online again for the next tests even if it
  // fails.
  phone.set({ isOffline: false });
  expect(state().status).toBe('idle');
});

test('a retry keeps the idempotency key until there is a definite answer', async () => {
  const { server, order, state } = newServer();
  server.answer = lose;
  await order();
  await order();
  server.answer = refuse;
  await order();
  expect(state().status).toBe('refused');
  server.answer = async () => {};
  await order();
  // Lost, lost, refused, done: the first three carry one key, so that a server can recognize the
  // repeats. The refusal is definite, and the fourth order gets a new key.
  const [first, second, third, fourth] = server.requests;
  expect([second, third]).toEqual([first, first]);
  expect(fourth).not.toBe(first);
});

test('without a connection nothing is sent, and an unconfirmed order keeps its key', async () => {
  const { server, order, state } = newServer();
  phone.set({ isOffline: true });
  await order();
  expect([state().status, server.requests]).toEqual(['unsent', []]);
  phone.set({ isOffline: false });
  server.answer = lose;
  await order();
  phone.set({ isOffline: true });
  // This attempt isn't sent, but the status stays unconfirmed instead of unsent, since the earlier
  // request may have reached the server.
  await order();
  expect(state().status).toBe('unconfirmed');
  phone.set({ isOffline: false });
  await order();
  expect(new Set(server.requests).size).toBe(1);
});

test('an action that the customer has left changes nothing, and the next one is sent', async () => {
  const { server, action, order, state } = newServer();
  server.answer = () => new Promise(() => {});
  void order();
  // Makes sure that abandon meets a request under way. Its answer never comes: without abandon,
  // the next order would join it and wait for ever.
  await waitFor(() => expect(server.requests).toHaveLength(1));
  action.abandon('wallet');
  expect(state().status).toBe('idle');
  server.answer = async () => {};
  await order();
  expect(state().status).toBe('done');
});

test('another order after a lost answer has a key of its own', async () => {
  const { server, order } = newServer();
  server.answer = lose;
  await order('gold');
  await order('silver');
  expect(new Set(server.requests).size).toBe(2);
});

test('the server is asked about a lost answer, and a retry sends nothing if it was done', async () => {
  const { server, action, order, state } = newServer();
  Object.assign(server, { answer: lose, isReachable: false });
  await order();
  expect(state().status).toBe('unconfirmed');
  server.ordered.push('gold');
  await action.clarify('wallet');
  expect(state().status).toBe('unconfirmed');
  server.isReachable = true;
  // The retry asks before it sends; check finds gold, so the number of requests stays at 1.
  await order();
  expect(state().status).toBe('done');
  expect(server.requests).toHaveLength(1);
});

test('a screen tells the outcome that it waits for, but none that is cleared up later', async () => {
  const { server, action, order } = newServer();
  const close = action.attend('wallet', 'done unconfirmed');
  Object.assign(server, { answer: lose, isReachable: false });
  await order();
  expect(action.takeNews('wallet')).toMatchObject({ status: 'unconfirmed' });
  server.ordered.push('gold');
  server.isReachable = true;
  // The screen has already had its news of this order, so what is found out later goes to
  // onUntold, although the screen is still attending.
  await action.clarify('wallet');
  expect(server.told).toEqual(['done']);
  server.answer = async () => {};
  await order('silver');
  close();
  expect(server.told).toEqual(['done', 'done']);
});

test('after a log-out, an answer changes nothing', async () => {
  const { server, order, state } = newServer();
  // Gets the resolver when a request arrives, so that the test decides when the answer comes.
  let answer = () => {};
  server.answer = () => new Promise<void>((resolve) => (answer = resolve));
  const running = order();
  runLogoutResets();
  answer();
  await running;
  expect(state().status).toBe('idle');
});

test('a retry that is asking about the first attempt at the log-out sends nothing afterwards', async () => {
  const { server, order } = newServer();
  Object.assign(server, { answer: lose, isReachable: false });
  await order();
  server.answer = refuse;
  const retry = order();
  // Falls into the time when the retry is still asking; the request that would follow isn't sent.
  runLogoutResets();
  await retry;
  expect(server.requests).toHaveLength(1);
});

test('a result stays in the list until the server lists it, and then follows the server', async () => {
  const { action, order } = newServer();
  await order();
  expect(action.unlisted('wallet', () => false)).toEqual(['gold']);
  expect(action.unlisted('wallet', () => true)).toEqual([]);
  // The server has listed gold once and no longer does, so it was removed there and must not
  // reappear.
  expect(action.unlisted('wallet', () => false)).toEqual([]);
});

test('a result that the server doesn’t list after ten minutes was removed elsewhere', async () => {
  const { action, order } = newServer();
  await order();
  phone.set({ skippedMinutes: 11 });
  expect(action.unlisted('wallet', () => false)).toEqual([]);
});

test('of a subject’s one value, the newest counts until the server has it, and then the server’s', async () => {
  const { action, order } = newServer();
  await order('gold');
  await order('silver');
  const shown = (stored: string) => action.unlisted('wallet', (saved) => saved === stored).at(-1) ?? stored;
  // At the first gold the server is behind: silver is newer and is shown. Then the server has
  // silver, and the saved results are forgotten, so the last gold is the server's own and counts.
  expect(['gold', 'silver', 'gold'].map(shown)).toEqual(['silver', 'silver', 'gold']);
});
