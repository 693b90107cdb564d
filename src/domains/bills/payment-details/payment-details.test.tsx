/*
 * Checks which ways to pay the payments screen offers, by running the app against a sandbox. The
 * tests edit a customer's billing record in the sandbox world, open the screen and then look at
 * the rendered text. Edits made before the screen opens shape its first answer, while later ones
 * show only after another request.
 */
import { act, screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { billing } from '@sandbox/bills/data';
import { phone } from '@/core/platform/phone-panel/phone';
import { BillsRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;

const isAsked = (name: string) => sandbox.log.list().some((entry) => entry.name === name);

async function openPayments(customer: string) {
  await app.open({ customer });
  await app.go(BillsRoutes.Payments);
}

test.each(['CASH', 'UNSPECIFIED', undefined])(
  'customers who pay by %s can set up a Direct Debit, or pay now',
  async (paymentMethod) => {
    Object.assign(billing(sandbox.world, sandbox.world.customers[0]!), { paymentMethod });
    await openPayments('Alex');
    await app.press('make-a-payment');
    expect(app.route()).toBe(BillsRoutes.PaymentForm);
    screen.getByText('Set up a Direct Debit');
    // The log of the sandbox proves that nobody asked for details that these customers can't have.
    expect(isAsked('GetDirectDebitDetails')).toBe(false);
  },
);

test('a Direct Debit that was cancelled elsewhere disappears when the app returns to the front', async () => {
  const ruth = sandbox.world.customers.find(({ firstName }) => firstName === 'Ruth')!;
  await openPayments('Ruth');
  await screen.findByText('****0041');
  // The record changes only after the old digits are on the screen, so they can disappear only
  // through a new request.
  Object.assign(billing(sandbox.world, ruth), { paymentMethod: 'CASH', directDebit: undefined });
  await act(async () => phone.set({ isAway: true }));
  await act(async () => phone.set({ isAway: false }));
  await screen.findByTestId('make-a-payment');
  expect(screen.queryByText('****0041')).toBeNull();
});

test.each([
  ['with its details', true, '****0041'],
  ['without them', false, 'Set up a Direct Debit'],
])('customers with a Direct Debit aren’t offered to pay now: %s', async (_, hasDetails, text) => {
  const ruth = sandbox.world.customers.find(({ firstName }) => firstName === 'Ruth')!;
  // The payment method itself stays as it was; only the details behind it are gone.
  if (!hasDetails) billing(sandbox.world, ruth).directDebit = undefined;
  // It fails once, so that the press on "Try again" gets an answer.
  sandbox.faults.add({ operation: 'GetPaymentMethod', kind: 'error', times: 1 });
  await openPayments('Ruth');
  await screen.findByText('Sorry, something went wrong');
  expect(screen.queryByTestId('make-a-payment')).toBeNull();

  screen.getByText('Try again').click();
  await screen.findByText(text);
  expect(screen.queryByTestId('make-a-payment')).toBeNull();
});
