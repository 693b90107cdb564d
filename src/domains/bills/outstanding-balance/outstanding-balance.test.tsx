/*
 * Drives the outstanding balance screen in the whole app against a sandbox whose customer data the
 * tests change directly. The tests cover both ways to pay, a response without an amount, and the
 * links to help. Amounts are set in pence and read from the screen in pounds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { billing, bookPayment } from '@sandbox/bills/data';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { accessTokenAtom } from '@/core/session/state/auth';
import { BillsRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;

/**
 * The customer and the account are looked up at each call, so a test that changes the world reads
 * its current state.
 */
const alex = () => sandbox.world.customers[0]!;
const account = () => billing(sandbox.world, alex());

/** Opens the screen for a customer with an overdue balance. */
async function open(overduePence: number) {
  // The app opens first, the balance changes next, and only then does the link open the screen, so
  // its first load already has the new balance. The amount is added to what the account holds.
  await app.open();
  account().balancePence += overduePence;
  await app.follow('qv://home/account/outstanding-balance');
}

// The amount makes a round trip: 123,456 pence is shown as £1,234.56, and reaches the form as
// 123,456 again. It is above £1,000, so it also covers the comma between the thousands.
test('customers without a Direct Debit pay the overdue balance in the app', async () => {
  await open(123_456);
  await screen.findByText('£1,234.56');
  await app.press('pay-now-button');
  expect(RootNavigation.getCurrentRoute()).toMatchObject({
    name: BillsRoutes.PaymentForm,
    params: { amountInPence: 123_456 },
  });
});

// The steps of open are written out here because the payment method must change before the screen
// loads.
test('customers with a Direct Debit pay in the account web app, and return to the new balance', async () => {
  await app.open();
  account().paymentMethod = 'DIRECT_DEBIT';
  account().balancePence += 50;
  await app.follow('qv://home/account/outstanding-balance');
  await screen.findByText('£0.50');
  await app.press('pay-now-button');
  const page = await screen.findByTitle<HTMLIFrameElement>('Web page');
  expect(page.src).toBe(`${buildSettings.accountWebUrl}/billing`);
  // The access token may appear neither in the address of the page nor in that of the app.
  expect(page.src + location.href).not.toContain(store.get(accessTokenAtom));

  // A payment of 50 is booked while the page is open, so the balance goes from £0.50 to £0.00. The
  // old amount would still be there if closing the page didn't refresh it.
  bookPayment(sandbox.world, alex(), 50);
  await act(async () => phone.pressBack());
  await screen.findByText('£0.00');
  expect(app.route()).toBe('DashboardOutstandingBalance');
});

test('a missing balance is an error, and not £0.00', async () => {
  void initSentry(beforeSend);
  // Adding NaN makes the balance NaN, which stands for an amount that the API can't give.
  await open(NaN);
  await screen.findByText('Sorry, something went wrong');
  // Matches a text that is nothing but an amount, so £0.00 would fail here.
  expect(screen.queryByText(/^£\S*$/)).toBeNull();
  expect(screen.getByText(/^If you're struggling to pay/)).toBeTruthy();
  await waitFor(() =>
    expect(crashReports(sandbox)).toMatchObject([
      { message: expect.stringContaining('outstandingBalanceAmount not set') },
    ]),
  );
  // The balance is assigned, since adding to NaN would leave it NaN.
  account().balancePence = 1_000_000;
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('Outstanding balance:');
});

test.each([
  ['qv.example/payment-help', 'SupportFAQCategory', { faqCategoryID: 'billing_and_payments' }],
  ['Contact us', 'HelpAndSupport', {}],
])('"%s" leads to the help in the app', async (text, name, params) => {
  await open(1000);
  fireEvent.click(await screen.findByText(text));
  await waitFor(() => expect(app.route()).toBe(name));
  // An empty object matches any parameters, so for "Contact us" only the route is really checked.
  expect(RootNavigation.getCurrentRoute()?.params ?? {}).toMatchObject(params);
});
