/*
 * Opens the notification centre in the sandboxed app and checks its cards, its empty state and its
 * refresh at each visit. Clicks are read from the customer's messages, and fetches are counted in
 * the request log.
 */
import { screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { customerMessages } from '@sandbox/messaging/data';

const { sandbox, open, press, go, route } = testApp();

/**
 * Without a name the app opens with its default customer, the first one in the sandbox's world.
 */
async function openCentre(customer?: string) {
  await open({ customer });
  await go('NotificationCenter');
}

test('a press on a card opens its address, and is reported even without one', async () => {
  await openCentre();
  const titles = await screen.findAllByTestId(/^notification-centre-acc/);
  expect(titles.map(({ textContent }) => textContent)).toEqual([
    expect.stringContaining('Your latest bill is ready'),
    expect.stringContaining('Is it really us?'),
    expect.stringContaining('Moving soon?'),
  ]);
  // This card has no address, so the route stays the same, yet its id comes first in the clicks
  // below.
  await press('notification-centre-acc-1001-6');
  expect(route()).toBe('NotificationCenter');
  await press('notification-centre-acc-1001-5');
  expect(route()).toBe('List');
  await waitFor(() =>
    expect(customerMessages(sandbox.world, sandbox.world.customers[0]!).clicks).toEqual([
      'acc-1001-6',
      'acc-1001-5',
    ]),
  );
});

test('an empty notification centre says so, and closing it leads back', async () => {
  await openCentre('Sam');
  await screen.findByText('Check back again soon for new updates');
  await press('notification-centre-close');
  expect(route()).toBe('Dashboard');
});

test('the cards are refreshed at each visit, and the old ones stay after a failure', async () => {
  // Makes the request during the start fail once, so the cards that appear come from the centre's
  // own fetch.
  sandbox.faults.add({ path: '/messaging/cards', kind: 'status', times: 1 });
  await openCentre();
  await screen.findByText('Moving soon?');

  sandbox.faults.add({ path: '/messaging/cards', kind: 'status' });
  await press('notification-centre-close');
  await go('NotificationCenter');
  // Three requests: the failed one at the start and one for each of the two visits.
  await waitFor(() =>
    expect(sandbox.log.list().filter(({ name }) => name === '/messaging/cards')).toHaveLength(3),
  );
  expect(screen.getByText('Moving soon?')).toBeTruthy();
});
