/*
 * Checks that a request without any response doesn't trap the customer: a list offers a retry, a
 * step can be left and a loading screen closes. Each test opens the app with the normal time limit
 * and silences one operation only afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { buildSettings } from '@/core/buildSettings';

const app = testApp();
/** Leaves an operation without a response. The time limit is short from then on, since a slow machine needs it before. */
function silence(operation: string) {
  jest.replaceProperty(buildSettings, 'requestLimit', 500);
  app.sandbox.faults.add({ operation, kind: 'never' });
}

// This also undoes `replaceProperty`, so the short time limit doesn't reach the next test.
afterEach(jest.restoreAllMocks);

test('a screen whose request gets no response offers a retry', async () => {
  await app.open();
  silence('GetBillList');
  await app.go('List');
  await screen.findByText('Sorry, something went wrong');
  app.sandbox.faults.clear();
  // Brings back the normal time limit before the retry, which now gets a response and may need
  // longer than 500 milliseconds.
  jest.restoreAllMocks();
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByTestId('bills-list-screen');
});

test('a step whose request gets no response lets the customer go back in the end', async () => {
  await app.open();
  await app.go('ReferAFriend');
  const directDebit = { holder: 'Alex Morgan', number: '38290041', sortCode: '200415' };
  await app.go('DashboardDirectDebitConfirm', { directDebit });
  silence('SetupDirectDebit');
  await app.press('direct-debit-confirm-confirmation-button');
  // The request is still pending, so going back has no effect yet. Only after the time limit does
  // the dialog appear, and once it is closed the same step back works.
  await app.goBack();
  expect(app.route()).toBe('DashboardDirectDebitConfirm');
  const close = await screen.findByText('Ok', { selector: 'dialog button' });
  await act(async () => fireEvent.click(close));
  await app.goBack();
  expect(app.route()).toBe('ReferAFriend');
});

test('the screen about a new account closes if its request gets no response', async () => {
  await app.open();
  silence('GetAccountDetails');
  await app.follow('qv://Account');
  await screen.findByText('Loading account...');
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
});
