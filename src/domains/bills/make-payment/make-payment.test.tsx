/*
 * Drives the bill payment through the running app, from the form over the summary to the bank's
 * page and the outcome, against a sandbox that plays the server. Tests prepare or change the
 * sandbox's world, act as the customer, and then check the route, the dialogs, the logged requests
 * and the balance. The helpers build on one another: `openBankPage` needs `review` and `payNow`,
 * and `answer` needs a payment that has already reached the bank's page. Faults added to the
 * sandbox stand for lost, slow or refused requests.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { enterCard } from '@tests/support/cardPage';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { webPage } from '@tests/support/webPage';
import { billing } from '@sandbox/bills/data';
import { endPayment, payments, storedCards, vendorCards, type Card } from '@sandbox/payments/data';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { isBiometricsRequiredAtom } from '@/core/session/state/auth';
import { formatPenceToPounds } from '@/components/formatters';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';
import { BillsRoutes } from '../routeNames';
import { TEST_3DS_SCREEN } from './ThreeDSScreen';
import { billPayments } from './billPayment';

const app = testApp();
const { sandbox } = app;

/**
 * Looked up anew at each call, so a test sees and changes the account as it is in the sandbox at
 * that moment.
 */
const account = () => billing(sandbox.world, sandbox.world.customers[0]!);
/**
 * `billPayments` holds an entry under the customer's id as long as the outcome of a payment isn't
 * known. A success leaves none.
 */
const isUnconfirmed = () => billPayments.find(sandbox.world.customers[0]!.id) !== undefined;
/**
 * Counts only payments with a stored card. Payments with a new card use the operations
 * `MakePaymentAndStore` and `TopUpOneOff`, which this filter leaves out.
 */
const requests = () => sandbox.log.list().filter(({ name }) => name === 'MakePayment');
const amount = () => screen.getByTestId<HTMLInputElement>('payment-amount');
/**
 * Replaces the whole text of the field at once, rather than adding to what is there.
 */
const type = (text: string) => fireEvent.change(amount(), { target: { value: text } });
/** Presses a button of the dialog in front. */
const choose = (label: string) =>
  act(async () => fireEvent.click(screen.getByText(label, { selector: 'dialog button' })));
const payNow = () => app.press('BillPaymentConfirmationScreenSubmit');
/**
 * Waits, because `ThreeDSScreen` shows a loader until it has an address to open.
 */
const bankPage = () => screen.findByTestId(TEST_3DS_SCREEN);

/**
 * The id becomes part of the row's test id, `PAYMENT_METHOD-token`, and the digits show as
 * `****1111`. Tests that need a different card override the id, the fingerprint or both.
 */
const newCard: Card = {
  id: 'token',
  fingerprint: 'f',
  lastFourDigits: '1111',
  scheme: 'VISA',
  month: 4,
  year: 2039,
};
async function addCard(card: Card) {
  await app.press('add-new-card');
  await enterCard(card);
}

/** Goes from the form to the summary, with a stored card. */
async function review() {
  await app.press('PAYMENT_METHOD-card-1');
  await app.press('review-summary');
}

/**
 * Pays £20.50 with the stored card `card-1`. The params are spread last, so a test can add to them
 * or replace the amount.
 */
async function openBankPage(params?: object) {
  await app.open();
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050, ...params });
  await review();
  await payNow();
  return bankPage();
}

/** The bank ends the newest payment, and its page redirects to the app. */
async function answer(outcome: Record<string, string> = {}) {
  // A Map keeps the order of insertion, so the last value is the newest payment. It ends in the
  // sandbox before the redirect is reported, so the balance is already right when the app reads it
  // again.
  endPayment(sandbox.world, [...payments(sandbox.world).values()].at(-1)!, outcome);
  // Without an outcome the query is empty. `checkOutcome` then finds neither `error` nor
  // `rejected`, and takes the payment as made.
  const url = `larkspire://top-up?${new URLSearchParams(outcome)}`;
  await webPage(await bankPage()).tell('leave', { url });
}

beforeEach(() => void logIn(sandbox));
// A dialog that stayed in the document could be found by `choose`, or be counted, in the next
// test.
afterEach(() => {
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});

// The second round has another balance, so a form that kept the amount of the first visit would
// fail.
test('the form starts with the current balance at each visit', async () => {
  await app.open();
  for (const [balancePence, pounds] of [
    [4321, '43.21'],
    [5432, '54.32'],
  ] as const) {
    account().balancePence = balancePence;
    await app.go(BillsRoutes.PaymentForm);
    await waitFor(() => expect(amount().value).toBe(pounds));
    screen.getByText(`Total due: £${pounds}`);
    // Leaves the form, so that the next round opens it afresh.
    await app.goBack();
  }
});

// The balance falls to zero while the app is in the background. On return the field becomes empty
// instead of showing 0.00.
test('the form no longer suggests a bill that the customer has paid elsewhere meanwhile', async () => {
  account().balancePence = 4321;
  await app.open();
  await app.go(BillsRoutes.PaymentForm);
  await waitFor(() => expect(amount().value).toBe('43.21'));
  await act(async () => phone.set({ isAway: true }));
  account().balancePence = 0;
  await act(async () => phone.set({ isAway: false }));
  await waitFor(() => expect(amount().value).toBe(''));
});

// The link asks for 99900 pence, which is £999. Only navigation inside the app, as in
// `openBankPage`, may set the amount through this parameter.
test('a link can’t set the amount: the form starts with the balance', async () => {
  await app.open();
  account().balancePence = 4321;
  await app.follow('qv://bill-payment-form?amountInPence=99900');
  await waitFor(() => expect(amount().value).toBe('43.21'));
});

// Both the current and the billed payment method are Direct Debit here, which is what keeps the
// balance of the bill out of the field.
test('with a Direct Debit the amount starts empty, and an expired card can’t be chosen', async () => {
  await app.open();
  Object.assign(account(), { paymentMethod: 'DIRECT_DEBIT', billedPaymentMethod: 'DIRECT_DEBIT' });
  storedCards(sandbox.world, sandbox.world.customers[0]!)[0]!.year = 2020;
  await app.follow('qv://bill-payment-form');
  await screen.findByText(/^Your bank pays your bills by Direct Debit/);
  expect(amount().value).toBe('');
  // The comma is dropped when the field loses focus, so "1,234" becomes "1234".
  type('1,234');
  fireEvent.blur(amount());
  expect(amount().value).toBe('1234');
  // The press has no effect on the expired card: it stays unchecked.
  await app.press('PAYMENT_METHOD-card-1');
  expect(screen.getByTestId('PAYMENT_METHOD-card-1').getAttribute('aria-checked')).toBe('false');
  expect(screen.getByText('Expired 3/20')).toBeTruthy();
});

// In both cases one of the two payment methods isn't Direct Debit, so no bank is going to pay this
// bill and the form suggests its balance.
test.each([
  ['came out before the Direct Debit', 'CASH', 'DIRECT_DEBIT'],
  ['was left unpaid by a cancelled Direct Debit', 'DIRECT_DEBIT', 'CASH'],
] as const)('the form suggests a bill that %s', async (_, billedPaymentMethod, paymentMethod) => {
  await app.open();
  Object.assign(account(), { billedPaymentMethod, paymentMethod, balancePence: 4321 });
  await app.follow('qv://bill-payment-form');
  await waitFor(() => expect(amount().value).toBe('43.21'));
  // The absence of a text proves something only once the loading is over, as it could still appear
  // before that.
  await settled();
  expect(screen.queryByText(/^Your bank pays your bills/)).toBeNull();
});

// The response with the balance is held back until `letGo` is called, by which time the customer
// has typed an amount.
test('a balance that loads late doesn’t replace a typed amount', async () => {
  const letGo = sandbox.faults.hold('GetDueBalance');
  await app.open();
  await app.go(BillsRoutes.PaymentForm);
  type('42');
  letGo();
  // "Total due" shows that the balance has arrived. Without this wait the next check would pass
  // before anything could replace the amount.
  await screen.findByText(/Total due/);
  expect(amount().value).toBe('42');
});

// The 320 pence of the second case are below the least amount of 500 in `getAmountProblem`, hence
// the message. The credit gives neither an amount nor a total.
test.each([
  ['a credit leaves the amount empty', -1234, '', undefined],
  [
    'a balance that is too small to pay shows the error at once',
    320,
    '3.20',
    'Please enter amount greater than £5',
  ],
])('%s', async (_, balancePence, value, problem) => {
  await app.open();
  account().balancePence = balancePence;
  await app.go(BillsRoutes.PaymentForm);
  await screen.findByTestId('PAYMENT_METHOD-card-1');
  expect(amount().value).toBe(value);
  if (problem) screen.getByText(problem);
  else expect(screen.queryByText(/Total due/)).toBeNull();
});

// The balance is noted before the payment, so the rest that is due can be worked out as that
// balance less 2050 pence.
test('a payment lowers the balance, and ends at Home with a thank-you and the rest that is due', async () => {
  const before = account().balancePence;
  await openBankPage({ navigateToHomeOnSuccess: true });
  // A stored card is sent as `paymentMethod`, while a new one would be sent as
  // `externalPaymentMethod`.
  expect(requests()[0]!.body).toMatchObject({
    variables: { paymentMethod: 'card-1', amount: { value: 2050 }, returnURL: 'larkspire://top-up' },
  });
  await answer();
  await screen.findByText(/^Thank you for your successful payment/);
  expect(app.route()).toBe(DashboardRoutes.Root);
  expect(account().balancePence).toBe(before - 2050);
  await screen.findByText(`${formatPenceToPounds(before - 2050)} is due`);
  expect(isUnconfirmed()).toBe(false);
});

// The last value tells whether the next payment needs a confirmation. A rejection is a definite
// answer, so paying again asks nothing. An error leaves open whether money was taken, so the app
// asks first.
test.each([
  [
    { rejected: 'PAYMENT_REFUSED' },
    "Sorry, your payment wasn't accepted. Please try a different method or contact your bank.",
    false,
  ],
  // The bank may have taken the money.
  [{ error: 'timeout' }, 'Payment not confirmed', true],
])('after the outcome %j the form still has its entries', async (outcome, message, asks) => {
  await openBankPage();
  await answer(outcome);
  await screen.findByText(message);
  expect(app.route()).toBe(BillsRoutes.PaymentForm);
  expect(amount().value).toBe('20.50');
  expect(screen.getByTestId('PAYMENT_METHOD-card-1').getAttribute('aria-checked')).toBe('true');
  await choose('Ok');

  await app.press('review-summary');
  await payNow();
  if (asks) await choose('Continue');
  await bankPage();
  // One request for the first payment and one for the second: the failure itself caused no
  // repetition.
  expect(requests()).toHaveLength(2);
});

// The app's address is only a parameter in the query of this page's address. The real redirect
// afterwards must still end the payment.
test('a page of the bank that only mentions the app’s address doesn’t end the payment', async () => {
  await openBankPage();
  await webPage(await bankPage()).tell('request', { url: 'https://bank.example/?next=larkspire://top-up' });
  await settled();
  expect(app.route()).toBe(BillsRoutes.PaymentThreeDSecure);
  await answer();
  await screen.findByText(/^Thank you/);
});

// The address with the scheme of the bank's app is handed to the phone. The identity check at the
// end shows that the page wasn't replaced, so the customer can return to it and finish.
test('the bank’s page can open the bank’s app, and stays', async () => {
  const page = await openBankPage();
  await webPage(page).tell('leave', { url: 'bank://approve' });
  expect(phone.state.opened).toEqual(['bank://approve']);
  expect(await bankPage()).toBe(page);
});

test('nothing is asked after a successful payment, whatever the balance shows', async () => {
  await openBankPage();
  // The redirect is reported without `endPayment`, so the sandbox's balance stays as it was. The
  // redirect alone has to settle the payment.
  await webPage(await bankPage()).tell('leave', { url: 'larkspire://top-up' });
  await screen.findByText(/^Thank you for your successful payment/);
  await choose('Ok');
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await review();
  await payNow();
  // Reaching the bank's page without choosing "Continue" shows that no question came up.
  await bankPage();
  await answer({ rejected: 'PAYMENT_REFUSED' });
  await screen.findByText('Bill payment rejected');
});

describe('a customer isn’t charged twice', () => {
  test('after a double press', async () => {
    await app.open();
    await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
    await review();
    const button = await screen.findByTestId('BillPaymentConfirmationScreenSubmit');
    // Both clicks are in a single `act`, so the second one comes before the app has had time to
    // show that it is paying.
    await act(async () => {
      fireEvent.click(button);
      fireEvent.click(button);
    });
    await bankPage();
    expect(requests()).toHaveLength(1);
  });

  // The messages are dispatched by hand because both have to arrive within one `act`. Their source
  // is the window of the page's frame, which marks them as coming from that page.
  test('after a redirect that is reported twice', async () => {
    const { contentWindow: source } = (await openBankPage()) as HTMLIFrameElement;
    const data = { webView: 'leave', url: 'larkspire://top-up' };
    await act(async () => {
      window.dispatchEvent(new MessageEvent('message', { source, data }));
      window.dispatchEvent(new MessageEvent('message', { source, data }));
    });
    await screen.findByText(/^Thank you/);
    // One thank-you and one analytics event: the second report of the redirect is ignored.
    expect(document.querySelectorAll('dialog')).toHaveLength(1);
    expect(await app.events('bill_payment_succeeded')).toHaveLength(1);
  });

  /** The app says which payment may have gone through, and pays again only if the customer confirms it. */
  async function expectQuestion(sent = 1) {
    const button = await screen.findByTestId('BillPaymentConfirmationScreenSubmit');
    // A double press asks once.
    await act(async () => {
      fireEvent.click(button);
      fireEvent.click(button);
    });
    // The amount is that of the unconfirmed payment, not of the one about to be made.
    await screen.findByText(/whether your payment of £20.50 at \d\d:\d\d went through. If it did/);
    // `choose` looks for a single match and throws if there are two, so a second dialog from the
    // double press would fail here.
    await choose('Cancel');
    expect(requests()).toHaveLength(sent);
    await payNow();
    await choose('Continue');
    await bankPage();
    expect(requests()).toHaveLength(sent + 1);
  }

  test('after a lost response', async () => {
    // The payment reaches the sandbox and only its response goes missing. That is why two payments
    // exist after the second one.
    sandbox.faults.add({ operation: 'MakePayment', kind: 'lost', times: 1 });
    await app.open();
    await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
    await review();
    await payNow();
    await screen.findByText('Payment not confirmed');
    expect(requests()).toHaveLength(1);
    await choose('Ok');
    // The new payment is for £30, yet the question must still name £20.50.
    type('30');
    await app.press('review-summary');
    await expectQuestion();

    // That was another payment. Its refusal says nothing about the first one.
    expect(payments(sandbox.world).size).toBe(2);
    // `answer` ends the newest payment, which is the second. The first stays unconfirmed.
    await answer({ rejected: 'PAYMENT_REFUSED' });
    await screen.findByText('Bill payment rejected');
    expect(isUnconfirmed()).toBe(true);
  });

  test('while a payment is under way that the customer has gone back from', async () => {
    // The delay leaves time to go back and press again while the first request is still under way.
    sandbox.faults.add({ operation: 'MakePayment', kind: 'slow', ms: 500, times: 1 });
    await app.open();
    await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
    await review();
    await payNow();
    await app.goBack();
    await choose('Stop');
    await screen.findByText('Paying...');
    // A press during "Paying..." sends nothing, as the count of one shows.
    await payNow();
    expect(requests()).toHaveLength(1);

    // The bank was never asked, so the next payment needs no confirmation.
    await screen.findByText('Pay now');
    await payNow();
    await bankPage();
  });

  // "Carry on" keeps the bank's page open, and "Stop" returns to the summary. By then the bank has
  // been asked, so the payment may still go through and the next one needs a confirmation.
  test('after going back from the bank’s page', async () => {
    await openBankPage();
    await act(async () => phone.pressBack());
    await choose('Carry on');
    expect(app.route()).toBe(BillsRoutes.PaymentThreeDSecure);
    await app.goBack();
    await choose('Stop');
    expect(app.route()).toBe(BillsRoutes.PaymentConfirmation);
    await expectQuestion();
  });

  // The lock ends the payment without an outcome. The record of it must outlast the log-out and
  // the restart, or the customer could pay the same bill again without being asked.
  test('after an app lock, a log-out and a restart during the payment', async () => {
    await openBankPage();
    await act(async () => store.set(isBiometricsRequiredAtom, true));
    await screen.findByText('Payment not confirmed');
    await choose('Ok');
    await act(async () => store.set(isBiometricsRequiredAtom, false));
    await act(logout);
    // Unmounts the app, so that the next `open` acts as a restart.
    cleanup();
    await app.open();
    await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
    await review();
    await expectQuestion();
  });

  // The first request fails with `UNAUTHENTICATED`, and the bank's page opens nevertheless. The
  // sandbox must hold one payment after that, not two.
  test('after a token refresh', async () => {
    sandbox.faults.add({ operation: 'MakePayment', kind: 'error', code: 'UNAUTHENTICATED', times: 1 });
    await openBankPage();
    expect(payments(sandbox.world).size).toBe(1);
  });
});

// The payment ends in the sandbox, but no redirect is reported. The app can learn of it only by
// reading the balance again.
test('a payment that ends after the customer has left shows in the balance', async () => {
  const balance = async () => (await screen.findByTestId('bill-due-card')).textContent;
  await app.open();
  await app.go(BillsRoutes.Bills);
  expect(await balance()).toContain(formatPenceToPounds(account().balancePence));
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await review();
  await payNow();
  await bankPage();
  endPayment(sandbox.world, [...payments(sandbox.world).values()][0]!, {});
  await app.goBack();
  await choose('Stop');
  await app.go(BillsRoutes.Bills);
  await waitFor(async () => expect(await balance()).toContain(formatPenceToPounds(account().balancePence)));
});

// The fault applies once, so a repeated request would go through. The count of one shows that this
// error, unlike an expired token, isn't followed by another attempt.
test('a payment that the API refuses ends with an error, and isn’t sent again', async () => {
  sandbox.faults.add({ operation: 'MakePayment', kind: 'error', code: 'BAD_USER_INPUT', times: 1 });
  await app.open();
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await review();
  await payNow();
  await screen.findByText("Oops, something's gone wrong. Please try again later.");
  expect(app.route()).toBe(BillsRoutes.PaymentForm);
  expect(requests()).toHaveLength(1);
});

// The sandbox sends only a reason code. The text is the one that `billPayment.ts` keeps for that
// code.
test('the reason of an API error is explained in the app’s own words', async () => {
  sandbox.faults.add({ operation: 'MakePayment', kind: 'error', reason: 'INVALID_PAYMENT_METHOD' });
  await app.open();
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await review();
  await payNow();
  await screen.findByText("Sorry, this payment method doesn't work. Please try a different card.");
});

test('if the connection is lost during a payment, the form is open beneath the offline screen', async () => {
  // The response is lost only after 300 ms, so the phone goes offline while the payment is under
  // way.
  sandbox.faults.add({ operation: 'MakePayment', kind: 'lost', ms: 300, times: 1 });
  await app.open();
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await review();
  await payNow();
  await act(async () => phone.set({ isOffline: true }));
  await screen.findByText('Payment not confirmed');
  await choose('Ok');
  await app.press('no-internet-screen-ok');
  expect(app.route()).toBe(BillsRoutes.PaymentForm);
});

// The connection goes on the summary, before "Pay" is pressed. The app can therefore say for
// certain that nothing was sent.
test('without a connection no payment is sent', async () => {
  await app.open();
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await review();
  await act(async () => phone.set({ isOffline: true }));
  await app.press('no-internet-screen-ok');
  await payNow();
  await screen.findByText(/^Nothing was sent/);
  expect(requests()).toHaveLength(0);
});

test('a payment stays open if the customer presses "Pay" without a connection, and an old message lies beneath', async () => {
  await app.open();
  await app.go('NoInternetConnectionScreen');
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await review();
  await act(async () => phone.set({ isOffline: true }));
  // Two offline screens lie in the stack with the same test id. The last one is in front.
  await act(async () => screen.getAllByTestId('no-internet-screen-ok').at(-1)!.click());
  await payNow();
  await act(async () => screen.getAllByTestId('no-internet-screen-ok').at(-1)!.click());
  expect(app.route()).toBe(BillsRoutes.PaymentConfirmation);
});

test('a new card can be stored with its payment, for bills and for the cashback wallet', async () => {
  // The card vendor has to know the token before a payment can refer to it.
  vendorCards(sandbox.world).set('token', newCard);
  await app.open();
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await addCard(newCard);
  await app.press('save-new-card');
  await app.press('review-summary');
  await payNow();
  await bankPage();
  await answer();

  const isAsked = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;
  // `onDone` fetches the payment methods again only for a payment that stores its card. The
  // cashback wallet's list is among them.
  await waitFor(() => expect(isAsked('GetCashbackPaymentMethods')).toBe(1));
  await choose('Ok');
  await app.go(BillsRoutes.PaymentForm);
  await app.press('PAYMENT_METHOD-token');
  // The card is in the stored list now and the list of new cards was emptied. If it were still in
  // both, it would show twice.
  expect(screen.getAllByText('****1111')).toHaveLength(1);
  // The card is stored now.
  expect(screen.queryByTestId('save-new-card')).toBeNull();
});

// Capture is forbidden as long as the card page is open, and allowed again once the card is
// entered. An interruption also covers the window.
test('a new card is entered on the form, which no screenshot shows, and is chosen', async () => {
  await app.open();
  await app.go(BillsRoutes.PaymentForm);
  await app.press('add-new-card');
  await screen.findByTestId('card-page');
  expect(app.route()).toBe(BillsRoutes.PaymentForm);
  expect(phone.state.isCaptureForbidden).toBe(true);
  await act(async () => phone.set({ isInterrupted: true }));
  screen.getByTestId('window-cover');
  await act(async () => phone.set({ isInterrupted: false }));
  // The customer looks up the number in another app. What they have typed stays.
  const page = screen.getByTestId('card-page');
  await act(async () => phone.set({ isAway: true }));
  await act(async () => phone.set({ isAway: false }));
  // The same element is still there, so the page wasn't loaded again and its entries weren't lost.
  expect(screen.getByTestId('card-page')).toBe(page);

  await enterCard(newCard);
  expect(phone.state.isCaptureForbidden).toBe(false);
  expect(screen.getByTestId('PAYMENT_METHOD-token').getAttribute('aria-checked')).toBe('true');
  await app.events('add_new_payment_card_clicked');
  await app.events('new_payment_card_added');
});

// Both entries have the same fingerprint but different ids. The later one takes the place of the
// earlier, so `token` is the id that remains.
test('a new card that is entered twice is listed once', async () => {
  await app.open();
  await app.go(BillsRoutes.PaymentForm);
  await addCard({ ...newCard, id: 'earlier' });
  await addCard(newCard);
  expect(screen.getAllByText('****1111')).toHaveLength(1);
  screen.getByTestId('PAYMENT_METHOD-token');
});

// Pressing the card that is already selected keeps the tick. Adding another card selects that one
// and clears the tick, so no card is stored without the customer's wish.
test('"Save selected card" holds for the card for which it was ticked', async () => {
  const isSaved = () => screen.getByTestId('save-new-card').getAttribute('aria-checked');
  await app.open();
  await app.go(BillsRoutes.PaymentForm);
  await addCard(newCard);
  await app.press('save-new-card');
  await app.press('PAYMENT_METHOD-token');
  expect(isSaved()).toBe('true');
  await addCard({ ...newCard, id: 'other', fingerprint: 'other' });
  expect(isSaved()).toBe('false');
});

test('a log-out at the bank’s page asks for no more data', async () => {
  await app.open();
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await review();
  await payNow();
  // Requests still under way must be logged before the count is taken, or they would look like
  // requests made after the log-out.
  await settled();
  const before = sandbox.log.list().length;
  await act(logout);
  await settled();
  const asked = sandbox.log.list().slice(before);
  // Other services may still be called. Only the customer's data and messages must not be asked
  // for again.
  expect(asked.filter(({ service }) => ['graphql', 'messaging'].includes(service))).toEqual([]);
});
