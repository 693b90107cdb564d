/*
 * Plays whole payments against the sandbox and checks two things: how much the server has really
 * made, and whether the app asks before the next payment. Each way of paying is a Way object with
 * the same steps: fill the form, press the button, go to the bank, let the bank take the money,
 * and end its page. The tests combine these steps with lost answers, errors, a closed app, the app
 * lock or a customer who goes back. The order matters, because taking the money changes the server
 * alone, while ending the page is what the app hears of it.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { challengePage } from '@tests/support/challengePage';
import { settled } from '@tests/support/settled';
import { webPage } from '@tests/support/webPage';
import { billing } from '@sandbox/bills/data';
import { cardAccount } from '@sandbox/cashback/data';
import {
  autoTopUps,
  bankPayments,
  cardTransactions,
  endBankPayment,
  finish,
  verifiedCards,
} from '@sandbox/cashback/money/data';
import { charge } from '@sandbox/cashback/payments';
import { endPayment, payments, vendorCards } from '@sandbox/payments/data';
import { phone } from '@/core/platform/phone-panel/phone';
import { askForMissing } from '@/core/recovery';
import { logout } from '@/core/session/logout';
import { isBiometricsRequiredAtom } from '@/core/session/state/auth';
import { store } from '@/core/state/store';
import { definePayments, openPaymentsAtom } from '@/components/payments/payments';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { CardsRoutes } from '@/domains/cashback/cards/routeNames';
import { MoneyRoutes } from '@/domains/cashback/money/routeNames';

const app = testApp();
const { sandbox } = app;

const alex = () => sandbox.world.customers[0]!;
const bills = () => billing(sandbox.world, alex());
const wallet = () => cardAccount(sandbox.world, alex()).wallets[0]!;
const inWallet = () => ({ walletId: wallet().id });
/**
 * A Map keeps the order of insertion, so the last value is the one added latest. With an empty map
 * the result is undefined, so callers must first make sure that the payment exists.
 */
const newest = <Item,>(items: Map<string, Item>) => [...items.values()].at(-1)!;
/**
 * Leaves out movements from before the sandbox's start, so a first payment gives 1 and not the
 * length of the history.
 */
const movements = (type: string) => () =>
  wallet().transactions.filter((one) => one.type === type && one.at > sandbox.world.startedAt).length;

/** A way of paying. Each pays the same amount every time. */
type Way = {
  /** Goes to the button that sends, which is pressed afterwards. */
  fill: () => Promise<void>;
  button: string;
  /** Goes from the button to the bank's page, if the payment has one. */
  goToBank?: () => Promise<unknown>;
  /** The bank takes the money, and says nothing. */
  take?: () => void;
  /** The bank's page ends, or the bank's link is opened. */
  end?: (isPaid: boolean) => Promise<void>;
  /** The request that moves the money. */
  operation: string;
  /** How many payments the server has made. */
  made: () => number;
  shows: RegExp | string;
};

const billPage = async () => webPage(await screen.findByTestId('ThreeDSScreen'));
const bill: Way = {
  async fill() {
    await app.go(BillsRoutes.PaymentForm, { amountInPence: 2000 });
    await app.press('PAYMENT_METHOD-card-1');
    await app.press('review-summary');
  },
  button: 'BillPaymentConfirmationScreenSubmit',
  goToBank: billPage,
  // Changes the payment on the server without a word to the page, which lets a test separate the
  // money from the news about it.
  take: () => endPayment(sandbox.world, newest(payments(sandbox.world)), {}),
  // The page reports its end by leaving for an app address. An error in the query marks failure,
  // whether or not the money was taken.
  end: async (isPaid) =>
    (await billPage()).tell('leave', { url: `larkspire://top-up${isPaid ? '' : '?error=TIMEOUT'}` }),
  operation: 'MakePayment',
  made: () => bills().payments.length,
  shows: /^Thank you for your successful payment/,
};

/** Adds a card on the vendor's page. */
async function addCard() {
  const card = { id: 'token', fingerprint: 'f-9', scheme: 'VISA', lastFourDigits: '1111' } as const;
  // The vendor must know the token before the page announces it, as the server looks up cards
  // there when the app uses the token.
  vendorCards(sandbox.world).set('token', { ...card, month: 4, year: 2039 });
  const page = await screen.findByTestId<HTMLIFrameElement>('card-page');
  // The page holds a key in its own source. The message has to carry the same key, so it is read
  // out of the frame and not made up here.
  const [, key] = /PAGE_KEY = "([^"]+)"/.exec(page.srcdoc) ?? [];
  const details = { ...card, card_type: 'visa', last_four_digits: '1111', month: 4, year: 2039 };
  const data = { token: 'token', spreedlyResponse: details };
  await webPage(page).tell('message', { data: JSON.stringify({ key, type: 'token-created', data }) });
}

/**
 * Shares the bank page, the count and the success text with the bill, and replaces the form steps
 * and the request that moves the money.
 */
const billByNewCard: Way = {
  ...bill,
  async fill() {
    await app.go(BillsRoutes.PaymentForm, { amountInPence: 2000 });
    // A test may fill this form more than once, and the card stays known after the first time, so
    // it is added only when it isn't listed.
    if (!screen.queryByText('****1111')) {
      await app.press('add-new-card');
      await addCard();
    }
    await app.pressText('****1111');
    await app.press('review-summary');
  },
  operation: 'TopUpOneOff',
};

const startCheck = async () => (await challengePage()).tell('create-fingerprint');
const endCheck = async (isPaid: boolean) => {
  const transaction = newest(cardTransactions(sandbox.world));
  // A transaction that the bank has already finished keeps its state. Setting it back to approved
  // would let the same money be taken again.
  if (isPaid && transaction.state === 'new') transaction.state = 'approved';
  await (await challengePage()).tell(isPaid ? 'succeeded' : 'error');
};
const card: Way = {
  async fill() {
    await app.go(MoneyRoutes.TopUpDebitCard, { ...inWallet(), amount: 2500 });
    await app.press('payment-method-card-1');
  },
  button: 'payment-selection-submit',
  // Waits until the server has one more transaction than before. Without that, the later steps
  // would pick the newest one of an earlier payment and settle the wrong top-up.
  async goToBank() {
    const before = cardTransactions(sandbox.world).size;
    await startCheck();
    await waitFor(() => expect(cardTransactions(sandbox.world).size).toBe(before + 1));
  },
  take: () => finish(sandbox.world, newest(cardTransactions(sandbox.world))),
  end: endCheck,
  operation: 'CbcContinue3DsTransaction',
  made: movements('LOAD'),
  shows: 'Top up successful!',
};

const bank: Way = {
  // Opens the page for the amount first and waits for it, then goes on to the choice of method
  // with a fixed amount.
  async fill() {
    await app.go(MoneyRoutes.TopUpWallet, inWallet());
    await screen.findByText('Continue');
    await app.go(MoneyRoutes.TopUpMethod, { ...inWallet(), amount: 2500 });
  },
  button: 'top-up-method-submit',
  async goToBank() {
    await app.press('accounts-list-continue-button');
    await screen.findByTestId('trustly-webview');
  },
  // Ends the payment on the server as paid. The app learns of it separately, from the link that
  // end follows.
  take: () => endBankPayment(sandbox.world, newest(bankPayments(sandbox.world)), true),
  end: (isPaid) =>
    app.follow(
      `qv://cashback/wallet/${wallet().id}/topup/open-banking?amount=2500&result=${isPaid ? 'success' : 'fail'}`,
    ),
  operation: 'InitiateOpenBankingPayment',
  made: movements('LOAD'),
  shows: 'Top-up successful!',
};

/**
 * Has no bank page, so goToBank, take and end are absent, and code that runs over several ways
 * must allow for that.
 */
const withdraw: Way = {
  async fill() {
    await app.go(MoneyRoutes.WithdrawFunds, inWallet());
    await app.type('withdrawFormInput', '50');
    await app.press('select-amount-submit');
  },
  button: 'CONFIRMATION_SUBMIT',
  operation: 'CashbackWithdrawFundsExecuteRefund',
  made: movements('UNLOAD'),
  shows: 'Withdrawal successful!',
};

const lowBalance: Way = {
  async fill() {
    await app.go(MoneyRoutes.BelowBalanceTopUp, inWallet());
    await app.press('payment-method-card-1');
  },
  button: 'auto-top-up-low-balance-submit',
  // A security notice stands between the button and the card check, so it is confirmed before the
  // check's page can be started.
  async goToBank() {
    await app.press('security-check-submit');
    await startCheck();
  },
  end: endCheck,
  operation: 'CbcCreateLowBalanceTopup',
  // The customer starts with two automatic top-ups, so the length less 2 is the number created by
  // the test.
  made: () => autoTopUps(sandbox.world, alex()).length - 2,
  shows: 'Auto top up saved!',
};

/**
 * Differs from the low balance top-up in its form, button and request. The card check and the
 * count are the same.
 */
const weekly: Way = {
  ...lowBalance,
  async fill() {
    await app.go(MoneyRoutes.AutoTopUpWeekly, inWallet());
    await app.type('auto-top-up-weekly-amount', '50');
    // The form keeps its day if the app has only asked.
    if (screen.queryByText('Select day')) {
      await app.pressText('Select day');
      await app.press('option-Tuesday');
      await app.press('auto-top-up-weekly-day-number-submit');
    }
    await app.press('payment-method-card-1');
  },
  button: 'auto-top-up-weekly-submit',
  operation: 'CbcCreateScheduledTopup',
};

/**
 * The selector limits the search to buttons in a dialog, so a button with the same label on the
 * page below isn't pressed by mistake.
 */
const choose = (label: string | RegExp) =>
  act(async () => fireEvent.click(screen.getByText(label, { selector: 'dialog button' })));
const isAsked = () => screen.queryByText(/^Another (payment|top-up|withdrawal)\?$/) !== null;

/** Fills the form and presses the button, also if an earlier payment makes the app ask first. */
async function send({ fill, button }: Way) {
  // Answers the question about an earlier payment with a yes, so a caller that wants to check the
  // question itself uses expectQuestion instead.
  await fill();
  await app.press(button);
  if (isAsked()) await choose('Continue');
}

/**
 * Runs a payment to its good end. The bank takes the money before its page ends, as the app may
 * ask the server for the result as soon as the page reports.
 */
async function pay(way: Way) {
  await send(way);
  if (way.goToBank) await way.goToBank();
  if (way.take) way.take();
  if (way.end) await way.end(true);
  await screen.findAllByText(way.shows);
  if (screen.queryByText('Ok', { selector: 'dialog button' })) await choose('Ok');
}

/** The server shows its old balances until the returned function is called. */
function holdBalances() {
  // Reads give the old balance, while writes are turned into differences and collected. With 100
  // shown, two withdrawals of 30 each write 70, so actual goes from 100 to 70 and then to 40,
  // although both started from the same reading.
  const hold = <Name extends string>(owner: Record<Name, number>, name: Name) => {
    const shown = owner[name];
    let actual = shown;
    const change = (value: number) => void (actual += value - shown);
    Object.defineProperty(owner, name, { configurable: true, get: () => shown, set: change });
    // Puts a plain property back with the collected total, so later reads show the changes that
    // were hidden and later writes work normally again.
    return () => Object.defineProperty(owner, name, { value: actual, writable: true });
  };
  const releases = [hold(bills(), 'balancePence'), hold(wallet(), 'balance')];
  return () => releases.forEach((release) => release());
}

/** Closes the app as a phone does, which leaves it no time to note anything, and opens it again later. */
async function restart() {
  // The note of open payments is taken before logging out and put back afterwards, so whatever
  // logout does to it has no effect on what the reopened app knows.
  const payments = store.get(openPaymentsAtom);
  await act(logout);
  cleanup();
  store.set(openPaymentsAtom, payments);
  await app.open();
}

afterEach(() => {
  // Also removes a replaced fetch when a test fails before its own restore, so the fault can't
  // spread to the next test.
  jest.restoreAllMocks();
  // Dialogs left in the document would still match the searches for dialog buttons and answer for
  // the wrong test.
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});

/** The next payment asks first, because this one may have been made. */
async function expectQuestion({ fill, button }: Way, isExpected = true) {
  // Lets pending answers arrive and closes a leftover message before the form is filled again. The
  // question stays open at the end, so a caller can go on to answer it.
  await settled();
  if (screen.queryByText('Ok', { selector: 'dialog button' })) await choose('Ok');
  await fill();
  await settled();
  await app.press(button);
  expect(isAsked()).toBe(isExpected);
}

/**
 * The keys double as test names. The two automatic top-ups are left out, as the tests that run
 * over this record deal with single payments.
 */
const ways = { bill, billByNewCard, card, bank, withdraw };
type Name = keyof typeof ways;

test.each<[Name, RegExp | string]>([
  ['bill', /^Thank you/],
  ['billByNewCard', /^Thank you/],
  ['card', 'Top up successful!'],
  ['bank', 'Top-up successful!'],
  ['withdraw', 'Withdrawal successful!'],
])('after a successful %s nothing is asked, whatever the balance shows', async (name, reads) => {
  await app.open();
  // The unchanged balance shows that the success message alone is enough to settle the payment.
  holdBalances();
  await pay({ ...ways[name], shows: reads });
  expect(ways[name].made()).toBe(1);
  await expectQuestion(ways[name], false);
});

/**
 * Without a code, JSON drops the undefined property and the answer carries an empty extensions
 * object, which is the case of an error with nothing but a message.
 */
const errorWith = (code?: string) => ({
  data: null,
  errors: [{ message: 'Gateway timeout', extensions: { code } }],
});
/**
 * A refusal with a definite code: the server has understood the request and said no, unlike a
 * timeout that leaves the result open.
 */
const no = { code: 'BAD_USER_INPUT' };

test.each<[Name, string, object | undefined, RegExp | string]>([
  ['bill', 'MakePayment', no, /^Oops, something/],
  ['billByNewCard', 'TopUpOneOff', no, /^Oops, something/],
  ['card', 'CbcTopUpWallet', { reason: 'PAYMENT_REFUSED' }, /^Your payment has been refused/],
  ['card', 'CbcContinue3DsTransaction', no, 'Top up failed'],
  ['withdraw', 'CashbackWithdrawFundsExecuteRefund', no, 'Unable to withdraw'],
])('a refused %s (%s) has failed, although an earlier one arrives', async (name, operation, fault, reads) => {
  const way = ways[name];
  await app.open();
  // The first payment succeeds while its effect on the balance is hidden. Releasing it after the
  // second form has loaded makes money move by the same amount during the second payment, which
  // must still be reported as failed.
  const release = holdBalances();
  await pay(way);
  await way.fill();
  await settled();
  release();
  sandbox.faults.add({ operation, kind: 'error', ...fault });
  await app.press(way.button);
  expect(isAsked()).toBe(false);
  // For the card the first request goes out when the check starts, so even a refusal of that
  // request needs this step. The later request needs the end of the check as well.
  if (name === 'card') await startCheck();
  if (operation === 'CbcContinue3DsTransaction') await endCheck(true);
  await screen.findByText(reads);
  // The one payment is the earlier success. The refused one has added nothing.
  expect(way.made()).toBe(1);
  sandbox.faults.clear();
  await expectQuestion(way, false);
});

/** The server handles the request, and then a gateway answers with an error. */
function failAfterwards(operation: string, answer: () => Response) {
  // Keeps the working fetch before it is replaced, because the replacement calls it and would
  // otherwise call itself without end.
  const { fetch } = globalThis;
  const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    // The real request runs to its end first, so the server's work is done before the answer is
    // swapped. Requests for other operations keep their own answers.
    const response = await fetch(input, init);
    return String(input).endsWith(`=${operation}`) ? answer() : response;
  });
  return () => spy.mockRestore();
}

test.each<[Name, string, () => Response]>([
  ['card', 'a technical error', () => Response.json(errorWith('INTERNAL_SERVER_ERROR'))],
  ['card', 'nothing but a message', () => Response.json(errorWith())],
  ['card', 'HTTP 504', () => new Response('Gateway timeout', { status: 504 })],
  ['withdraw', 'an unknown code', () => Response.json(errorWith('DOWNSTREAM_SERVICE_ERROR'))],
  ['withdraw', 'a no with HTTP 500', () => Response.json(errorWith('NOT_FOUND'), { status: 500 })],
  ['withdraw', 'HTTP 504', () => new Response('Gateway timeout', { status: 504 })],
  ['withdraw', 'null', () => Response.json({ data: { cbcExecuteRefund: null } })],
])('the server makes the %s, but answers with %s', async (name, _, answer) => {
  const way = ways[name];
  await app.open();
  // With the balances held, the app can't tell from them that the money has moved, and has to
  // report the payment as unconfirmed.
  holdBalances();
  await way.fill();
  await settled();
  const restore = failAfterwards(way.operation, answer);
  await app.press(way.button);
  // The withdrawal has neither a bank page nor an end, so these steps are skipped for it. For the
  // card, the request under trial is sent when the page ends.
  await way.goToBank?.();
  await way.end?.(true);
  await screen.findByText(/ not confirmed$/);
  // The normal answers return before the next form is filled. The count then shows one payment
  // made, although the app couldn't confirm it.
  restore();
  expect(way.made()).toBe(1);
  await expectQuestion(way);
});

test.each<[Name, string]>([
  ['bill', 'Payment not confirmed'],
  ['billByNewCard', 'Payment not confirmed'],
  ['bank', 'Something went wrong'],
])('the bank takes the money for the %s, but its page ends with an error', async (name, reads) => {
  const way = ways[name];
  await app.open();
  holdBalances();
  await send(way);
  await way.goToBank!();
  // The money is taken before the page reports failure, so the error is true of the page and false
  // of the payment. That is why the next attempt has to ask.
  way.take!();
  await way.end!(false);
  await screen.findByText(reads);
  expect(way.made()).toBe(1);
  await expectQuestion(way);
  // The customer pays again. That is settled then, whatever became of the first one.
  await choose('Continue');
  await way.goToBank!();
  way.take!();
  await way.end!(true);
  await screen.findByText(way.shows);
  await expectQuestion(way, false);
});

test('a payment that ends late settles itself, and not the next one', async () => {
  const { send: pay, find } = definePayments({ name: 'trial', proof: 'list', openProof() {} });
  let end = () => {};
  // The resolver is handed out when the payment's work starts. Should that not happen at once, the
  // call to end below would hit the empty function and the first promise would stay pending.
  const first = pay('account', 1000, () => new Promise<void>((resolve) => (end = resolve)));
  void pay('account', 2000, () => new Promise(() => {}));
  end();
  await first;
  // Both payments share the key account, so finishing the first must clear its own entry and leave
  // the one of 2000 that is still open.
  expect(find('account')?.amount).toBe(2000);
});

test('a top-up by card whose page ends with an error succeeds if the server has the money', async () => {
  await app.open();
  await send(card);
  await card.goToBank!();
  // The server finishes the transaction before the page says error. The app must therefore go by
  // the server's state and not by the page's last word.
  card.take!();
  await card.end!(false);
  await screen.findByText('Top up successful!');
  expect(card.made()).toBe(1);
  await expectQuestion(card, false);
});

test.each<[Name]>([['bill'], ['billByNewCard'], ['card'], ['bank'], ['withdraw']])(
  'without a connection the %s isn’t sent, and nothing is asked afterwards',
  async (name) => {
    const way = ways[name];
    await app.open();
    await way.fill();
    await settled();
    // The connection goes after the form has loaded, so what is tested is the press and not the
    // opening of the page. The general offline screen is dismissed first, as it would cover the
    // button.
    await act(async () => phone.set({ isOffline: true }));
    await app.press('no-internet-screen-ok');
    await app.press(way.button);
    await screen.findByText(/^Nothing was sent/);
    await choose('Ok');
    await act(async () => phone.set({ isOffline: false }));
    // Nothing reached the server, so there is no doubt to ask about once the connection is back.
    expect(way.made()).toBe(0);
    await expectQuestion(way, false);
  },
);

test.each([
  ['a low balance top-up', lowBalance, /^£200.00 balance below £50.00/],
  ['a weekly top-up', weekly, /^£50.00 every Tuesday/],
])('the answer to %s is lost, and the list shows it later', async (_, way, later) => {
  await app.open();
  await way.fill();
  await settled();
  // The server carries out the request although its answer is lost, which is why the count below
  // is 1. Dropping the list as well keeps the app from finding the new entry straight away.
  sandbox.faults.add({ operation: way.operation, kind: 'lost', times: 1 });
  sandbox.faults.add({ operation: 'GetCbcScheduledTopUps', kind: 'drop' });
  await app.press(way.button);
  await way.goToBank!();
  await way.end!(true);
  await screen.findByText('Not confirmed yet');
  await choose('Ok');
  expect(way.made()).toBe(1);
  sandbox.faults.clear();
  // With the faults gone, the app asks again for what it lacks. The entry turns up in the list,
  // and the unchanged count proves that the creation itself wasn't sent twice.
  await act(async () => askForMissing());
  await screen.findByText(later);
  expect(way.made()).toBe(1);
});

/** Goes back while an answer is on its way, and confirms it if the app asks. */
async function stopDuring(operation: string, start: () => Promise<unknown>) {
  const sent = () => sandbox.log.list().filter(({ name }) => name === operation).length;
  // Counted beforehand, because the log may already hold the same request from an earlier step.
  // Going back must wait for one more entry, or the stop would come before the request.
  const before = sent();
  const letGo = sandbox.faults.hold(operation);
  await start();
  await waitFor(() => expect(sent()).toBe(before + 1));
  await act(async () => phone.pressBack());
  // Some steps leave at once and others ask first, so the answer is given only if the question is
  // there.
  if (screen.queryByText('Stop', { selector: 'dialog button' })) await choose('Stop');
  // The answer is let through after the customer has left, so a late reply gets its chance to
  // restart or finish what was stopped.
  letGo();
  await settled();
}

test.each([
  ['a bill', bill, 'MakePayment', () => {}],
  ['a top-up by card', card, 'CbcTopUpWallet', startCheck],
  ['a top-up by bank', bank, 'CbcInitiatePayment', () => app.press('accounts-list-continue-button')],
  ['a top-up by bank', bank, 'InitiateOpenBankingPayment', () => app.press('accounts-list-continue-button')],
  ['a low balance top-up', lowBalance, 'CbcVerifyPaymentMethod', lowBalance.goToBank!],
])('the customer stops %s before the bank is asked', async (_, way, operation, start) => {
  await app.open();
  await stopDuring(operation, async () => {
    await send(way);
    await start();
  });
  // Stopped before the bank was involved, so no money can have moved and the next attempt goes
  // ahead without a question.
  expect(way.made()).toBe(0);
  await expectQuestion(way, false);
  // The next payment isn't ended by this one.
  await way.goToBank!();
  way.take?.();
  await way.end!(true);
  await screen.findByText(way.shows);
  expect(way.made()).toBe(1);
});

test('the customer stops a low balance top-up whose card needs no approval', async () => {
  await app.open();
  await send(lowBalance);
  // With this card already verified, the held answer would lead straight on to saving. The stop
  // has to prevent that even though no approval page stands in between.
  verifiedCards(sandbox.world, alex()).add('f-1');
  await stopDuring('CbcVerifyPaymentMethod', lowBalance.goToBank!);
  expect(lowBalance.made()).toBe(0);
});

test.each([
  ['a bill', bill],
  ['a top-up by bank', bank],
])('%s that the bank approves during the question whether to stop succeeds', async (_, way) => {
  await app.open();
  await send(way);
  await way.goToBank!();
  // Opens the question whether to stop and leaves it unanswered. The bank's result arrives
  // meanwhile and has to win over the open dialog.
  await act(async () => phone.pressBack());
  way.take!();
  await way.end!(true);
  await screen.findByText(way.shows);
  expect(way.made()).toBe(1);
});

test('the customer stops a card check, and starts it again at once', async () => {
  await app.open();
  await send(lowBalance);
  // Holds the answer to the first check while a second one is started, so both are under way when
  // it is released. One saved top-up at the end shows that the stopped check didn't save its own.
  const letGo = sandbox.faults.hold('CbcVerifyPaymentMethod');
  await lowBalance.goToBank!();
  await act(async () => phone.pressBack());
  await choose('Stop');
  await app.press(lowBalance.button);
  await lowBalance.goToBank!();
  letGo();
  await lowBalance.end!(true);
  await screen.findByText(lowBalance.shows);
  expect(lowBalance.made()).toBe(1);
});

test('the app lock closes the question whether to stop a card check, and the next check goes on', async () => {
  await app.open();
  await send(lowBalance);
  verifiedCards(sandbox.world, alex()).add('f-1');
  const letGo = sandbox.faults.hold('CbcVerifyPaymentMethod');
  await lowBalance.goToBank!();
  await act(async () => phone.pressBack());
  // The lock takes the place of an answer to the open question. When the held reply comes in
  // afterwards, the check must count as ended, so nothing has been saved after unlocking.
  await act(async () => store.set(isBiometricsRequiredAtom, true));
  letGo();
  await settled();
  await act(async () => store.set(isBiometricsRequiredAtom, false));
  await choose('Ok');
  expect(lowBalance.made()).toBe(0);
  // The second check goes through the approval page again, so the card must no longer count as
  // verified.
  verifiedCards(sandbox.world, alex()).clear();
  await send(lowBalance);
  await lowBalance.goToBank!();
  await lowBalance.end!(true);
  await screen.findByText(lowBalance.shows);
});

test('it is too late to stop a low balance top-up that is being saved', async () => {
  await app.open();
  await send(lowBalance);
  verifiedCards(sandbox.world, alex()).add('f-1');
  // The request held here is the one that saves, and the server still carries it out. Going back
  // must therefore end in the success message and not in a claim that it was stopped.
  await stopDuring('CbcCreateLowBalanceTopup', lowBalance.goToBank!);
  await screen.findByText('Auto top up saved!');
  expect(lowBalance.made()).toBe(1);
});

test('the app lock during the saving of a low balance top-up doesn’t say that none was set up', async () => {
  await app.open();
  await send(lowBalance);
  const letGo = sandbox.faults.hold(lowBalance.operation);
  await lowBalance.goToBank!();
  await lowBalance.end!(true);
  // The lock has to fall after the saving request has been sent. Waiting for it to be the last
  // entry in the log fixes that order.
  await waitFor(() => expect(sandbox.log.list().at(-1)?.name).toBe(lowBalance.operation));
  await act(async () => store.set(isBiometricsRequiredAtom, true));
  letGo();
  await settled();
  expect(lowBalance.made()).toBe(1);
  // The top-up exists on the server by now, so a message that denies it would invite the customer
  // to create another one.
  expect(screen.queryByText('Your auto top up was not set up')).toBeNull();
});

test('it is too late to stop a top-up by card that needs no approval', async () => {
  await app.open();
  // A verified card lets the first request take the money at once, so stopping during it comes too
  // late, and the app has to show the success.
  verifiedCards(sandbox.world, alex()).add('f-1');
  await stopDuring('CbcTopUpWallet', async () => {
    await send(card);
    await startCheck();
  });
  await screen.findByText('Top up successful!');
  expect(card.made()).toBe(1);
});

test.each([
  ['a bill', bill],
  ['a top-up by card', card],
  ['a top-up by bank', bank],
])('the customer stops %s at the bank', async (_, way) => {
  await app.open();
  await send(way);
  await way.goToBank!();
  await act(async () => phone.pressBack());
  await choose('Stop');
  expect(way.made()).toBe(0);
  // The server has made nothing, but from the app's side a payment left at the bank may still be
  // completed there, so the next one has to ask.
  await expectQuestion(way);
});

test.each<[Name]>([['bill'], ['card'], ['bank']])(
  'the app is closed during the %s at the bank',
  async (name) => {
    const way = ways[name];
    await app.open();
    await send(way);
    await way.goToBank!();
    // Leaves the bank's page without any result. The note of the open payment is the trace that
    // makes the reopened app ask.
    await restart();
    await expectQuestion(way);
  },
);

test('the app is closed during the card check of a low balance top-up, which is then not set up', async () => {
  await app.open();
  await send(lowBalance);
  await lowBalance.goToBank!();
  // The card check hadn't led to a saved top-up before the app closed, so the form can be filled
  // again and the count stays at 0.
  await restart();
  await lowBalance.fill();
  await settled();
  expect(lowBalance.made()).toBe(0);
});

test('the bank’s link opens the app after a restart, and speaks for the payment that began before', async () => {
  await app.open();
  await send(bank);
  await bank.goToBank!();
  await restart();
  // The bank finishes after the app has been reopened, and the link then arrives in a new session.
  // It must be matched with the noted payment, which is settled and raises no question.
  bank.take!();
  await bank.end!(true);
  await screen.findByText('Top-up successful!');
  await expectQuestion(bank, false);
});

test('a top-up by bank that was left while it was opening doesn’t end the next one', async () => {
  await app.open();
  await send(bank);
  const letGo = sandbox.faults.hold('InitiateOpenBankingPayment');
  await app.press('accounts-list-continue-button');
  // Waits until the first payment exists on the server while its answer is held, so leaving now
  // abandons a payment that has really begun.
  await waitFor(() => expect(bankPayments(sandbox.world).size).toBe(1));
  await act(async () => phone.pressBack());
  await app.go(MoneyRoutes.TopUpMethod, { ...inWallet(), amount: 4000 });
  await app.press(bank.button);
  await app.press('accounts-list-continue-button');
  letGo();
  // The late answer to the first payment arrives while the second is opening. The bank's page must
  // still appear, and the two payments on the server show that the second one got its own.
  await screen.findByTestId('trustly-webview');
  expect(bankPayments(sandbox.world).size).toBe(2);
});

test('a top-up by bank that was stopped doesn’t end the next one', async () => {
  await app.open();
  await send(bank);
  await bank.goToBank!();
  await act(async () => phone.pressBack());
  await choose('Stop');
  await app.press(bank.button);
  await choose('Continue');
  await bank.goToBank!();
  // Staying on the bank's route shows that the stop of the earlier payment didn't close the page
  // of the new one.
  expect(app.route()).toBe(MoneyRoutes.TopUpOpenBanking);
});

test.each([
  ['Approve payment', 'Payment approved', 'ACCEPTED'],
  ['Decline payment', 'Payment declined', 'DECLINED'],
])(
  '"%s" shows its result over the help that the customer has opened meanwhile',
  async (button, end, status) => {
    cardAccount(sandbox.world, alex()).isEnrolled = true;
    const cardNumber = wallet().cards[0]!.number;
    const purchase = charge(sandbox.world, { cardNumber, amount: 1240, merchant: 'Books', usage: 'ONLINE' });
    // The cast narrows the result to the waiting kind, which has a challenge. It isn't checked at
    // run time, so the charge relies on the enrolment set just before it.
    const { challenge } = purchase as Extract<typeof purchase, { result: 'waiting' }>;
    await app.open();
    phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' });
    await app.go(CardsRoutes.AuthorisePayment, { ...inWallet(), challengeToken: challenge.token });
    // Holds both possible answers, so one test body serves both buttons. The help page can then be
    // opened while the decision is still on its way.
    const releases = ['CbcApproveChallenge', 'CbcRejectTransaction'].map((name) => sandbox.faults.hold(name));
    await app.pressText(button);
    await app.pressText("I don't recognise this payment");
    await screen.findByText('Payment concerns');
    releases.forEach((letGo) => letGo());
    await screen.findByText(end);
    expect(challenge.status).toBe(status);
    // The result must replace the help page and not merely lie beneath it, so the help text has to
    // be gone.
    expect(screen.queryByText('Payment concerns')).toBeNull();
  },
);

test.each([
  [true, 'Top-up successful!'],
  [false, 'Top-up not confirmed'],
])('the app lock closes the top-up at the bank, whose link comes (%j)', async (hasLink, reads) => {
  await app.open();
  await send(bank);
  await bank.goToBank!();
  bank.take!();
  // The phone delivers the link before the app is back in front, and only then locked.
  await act(async () => phone.set({ isAway: true }));
  if (hasLink) await bank.end!(true);
  await act(async () => store.set(isBiometricsRequiredAtom, true));
  await act(async () => phone.set({ isAway: false }));
  await act(async () => store.set(isBiometricsRequiredAtom, false));
  await screen.findByText(reads);
  // With the link the result is known and no dialog is left over. Without it the top-up stays
  // unconfirmed, and a dialog has to say so.
  expect(document.querySelector('dialog') === null).toBe(hasLink);
});
