/*
 * Plays card top-ups through the app against a sandbox, from the choice of a card through the
 * bank's 3-D Secure page to a success, an error or "not confirmed". A test acts as the customer,
 * who presses buttons and goes back, and as the bank's page, which sends messages with `tell`. It
 * then compares the sandbox's request log and wallet balance with what the customer is shown.
 * Faults added to the sandbox refuse, delay or lose single requests, and must be added before the
 * request they are meant for.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { enterCard } from '@tests/support/cardPage';
import { challengePage } from '@tests/support/challengePage';
import { crashReports } from '@tests/support/crashReports';
import { webPage } from '@tests/support/webPage';
import { cardAccount } from '@sandbox/cashback/data';
import { cardTransactions, finish, verifiedCards } from '@sandbox/cashback/money/data';
import { storedCards, vendorCards, type Card } from '@sandbox/payments/data';
import { initSentry } from '@/core/crash';
import { phone } from '@/core/platform/phone-panel/phone';
import { buildSettings } from '@/core/buildSettings';
import { beforeSend } from '@/shell/crash/beforeSend';
import { RootNavigation } from '@/core/navigation';
import { SessionExpiredRoutes } from '@/core/session/routeNames';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { isBiometricsRequiredAtom } from '@/core/session/state/auth';
import { darkModeAtom } from '@/core/session/state/appPreferences';
import { WalletRoutes } from '../../wallet/routeNames';
import { MoneyRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;

/**
 * Looks the wallet up at each call, so that a balance is the sandbox's present one and not a copy
 * from the start of the test.
 */
const wallet = () => cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!;
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name);
/**
 * Counts payments with a stored card. A new card is charged by another operation,
 * CbcTopUpWalletWithNewPaymentMethod, and isn't included.
 */
const topUps = () => sent('CbcTopUpWallet').length;
/**
 * Looks only inside dialogs, so that a button with the same label on the screen beneath isn't
 * pressed.
 */
const choose = (label: string) =>
  act(async () => fireEvent.click(screen.getByText(label, { selector: 'dialog button' })));

const openCards = async (flags = {}) => {
  await app.open({ flags });
  // The amount is in pence: 2500 is the £25.00 that the question about an earlier top-up names.
  await app.go(MoneyRoutes.TopUpDebitCard, { walletId: wallet().id, amount: 2500 });
};

async function submit(card = 'card-1') {
  await app.press(`payment-method-${card}`);
  await app.press('payment-selection-submit');
}

/** Submits a top-up and starts the bank's check. */
async function startPaying(flags = {}) {
  await openCards(flags);
  await submit();
  const page = await challengePage();
  await page.tell('create-fingerprint');
  // The charge is sent when the page asks to create a fingerprint, not when the card is submitted.
  // Waiting for it means that callers start with a payment whose money may already move.
  await waitFor(() => expect(topUps()).toBe(1));
  return page;
}

const pressBack = () => act(async () => phone.pressBack());

/**
 * Approves the transactions on the sandbox's side. The page's own 'succeeded' message is a
 * separate step, so tests call this first.
 */
const approve = () => {
  for (const transaction of cardTransactions(sandbox.world).values()) transaction.state = 'approved';
};

beforeAll(() => void initSentry(beforeSend));

let before = 0;
// Tests compare with this balance, so a top-up of £25.00 is `before + 2500` whatever the sandbox's
// wallet holds.
beforeEach(() => {
  logIn(sandbox);
  before = wallet().balance;
});
afterEach(() => {
  // A dialog left open by one test would still be found by `choose` in the next.
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});

test('an approved top-up reaches the wallet once, and going back doesn’t reopen the payment', async () => {
  const page = await startPaying({ cashback_top_up_logging: true });
  approve();
  await page.tell('succeeded');
  await screen.findByText('Top up successful!');
  // £209.50 is the £184.50 from before plus the £25.00 of this top-up.
  expect(screen.getByTestId('top-up-success').textContent).toContain('Your balance is now£209.50');
  expect(wallet().balance).toBe(before + 2500);
  // Success replaces the payment's screens with the wallet beneath it, so one press must lead to
  // the wallet.
  await pressBack();
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));

  const steps = () => crashReports(sandbox).map(({ message }) => message);
  // Waits for the last step first, because the comparison below needs the complete list in its
  // exact order. '3DS event' is in it twice, once for each message that the page has sent.
  await waitFor(() => expect(steps()).toContain('Top-up succeeded'));
  expect(steps()).toEqual([
    'Top-up status is now "PAYMENT_SELECTION"',
    'Top-up submitted',
    'Top-up status is now "THREE_D_SECURE"',
    '3DS event',
    'Attempting to perform top-up',
    'Top-up performed with existing payment method',
    'Top-up action required',
    '3DS event',
    'Attempting top-up continue 3DS',
    'Top-up succeeded',
  ]);
});

test('a new card pays with its token, which appears in no crash report, event or address', async () => {
  const card: Card = {
    id: 'secret-token',
    fingerprint: 'f-9',
    lastFourDigits: '0002',
    scheme: 'VISA',
    month: 2,
    year: 2028,
  };
  vendorCards(sandbox.world).set(card.id, card);
  const addCard = async (id: string) => {
    await app.press('add-new-payment-method-button');
    await enterCard({ ...card, id });
    await screen.findByTestId(`payment-method-${id}`);
  };
  await openCards();
  // The customer enters the same card twice. Each time it gets another token.
  await addCard('earlier-token');
  await addCard(card.id);
  // There is one row and not two, because both tokens belong to the card with fingerprint f-9. The
  // request below must carry the later token.
  expect(screen.getAllByText('Expires: 02/28')).toHaveLength(1);
  await app.pressText('Save selected card for further payments');
  await app.press('payment-selection-submit');
  await (await challengePage()).tell('create-fingerprint');
  // The payment ends in a refusal, so the search for the token below also covers what is logged
  // when a payment fails.
  await screen.findByText('Your payment has been refused by your bank.');
  expect(sent('CbcTopUpWalletWithNewPaymentMethod')[0]!.body).toMatchObject({
    variables: { externalPaymentMethodToken: card.id, savePaymentMethod: false, cardFingerprint: 'f-9' },
  });
  // The GraphQL request has to carry the token, so that service is left out of the search.
  const others = sandbox.log.list().filter(({ service }) => service !== 'graphql');
  expect(JSON.stringify(others)).not.toContain(card.id);
});

test('an expired card can’t be chosen for a top-up', async () => {
  // Just the year changes, so the card's expiry reads 03/20 below.
  storedCards(sandbox.world, sandbox.world.customers[0]!)[0]!.year = 2020;
  await openCards();
  // Presses the card and then the button. Neither may have an effect: the card stays unchecked and
  // the customer stays on the choice of a card.
  await submit();
  expect(screen.getByTestId('payment-method-card-1').getAttribute('aria-checked')).toBe('false');
  screen.getByText('Expired: 03/20');
  screen.getByText('Select payment card');
});

test('£1,000 that is typed key by key is a top-up of £1,000', async () => {
  await app.open({ flags: { cashback_open_banking_top_up: false } });
  await app.go(MoneyRoutes.TopUpWallet, { walletId: wallet().id });
  const field = await screen.findByTestId<HTMLInputElement>('topUpFormInput');
  // Each key is added to what the field shows by then, so whatever the field does to its text
  // between two keys is part of the test. Setting "1,000" at once would miss that.
  for (const key of '1,000') fireEvent.change(field, { target: { value: field.value + key } });
  await app.press('top-up-amount-submit');
  await screen.findByText('£1,000.00');
});

// An error from the page is a payment that has failed, while a timeout leaves its outcome open.
// That is why the two titles differ.
test.each([
  ['the page of the bank fails', 'error', 'Unable to top up'],
  ['the bank’s answer takes too long', 'finalization-timeout', 'Top-up not confirmed'],
])('when %s, the customer is told what is known', async (_, action, message) => {
  const page = await startPaying();
  await page.tell(action);
  await screen.findByText(message);
  // Nothing was approved in either case, so the balance hasn't moved.
  expect(wallet().balance).toBe(before);
});

test('a failed check by the bank is a failed payment, and another card can pay at once', async () => {
  // The refusal comes with a reason, which makes the outcome known and selects the text about the
  // 3DS check.
  sandbox.faults.add({ operation: 'CbcCompleteFingerprint', kind: 'error', reason: 'THREEDS_REFUSED' });
  const page = await startPaying();
  await page.tell('trigger-completion');
  await screen.findByText('The 3D Secure (3DS) check on your payment card failed.');
  // A refused check must end the payment before the request that would continue it.
  expect(sent('CbcContinue3DsTransaction')).toHaveLength(0);
  await app.pressText('Back');
  // No question comes between this and the bank's page, since a refused payment leaves nothing in
  // doubt.
  await submit('card-2');
  // This card needs neither approve() nor a 'succeeded' message: the payment is complete once the
  // charge is answered.
  await (await challengePage()).tell('create-fingerprint');
  await screen.findByText('Top up successful!');
  expect(wallet().balance).toBe(before + 2500);
});

test('without a response from the bank’s fingerprint check, the payment may have been made', async () => {
  // A bare status 500 gives no reason, unlike a refusal. The charge was already sent by then, so
  // the app can't call the payment failed.
  sandbox.faults.add({ operation: 'CbcCompleteFingerprint', kind: 'status', status: 500 });
  const page = await startPaying();
  await page.tell('trigger-completion');
  await screen.findByText('Top-up not confirmed');
});

test('a page that loads itself again during the payment offers the same approval again', async () => {
  await openCards();
  await submit();
  const page = await challengePage();
  // Collects the codes that the app posts into the page's frame to start an approval.
  const approvals: string[] = [];
  page.frame.contentWindow!.addEventListener('message', ({ data }) => {
    if (data?.code?.startsWith('startLifecycle')) approvals.push(data.code);
  });
  // The second round stands for the page after it has loaded itself again.
  for (const count of [1, 2]) {
    await page.tell('create-fingerprint');
    await waitFor(() => expect(approvals).toHaveLength(count));
  }
  // The app must repeat the approval it already has. A different code would mean a second
  // transaction, which the count of one top-up below rules out too.
  expect(approvals[1]).toBe(approvals[0]);
  approve();
  await page.tell('succeeded');
  await screen.findByText('Top up successful!');
  expect([topUps(), wallet().balance]).toEqual([1, before + 2500]);
});

test('the outcome of a stopped payment is shown, and until then no other can be started', async () => {
  // The delay keeps the first charge running while the customer stops it and submits again. It
  // applies to one request, so the later payment isn't slowed down.
  sandbox.faults.add({ operation: 'CbcTopUpWallet', kind: 'slow', ms: 500, times: 1 });
  await openCards();
  await submit('card-2');
  await (await challengePage()).tell('create-fingerprint');
  await pressBack();
  await choose('Stop');
  await submit('card-2');
  // The second submit shows the progress of the payment that is still running and doesn't start
  // another.
  screen.getByText('Topping up...');
  await screen.findByText('Top up successful!');
  expect([topUps(), wallet().balance]).toEqual([1, before + 2500]);
  // Now that the outcome has been shown, the same order gets as far as the bank's page without a
  // question.
  await app.go(MoneyRoutes.TopUpDebitCard, { walletId: wallet().id, amount: 2500 });
  await submit('card-2');
  await challengePage();
});

test('a refused payment isn’t taken for an earlier one of the same amount that arrives late', async () => {
  await startPaying();
  await pressBack();
  await choose('Stop');
  await submit('card-2');
  // The stopped payment may still go through, so the app asks before the second one.
  await choose('Continue');
  const page = await challengePage();
  // The second payment hasn't been sent at this point, so the first transaction in the map is the
  // stopped one.
  const [earlier] = cardTransactions(sandbox.world).values();
  // The earlier £25.00 arrives just before the second payment is refused. Judging by the amount
  // alone, the app would take that money for the second payment and show a success.
  finish(sandbox.world, earlier!);
  sandbox.faults.add({ operation: 'CbcTopUpWallet', kind: 'error', reason: 'PAYMENT_REFUSED' });
  await page.tell('create-fingerprint');
  await screen.findByText('Your payment has been refused by your bank.');
});

test('a payment goes on if the session is renewed while the customer is asked whether to stop it', async () => {
  const page = await startPaying();
  await pressBack();
  // The session screen covers the payment while the question is open. After it is left, both the
  // dialog and the bank's page must still work.
  await app.go(SessionExpiredRoutes.Retry);
  await act(async () => RootNavigation.goBack());
  await choose('Carry on');
  approve();
  await page.tell('succeeded');
  await screen.findByText('Top up successful!');
});

test('a 3-D Secure page that never loads can be left, and times out without a charge', async () => {
  // Lowers the limit so that the page's timeout comes within the time of the test.
  jest.replaceProperty(buildSettings, 'requestLimit', 400);
  await openCards();
  await submit();
  await challengePage();
  // The page hasn't started, so nothing was sent and the customer gets back to the cards without
  // being asked.
  await pressBack();
  await waitFor(() => expect(screen.getByText('Select payment card')).toBeTruthy());
  await submit();
  // Without a request the failure is certain, so the title is "Top up failed" and not "Top-up not
  // confirmed".
  await screen.findByText('Top up failed');
  expect(topUps()).toBe(0);
});

test('going back just as the 3-D Secure page starts charges nothing', async () => {
  await openCards();
  await submit('card-2');
  const page = await challengePage();
  // Both happen in one act, so the page's message follows the back press at once, before the test
  // waits for the screen.
  await act(async () => {
    phone.pressBack();
    await page.tell('create-fingerprint');
  });
  // The next payment doesn't ask whether to pay again.
  await submit('card-2');
  await challengePage();
  expect(topUps()).toBe(0);
});

// These tests repeat, interrupt or lose a part of a payment and then count the charges that were
// sent. Where the outcome stays unknown, the next payment must ask before it sends anything.
describe('nobody is charged twice', () => {
  /** Expects the next payment to ask first, because the last one may have gone through. */
  async function expectQuestion() {
    await app.press('payment-method-card-1');
    const button = screen.getByTestId('payment-selection-submit');
    // A double press asks once.
    await act(async () => {
      fireEvent.click(button);
      fireEvent.click(button);
    });
    // The question names the amount and the time of the earlier top-up, so that the customer can
    // find it among their transactions.
    await screen.findByText(/whether your top-up of £25.00 at \d\d:\d\d went through. If it did/);
    await choose('Cancel');
    // The one request is that of the earlier payment. Cancelling must not add a second.
    expect(topUps()).toBe(1);
  }

  test('by a double press, a page that starts again or a change of the colour mode', async () => {
    await openCards();
    await app.press('payment-method-card-1');
    const button = await screen.findByTestId('payment-selection-submit');
    // The second click follows without a wait for the screen, so the button can't rely on having
    // been replaced by then.
    await act(async () => {
      fireEvent.click(button);
      fireEvent.click(button);
    });
    const page = await challengePage();
    // The message is sent twice, as by a page that starts again.
    await page.tell('create-fingerprint', 2);
    await act(async () => store.set(darkModeAtom, 'DARK_MODE/ON'));
    const again = await challengePage();
    // It must be the very same frame. Another one would mean that the change of colours had loaded
    // the bank's page anew in the middle of a payment.
    expect(again.frame).toBe(page.frame);
    await again.tell('create-fingerprint');
    await waitFor(() => expect(topUps()).toBe(1));
    expect(cardTransactions(sandbox.world).size).toBe(1);
  });

  test('by an approval that arrives several times, as events and as a redirect', async () => {
    const page = await startPaying();
    approve();
    await page.tellWithoutKey('succeeded');
    // A message without the key must have no effect, even though the bank has approved the payment
    // by now.
    expect(sent('CbcContinue3DsTransaction')).toHaveLength(0);
    await page.tell('fallback');
    // The transactions are keyed by their tokens, and the redirect carries such a token in its
    // address.
    const [token] = cardTransactions(sandbox.world).keys();
    await page.goTo(`http://localhost/payment-processing-bar?transaction_token=${token}`);
    await page.tell('succeeded', 2);
    // An error that arrives after the approval must not turn the success into a failure.
    await page.tell('error');
    await screen.findByText('Top up successful!');
    // The approval came by a redirect and by two messages, yet the payment is continued once.
    expect(sent('CbcContinue3DsTransaction')).toHaveLength(1);
    expect(wallet().balance).toBe(before + 2500);
  });

  // The first operation starts the charge and the second completes it after the bank's approval.
  // Each can get lost, and each loss leaves the customer in doubt.
  const operations = ['CbcTopUpWallet', 'CbcContinue3DsTransaction'];
  const payWith = async (operation: string, kind: string) => {
    sandbox.faults.add({ operation, kind, times: 1 });
    const page = await startPaying();
    approve();
    // If the charge itself was lost, the page has got no approval to report, so it is told of a
    // success just for the other operation.
    if (operation !== 'CbcTopUpWallet') await page.tell('succeeded');
  };

  // The request is lost here, while in the next test the response is. The app can't tell these
  // apart, so it must ask in both.
  test.each(operations)('by a retry after a lost request for %s', async (operation) => {
    await payWith(operation, 'drop');
    await screen.findByText('Top-up not confirmed');
    await choose('Ok');
    await app.go(MoneyRoutes.TopUpDebitCard, { walletId: wallet().id, amount: 2500 });
    await expectQuestion();
  });

  test.each(operations)('by a retry after a lost response to %s', async (operation) => {
    // With a verified card the charge completes without a check by the bank. Otherwise no money
    // would have moved yet when the response to the first request is lost.
    if (operation === 'CbcTopUpWallet') verifiedCards(sandbox.world, sandbox.world.customers[0]!).add('f-1');
    await payWith(operation, 'lost');
    await screen.findByText('Top-up not confirmed');
    // The money has arrived although the customer was told that the top-up isn't confirmed. A
    // retry without a question would charge them again.
    expect([topUps(), wallet().balance]).toEqual([1, before + 2500]);
    await choose('Ok');
    await app.go(MoneyRoutes.TopUpDebitCard, { walletId: wallet().id, amount: 2500 });
    await expectQuestion();
    await submit();
    await choose('See transactions');
    expect(app.route()).toBe(WalletRoutes.WalletDetails);
  });

  test('by a retry after the bank’s page was lost during the check', async () => {
    const page = await startPaying();
    // The phone is offline just while the bank's page makes its request. The charge has already
    // been sent, so its outcome is unknown.
    phone.set({ isOffline: true });
    await webPage(page.frame).tell('request', { url: 'http://localhost/bank' });
    phone.set({ isOffline: false });
    await screen.findByText('Top-up not confirmed');
    await choose('Ok');
    await app.press('no-internet-screen-ok');
    await app.go(MoneyRoutes.TopUpDebitCard, { walletId: wallet().id, amount: 2500 });
    await expectQuestion();
  });

  test('by a retry after going back during the bank’s check', async () => {
    await startPaying();
    await pressBack();
    await choose('Carry on');
    // Carrying on must leave the bank's page in place.
    expect(screen.getByTestId('3DS2-page')).toBeTruthy();
    await pressBack();
    await choose('Stop');
    // Stopping leads back to the choice of a card, so the question is expected without opening
    // that screen again.
    await expectQuestion();
    expect(app.route()).toBe(MoneyRoutes.TopUpDebitCard);
  });

  test('by a retry after the app lock and a log-out have interrupted a payment', async () => {
    await startPaying();
    // The app lock interrupts the payment after its charge was sent, so the customer must be told
    // that it isn't confirmed.
    await act(async () => store.set(isBiometricsRequiredAtom, true));
    await screen.findByText('Top-up not confirmed');
    await choose('Ok');
    await act(async () => store.set(isBiometricsRequiredAtom, false));
    await act(logout);
    // Unmounts the app, which openCards then opens again. The doubt about the payment must outlast
    // both this and the log-out.
    cleanup();
    await openCards();
    await expectQuestion();
  });
});

test('if the top-up limit is missing, the screen shows an error and not "limit reached"', async () => {
  // Keeps the fetch from before the spy, which the replacement needs for the real answers.
  const { fetch } = globalThis;
  const answer = jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const response = await fetch(input, init);
    // Changes the answer to the wallet query alone, which is recognised by the operation name at
    // the end of its address.
    if (!String(input).endsWith('=CashbackTopUpWallet')) return response;
    const { data } = await response.json();
    return Response.json({ data: { wallet: { ...data.wallet, topUpAllowance: null } } });
  });
  await app.open();
  await app.go(MoneyRoutes.TopUpWallet, { walletId: wallet().id });
  await screen.findByText('Sorry, something went wrong');
  // The retry must get the real limits, so the spy has to go before the button is pressed.
  answer.mockRestore();
  await app.pressText('Try again');
  await screen.findByText('Continue');
});

test('nobody knows the outcome of a payment whose response is null, so the next one asks', async () => {
  // The response has neither an error nor a transaction, so it proves neither a refusal nor a
  // success.
  sandbox.faults.add({ operation: 'CbcTopUpWallet', kind: 'null' });
  await openCards();
  await submit();
  await (await challengePage()).tell('create-fingerprint');
  await screen.findByText('Top-up not confirmed');
  await choose('Ok');
  await openCards();
  await submit();
  await screen.findByText('Another top-up?');
});

test('without the stored cards, a new one can still be added', async () => {
  // A failure to load the stored cards must not take away the button for adding one.
  sandbox.faults.add({ operation: 'GetCBCPaymentsMethods', kind: 'error' });
  await openCards();
  await screen.findByTestId('add-new-payment-method-button');
});
