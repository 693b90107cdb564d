/*
 * Runs the app against a sandbox API and checks when the message about a new account opens, what
 * closes it and how to log out from it. joinToday returns the data of an account that isn't ready,
 * so that a test can change it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { accountData } from '@sandbox/account/data';
import { testApp } from '@tests/support/app';

const app = testApp();
const press = () => app.press('account-refetch');
const isWaiting = async () => {
  await screen.findByText("We're busy processing your order");
  expect(app.route()).toBe('AccountProcessing');
};

async function joinToday() {
  await app.open({ customer: 'Nia' });
  await isWaiting();
  return accountData(
    app.sandbox.world,
    app.sandbox.world.customers.find(({ firstName }) => firstName === 'Nia')!,
  );
}

test('a new customer sees the message until a response contains the account', async () => {
  const account = await joinToday();
  await press();
  await isWaiting();

  account.readyAt = new Date(0);
  // The account is ready by now, so only these faults keep the message open. Each spoils one
  // request: three presses fail and the fourth gets through.
  for (const kind of ['status', 'drop', 'garbage']) {
    app.sandbox.faults.add({ operation: 'GetAccountDetails', kind, times: 1 });
    await press();
    await isWaiting();
  }
  // Holds the response back, as the loader could otherwise be gone before the check.
  const letGo = app.sandbox.faults.hold('GetAccountDetails');
  await press();
  await screen.findByText('Loading account...');
  letGo();
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
});

test('a link to the message leads to Home if the account is already set up', async () => {
  await app.open();
  const open = async (fault: object) => {
    app.sandbox.faults.add({ operation: 'GetAccountDetails', ...fault, times: 1 });
    await app.follow('qv://Account');
    await waitFor(() => expect(app.route()).toBe('Dashboard'));
    // An empty list proves that the fault was used up, so the screen did send a request before it
    // closed.
    expect(app.sandbox.faults.list()).toEqual([]);
  };
  await open({ kind: 'slow', ms: 50 });
  // A failure that doesn't mention the setup closes the screen too, since isKnown stays false.
  await open({ kind: 'drop' });
});

test('a closed message doesn’t open again by itself, and the customer can log out from it', async () => {
  await joinToday();
  await app.goBack();
  // This changes the navigation state, which AccountWatch listens to.
  await app.go('ReferAFriend');
  expect(app.route()).toBe('ReferAFriend');

  // Without isProcessing the screen asks the API first, and the account still isn't ready.
  await app.go('AccountProcessing');
  fireEvent.click(await screen.findByRole('button', { name: 'Log out' }));
  await act(async () => (await screen.findByText('Logout')).click());
  await screen.findByText('Log in with password');
});
