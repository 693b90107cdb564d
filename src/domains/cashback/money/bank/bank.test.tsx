/*
 * Runs top-ups by bank transfer through the whole app against a sandbox that plays the API. The
 * helpers open a checkout for £25.00, build the deep links with which the bank leads back, and
 * post events as the checkout page would. The tests then check the route, the requests sent and
 * the top-up kept in `topUps`. Together they pin down which links and events may end a payment,
 * and when the next one asks for confirmation.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { answered } from '@tests/support/settled';
import { webPage } from '@tests/support/webPage';
import { cardAccount } from '@sandbox/cashback/data';
import { bankAccounts, bankPayments, endBankPayment } from '@sandbox/cashback/money/data';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { now } from '@/core/platform/clock';
import { store } from '@/core/state/store';
import { WalletRoutes } from '../../wallet/routeNames';
import { MoneyRoutes } from '../routeNames';
import { openPaymentsAtom } from '@/components/payments/payments';
import { topUps } from '../walletPayments';
import { logoOf } from './banks';

const app = testApp();
const { sandbox } = app;

const alex = () => sandbox.world.customers[0]!;
const wallet = () => cardAccount(sandbox.world, alex()).wallets[0]!;
/**
 * Lists the logged requests of one operation, so that a test can prove a payment was started once
 * or not at all.
 */
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name);
/**
 * Has the same form as the links the app gives to the checkout, with the query left to each test.
 */
const linkWith = (query: string) => `qv://cashback/wallet/${wallet().id}/topup/open-banking?${query}`;
const page = () => screen.findByTestId('trustly-webview');

async function openCheckout(account?: string) {
  await app.open();
  // Loads the balance, with which the one after the payment is compared.
  await app.go(MoneyRoutes.TopUpWallet, { walletId: wallet().id });
  // Waits until the screen has rendered before the next navigation.
  await screen.findByText('Continue');
  return goToCheckout(account);
}

/**
 * Goes straight to the bank screen with 2500 pence, so links need `amount=2500` to match. The
 * default is an account used before, with the token `bank-1`.
 */
async function goToCheckout(account = 'bank-account-bank-1') {
  await app.go(MoneyRoutes.TopUpOpenBanking, { walletId: wallet().id, amount: 2500 });
  await app.press(account);
  await app.press('accounts-list-continue-button');
  return page();
}

beforeEach(() => void logIn(sandbox));
// Removes dialogs that a test left in the document, so that the next one doesn't find them.
afterEach(() => {
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});

// The second case pays from a new account, for which no token is expected.
test.each([
  ['bank-account-bank-1', 'bank-1'],
  ['bank-account-newBankAccount', undefined],
])('a payment with %s ends when the bank’s link reports success', async (account, token) => {
  await openCheckout(account);
  expect((sent('InitiateOpenBankingPayment')[0]!.body as { variables: object }).variables).toMatchObject({
    accountReference: expect.stringContaining(`/customer/account-number/${alex().accountNumber}`),
    ...(token && { paymentMethodToken: token }),
    returnToAppUrl: linkWith('amount=2500'),
  });
  const [payment] = bankPayments(sandbox.world).values();
  // Fills in an account only where the payment has none.
  payment!.account ??= bankAccounts(sandbox.world, alex())[0]!;
  endBankPayment(sandbox.world, payment!, true);
  // A link with another amount doesn't belong to this payment.
  await app.follow(linkWith('amount=99900&result=success'));
  // The link reports success for 99900 pence, but the open payment is for 2500, so the checkout
  // stays.
  expect(app.route()).toBe(MoneyRoutes.TopUpOpenBanking);
  await app.follow(linkWith('amount=2500&result=success'));
  await screen.findByText('Top-up successful!');
  screen.getByText('£25.00');
  // The phone's own back button must lead to the wallet as well, not to the finished checkout.
  await act(async () => phone.pressBack());
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
});

// The sandbox's payment is not ended here, so the link alone has to settle the top-up.
// `goToCheckout` would get stuck if a confirmation came up.
test('after a link that reports success, the next payment doesn’t ask, whatever the balance shows', async () => {
  await openCheckout();
  await app.follow(linkWith('amount=2500&result=success'));
  await screen.findByText('Top-up successful!');
  await goToCheckout();
});

test('a link back from the bank without a result keeps the checkout open', async () => {
  const frame = await openCheckout();
  await app.follow(linkWith('amount=2500'));
  // Being the same element proves that the page was not mounted again, which would lose what the
  // customer has entered at the bank.
  expect(await page()).toBe(frame);
  expect(sent('CbcInitiatePayment')).toHaveLength(1);
});

// Covers a link without a result, a well-formed success, an amount that is no number, and a
// missing amount.
test.each(['amount=2500', 'amount=2500&result=success', 'amount=abc&result=success', 'result=fail'])(
  'if there was no payment, a link with %s opens the wallet and starts no payment',
  async (query) => {
    await app.open();
    await app.follow(linkWith(query));
    await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
    expect(sent('CbcInitiatePayment')).toHaveLength(0);
  },
);

test('if there was no payment, a link leads back to a wallet that is open already', async () => {
  await app.open();
  await app.go(WalletRoutes.WalletDetails, { walletId: wallet().id });
  // The key identifies one instance of a screen. An equal key afterwards shows that no second
  // wallet screen was opened on top.
  const before = RootNavigation.getCurrentRoute()!.key;
  await app.follow(linkWith('result=fail'));
  await waitFor(() => expect(RootNavigation.getCurrentRoute()!.key).toBe(before));
});

/** A top-up that began before the app was restarted. */
const beginEarlier = (isAtBank = true) =>
  act(async () =>
    store.set(openPaymentsAtom, { [`top-up/${wallet().id}`]: { amount: 2500, time: now(), isAtBank } }),
  );

test('the bank’s link ends a payment that began before the app was restarted', async () => {
  await app.open();
  await beginEarlier();
  await app.follow(linkWith('amount=2500&result=fail'));
  await screen.findByText('Sorry, we’re having some technical issues. Please try again.');
  await app.pressText('Back');
  expect(app.route()).toBe(MoneyRoutes.TopUpMethod);
  // The reported failure did not discard the top-up, so a later success for the same amount can
  // still complete it. Only then is it gone from `topUps`.
  await app.follow(linkWith('amount=2500&result=success'));
  await screen.findByText('Top-up successful!');
  expect(topUps.find(wallet().id)).toBeUndefined();
});

// In the second case the amount matches, but the top-up isn't marked as being at the bank, so the
// link must leave it alone.
test.each([
  ['another amount', 'amount=99900&result=success', true],
  ['a payment by card', 'amount=2500&result=success', false],
])('a link says nothing about %s', async (_, query, isAtBank) => {
  await app.open();
  await beginEarlier(isAtBank);
  await app.follow(linkWith(query));
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  expect(topUps.find(wallet().id)).toBeDefined();
});

/** Posts an event from the checkout page. */
const tellOf = (frame: HTMLElement, type: string, url?: string) =>
  webPage(frame).tell('message', { data: JSON.stringify({ eventType: 'checkout-event', type, url }) });

test('the checkout opens the bank’s page or app but no link into this app, and leads back when it is cancelled', async () => {
  // Web addresses go through `window.open`, while other schemes are recorded in
  // `phone.state.opened`. The mock keeps a real window from opening.
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  const checkout = await openCheckout();
  const tell = (type: string, url?: string) => tellOf(checkout, type, url);
  await tell('onTrustlyCheckoutRedirect', 'qv://logout');
  // A link with the app's own scheme is ignored. Otherwise the page could log the customer out.
  expect(phone.state.opened).toEqual([]);
  await tell('onTrustlyCheckoutRedirect', 'bank://pay?from=event');
  // The page can reach a bank's app in two ways, by a redirect event or by navigating to a link.
  // Both have to work.
  await webPage(checkout).tell('leave', { url: 'bank://pay?from=link' });
  expect(phone.state.opened).toEqual(['bank://pay?from=event', 'bank://pay?from=link']);
  await tell('onTrustlyCheckoutRedirect', 'https://bank.example/pay');
  expect(open).toHaveBeenCalledWith('https://bank.example/pay', '_blank', 'noopener');
  await tell('onTrustlyCheckoutAbort');
  await waitFor(() => expect(app.route()).not.toBe(MoneyRoutes.TopUpOpenBanking));
  // Cancelling on the page itself leaves at once, without the confirmation that going back brings
  // up.
  expect(document.querySelector('dialog')).toBeNull();
});

// Names are compared in lower case: `The Cumberland` finds the code `cmbs`, which is among the
// grounded ones, while `svbk` is not.
test.each([
  ['The Cumberland', true],
  ['Silicon Valley Bank UK', false],
])('the logo of %s has a background of its own: %s', (bankName, isGrounded) => {
  expect(logoOf(bankName)).toMatchObject({ isGrounded });
});

test('screen readers announce each payment method with its costs', async () => {
  await app.open();
  await app.go(MoneyRoutes.TopUpMethod, { walletId: wallet().id, amount: 2500 });
  // The label and the costs must be parts of one accessible name, hence a single pattern across
  // both.
  await screen.findByRole('radio', { name: /Instant bank transfer.*Unlimited free top-ups/ });
  screen.getByRole('radio', { name: /Debit card.*£0\.35 per additional top-up/ });
});

test('going back from the checkout asks for confirmation, and so does the next payment', async () => {
  await openCheckout();
  await app.goBack();
  await act(async () => fireEvent.click(screen.getByText('Stop', { selector: 'dialog button' })));
  await app.go(MoneyRoutes.TopUpMethod, { walletId: wallet().id, amount: 2500 });
  const button = await screen.findByTestId('top-up-method-submit');
  // A double press asks once.
  await act(async () => {
    // Both clicks fall within one `act`, so the second arrives before the screen has been updated
    // for the first.
    fireEvent.click(button);
    fireEvent.click(button);
  });
  // `findByText` fails on more than one match, so this also proves that there is a single dialog.
  await screen.findByText('Another top-up?');
});

test('a payment that a link reports as failed is unconfirmed', async () => {
  await openCheckout();
  await app.follow(linkWith('amount=2500&result=fail'));
  await screen.findByText('Something went wrong');
  // The top-up is kept, because a link is no proof that nothing was paid.
  expect(topUps.find(wallet().id)).toMatchObject({ amount: 2500 });
});

test('after going back just before the checkout opens, the next payment doesn’t ask for confirmation', async () => {
  // Holds back the reply with the checkout's address, so that the customer can leave while it is
  // still on its way.
  const letGo = sandbox.faults.hold('InitiateOpenBankingPayment');
  await app.open();
  await app.go(MoneyRoutes.TopUpMethod, { walletId: wallet().id, amount: 2500 });
  await app.go(MoneyRoutes.TopUpOpenBanking, { walletId: wallet().id, amount: 2500 });
  await app.press('accounts-list-continue-button');
  await waitFor(() => expect(sent('InitiateOpenBankingPayment')).toHaveLength(1));
  await act(async () => {
    await app.goBack();
    // The reply arrives only after the screen was left. No checkout was shown, so nobody can have
    // paid and no top-up may be remembered.
    letGo();
    await answered();
  });
  await app.press('top-up-method-submit');
  // Reaching the list of accounts directly shows that no confirmation came in between.
  await screen.findByTestId('accounts-list-continue-button');
});

test('a checkout that is left without paying says nothing about an earlier payment', async () => {
  await app.open();
  await beginEarlier();
  await tellOf(await goToCheckout(), 'onTrustlyCheckoutAbort');
  await waitFor(() => expect(app.route()).not.toBe(MoneyRoutes.TopUpOpenBanking));
  // Both payments belong to the same wallet. Cancelling the new one must not clear the earlier
  // one, which may still have been paid.
  expect(topUps.find(wallet().id)).toMatchObject({ amount: 2500 });
});

test('a checkout that fails to load can be retried', async () => {
  // Only the first request fails, so the retry gets its token and the page opens.
  sandbox.faults.add({ operation: 'CbcInitiatePayment', kind: 'error', times: 1 });
  await app.open();
  await app.go(MoneyRoutes.TopUpOpenBanking, { walletId: wallet().id, amount: 2500 });
  await app.press('accounts-list-continue-button');
  await app.pressText('Retry');
  await page();
});

test('if the accounts can’t be loaded the checkout opens, and stays when they load later', async () => {
  sandbox.faults.add({ operation: 'ListFinancePaymentMethods', kind: 'error', times: 1 });
  await app.open();
  await app.go(MoneyRoutes.TopUpOpenBanking, { walletId: wallet().id, amount: 2500 });
  const checkout = await page();
  // Leaving the app and coming back makes it request the accounts again, this time without the
  // fault.
  await act(async () => phone.set({ isAway: true }));
  await act(async () => phone.set({ isAway: false }));
  // The second request loads the accounts.
  await waitFor(() => expect(sent('ListFinancePaymentMethods')).toHaveLength(2));
  // The accounts are known now, yet the same page stays and no second payment is started.
  expect(await page()).toBe(checkout);
  expect(sent('CbcInitiatePayment')).toHaveLength(1);
});
