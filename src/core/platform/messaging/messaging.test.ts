/*
 * Runs the messaging module against the sandbox's service and checks which events arrive for which
 * customer. The module keeps its customer and stored events between tests, so each test starts
 * with a login and ends with a log-out, which empties the store.
 */
import { waitFor } from '@testing-library/react';
import { testSandbox } from '@tests/support/sandbox';
import { customerMessages } from '@sandbox/messaging/data';
import {
  fetchContentCards,
  forgetMessagingCustomer,
  logCardClicked,
  logCardDismissed,
  logCardImpression,
  setMessagingCustomer,
} from './index';

const sandbox = testSandbox();
const [alex, , , , grace] = sandbox.world.customers;
const received = () => customerMessages(sandbox.world, alex!);
const ids = async () => (await fetchContentCards()).map(({ id }) => id);

beforeEach(() => setMessagingCustomer(alex!.id));
afterEach(forgetMessagingCustomer);

test('a dismissal that failed to be sent is repeated before the cards are fetched', async () => {
  sandbox.faults.add({ path: '/messaging/events', kind: 'drop', times: 1 });
  logCardDismissed('acc-1001-1');
  // The first attempt has been made and dropped. The event stays stored, so fetching the cards
  // sends it again first.
  await waitFor(() => expect(sandbox.log.list()).toHaveLength(1));
  expect(received().dismissals.size).toBe(0);
  expect(await ids()).not.toContain('acc-1001-1');
});

test('events during a request follow in the next one, and none is sent twice', async () => {
  sandbox.faults.add({ path: '/messaging/events', kind: 'slow', ms: 50, times: 1 });
  logCardClicked('acc-1001-1');
  // Sends the first click at once. The second is stored during that request, and since only the
  // one sent event is cut off, the loop sends the other next.
  const cards = ids();
  logCardClicked('acc-1001-2');
  await cards;
  expect(received().clicks).toEqual(['acc-1001-1', 'acc-1001-2']);
});

test('the last events before a log-out are sent for that customer, and later ones aren’t sent', async () => {
  logCardImpression('acc-1001-1');
  forgetMessagingCustomer();
  logCardImpression('acc-1001-2');
  setMessagingCustomer(grace!.id);
  // Also waits for the log-out's request, if it is still running.
  await ids();
  expect([...received().impressions]).toEqual(['acc-1001-1']);
  expect(customerMessages(sandbox.world, grace!).impressions.size).toBe(0);
});
