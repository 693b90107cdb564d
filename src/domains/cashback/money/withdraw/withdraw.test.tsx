/*
 * Drives the withdrawal screens in the running app against a sandbox API, and checks the texts,
 * the route and the log of requests. Most tests follow one path: `openAmount` shows the form,
 * `confirm` types an amount and stops before the last press, and the test then presses the button
 * under the conditions it needs. `sandbox.faults` spoils an answer or holds it back, so that a
 * test can act while the request is still running. The grouping of refunds is tested as a plain
 * function.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { cardAccount } from '@sandbox/cashback/data';
import { phone } from '@/core/platform/phone-panel/phone';
import { isBiometricsRequiredAtom } from '@/core/session/state/auth';
import { store } from '@/core/state/store';
import { WalletRoutes } from '../../wallet/routeNames';
import { MoneyRoutes } from '../routeNames';
import { getGroupedRefunds } from './withdrawalRules';

const app = testApp();
const { sandbox } = app;

/**
 * Looks the wallet up anew on each call. Tests also write through it, for example to `balance`, to
 * change what the sandbox answers next.
 */
const wallet = () => cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!;
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;
const EXECUTE = 'CashbackWithdrawFundsExecuteRefund';
/**
 * Searches only the buttons of a `dialog`, so that a button with the same label on the screen
 * behind isn't pressed.
 */
const choose = (label: string) =>
  act(async () => fireEvent.click(screen.getByText(label, { selector: 'dialog button' })));

async function openAmount(flags = {}) {
  await app.open({ flags });
  await app.go(MoneyRoutes.WithdrawFunds, { walletId: wallet().id });
}

/**
 * Returns the confirmation button without pressing it, so that each test decides how and when to
 * press. The amount is typed in pounds: '60' is later shown as £60.00.
 */
async function confirm(amount = '60') {
  const field = await screen.findByTestId('withdrawFormInput');
  // Submits right after the last typed digit.
  await act(async () => {
    fireEvent.change(field, { target: { value: amount } });
  });
  await app.press('select-amount-submit');
  return screen.findByTestId('CONFIRMATION_SUBMIT');
}

/**
 * The balance in pence at the start of the test.
 */
let before = 0;
beforeEach(() => {
  logIn(sandbox);
  before = wallet().balance;
});
afterEach(() => {
  jest.restoreAllMocks();
  // A dialog left in the document would be found by `choose` in the next test.
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});

test('a double press withdraws the shown amount once, and going back leads to the wallet', async () => {
  await openAmount();
  const button = await confirm('60.50');
  expect(button.textContent).toBe('Withdraw £60.50');
  // Both clicks share one `act`, so that the second can arrive before the screen has rendered the
  // effect of the first.
  await act(async () => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
  await screen.findByText('Withdrawal successful!');
  // £60.50 is 6050 pence, taken off once although the button was pressed twice.
  expect([sent(EXECUTE), wallet().balance]).toEqual([1, before - 6050]);
  // The phone's back button leads past the form to the wallet, whereas the browser's Back in the
  // next test returns to the form.
  await act(async () => phone.pressBack());
  expect(app.route()).toBe(WalletRoutes.WalletDetails);
});

test('after a withdrawal, the browser’s Back leads to an empty form', async () => {
  await openAmount();
  fireEvent.click(await confirm());
  await screen.findByText('Withdrawal successful!');
  await act(async () => history.back());
  await waitFor(() => expect(app.route()).toBe(MoneyRoutes.WithdrawFunds));
  expect(screen.getByTestId<HTMLInputElement>('withdrawFormInput').value).toBe('');
});

test('the customer can’t leave the screen while a withdrawal is running', async () => {
  // Keeps the answer back until `letGo` is called, so that the withdrawal is still running when
  // the customer tries to leave.
  const letGo = sandbox.faults.hold(EXECUTE);
  await openAmount();
  fireEvent.click(await confirm());
  // Waits until the request is out, as going back any earlier wouldn't test a running withdrawal.
  await waitFor(() => expect(sent(EXECUTE)).toBe(1));
  await app.goBack();
  expect(app.route()).toBe(MoneyRoutes.ConfirmWithdrawFunds);
  letGo();
  await screen.findByText('Withdrawal successful!');
});

// None of these answers tells whether the money was moved, not even the error with a code, so the
// customer must not read of a success or a refusal.
test.each([
  { kind: 'drop' },
  { kind: 'lost' },
  { kind: 'status', status: 504 },
  { kind: 'null' },
  { kind: 'error', code: 'INTERNAL_SERVER_ERROR', message: 'upstream request timeout' },
])('after %j the withdrawal is unconfirmed, and the next one asks first', async (fault) => {
  // `times: 1` limits the fault to the first withdrawal.
  sandbox.faults.add({ operation: EXECUTE, times: 1, ...fault });
  await openAmount();
  fireEvent.click(await confirm());
  await screen.findByText('Withdrawal not confirmed');
  expect(app.route()).toBe(WalletRoutes.WalletDetails);
  await choose('Ok');
  await app.go(MoneyRoutes.WithdrawFunds, { walletId: wallet().id });
  const button = await confirm('20');
  // A double press asks once.
  fireEvent.click(button);
  fireEvent.click(button);
  // The question is about the earlier £60.00, not the £20.00 just typed. The time is matched by a
  // pattern because it depends on the clock.
  await screen.findByText(/^We don't know whether your withdrawal of £60.00 at \d\d:\d\d went through/);
  await choose('Cancel');
  // Still 1, as the cancelled second withdrawal was not sent.
  expect(sent(EXECUTE)).toBe(1);
});

// Both are a definite no, unlike the INTERNAL_SERVER_ERROR above, which leaves the outcome open.
test.each([{ kind: 'error', code: 'BAD_USER_INPUT' }, { kind: 'false' }])(
  'a refused withdrawal (%j) shows an error, from which a button leads to the wallet',
  async (fault) => {
    sandbox.faults.add({ operation: EXECUTE, times: 1, ...fault });
    await openAmount();
    fireEvent.click(await confirm());
    await screen.findByText(/Please contact us to withdraw them/);
    await app.press('BACK');
    expect(app.route()).toBe(WalletRoutes.WalletDetails);
  },
);

// The first two reasons are those in `WithdrawalFailureReason` and have texts of their own. An
// unknown reason and a dropped connection share the general text.
test.each([
  [{ kind: 'error', reason: 'RECENT_WALLET_LOAD' }, 'Recent wallet load'],
  [{ kind: 'error', reason: 'REFUND_ALREADY_IN_PROGRESS' }, 'Withdrawal unavailable'],
  [
    { kind: 'error', reason: 'ANYTHING' },
    'There was a problem processing your refund. Please try again later.',
  ],
  [{ kind: 'drop' }, 'There was a problem processing your refund. Please try again later.'],
])('when the refunds can’t be computed because of %j, the screen says "%s"', async (fault, message) => {
  sandbox.faults.add({ operation: 'CashbackWithdrawFundsComputeRefund', ...fault });
  await openAmount();
  await app.type('withdrawFormInput', '20');
  await app.press('select-amount-submit');
  await screen.findByText(message);
});

test('the customer is told if only a part of the amount can be withdrawn, or nothing', async () => {
  await openAmount();
  await app.type('withdrawFormInput', '150');
  await app.press('select-amount-submit');
  await screen.findByText('You can withdraw £100.00');
  await app.press('WITHDRAW_FUNDS_NOTICE_SUBMIT');
  // Without transactions there is nothing to refund, so the same £150 now leads to the error text
  // instead of the offer of £100.00.
  wallet().transactions = [];
  await app.go(MoneyRoutes.WithdrawFunds, { walletId: wallet().id });
  await app.type('withdrawFormInput', '150');
  await app.press('select-amount-submit');
  await screen.findByText(/Please contact us to withdraw them/);
});

test('without a computed amount, the refunds say how much can be withdrawn', async () => {
  // Kept before the spy replaces it, because the mock needs the real function. Calling
  // `globalThis.fetch` inside the mock would call the mock again without end.
  const { fetch } = globalThis;
  const answer = jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const response = await fetch(input, init);
    // Other requests pass unchanged. The check has to come before `response.json()`, since a body
    // can be read only once.
    if (!String(input).endsWith('=CashbackWithdrawFundsComputeRefund')) return response;
    const { data } = await response.json();
    // Only the total becomes null. The refunds stay, so the £100.00 below has to come from them.
    return Response.json({ data: { cbcComputeRefund: { ...data.cbcComputeRefund, amountInPence: null } } });
  });
  await openAmount();
  await app.type('withdrawFormInput', '150');
  await app.press('select-amount-submit');
  await screen.findByText('You can withdraw £100.00');
  await app.press('WITHDRAW_FUNDS_NOTICE_SUBMIT');
  await app.go(MoneyRoutes.WithdrawFunds, { walletId: wallet().id });
  // £50 is within what the refunds allow, so the confirmation follows directly, without the notice
  // about a part.
  expect((await confirm('50')).textContent).toBe('Withdraw £50.00');
  answer.mockRestore();
});

// 99 pence is one below `MIN_AMOUNT`. The second row covers a negative balance, whose sign stands
// before the pound sign.
test.each([
  [99, 'The minimum withdrawal amount is £1.00. Your balance is currently £0.99.'],
  [-250, 'The minimum withdrawal amount is £1.00. Your balance is currently - £2.50.'],
])('with a balance of %d pence, the screen says "%s"', async (balance, message) => {
  wallet().balance = balance;
  await openAmount();
  await screen.findByText(message);
});

test('after a change of the balance, the typed amount stays and is validated again', async () => {
  // With this flag off, the form uses the test id `select-amount-input` instead of
  // `withdrawFormInput` and starts with 10.00.
  await openAmount({ cashback_finance_input_enabled: false });
  const input = () => screen.getByTestId<HTMLInputElement>('select-amount-input');
  await screen.findByTestId('select-amount');
  expect(input().value).toBe('10.00');
  fireEvent.change(input(), { target: { value: '150' } });
  // 5000 pence makes £50.00 the new maximum, which the typed 150 exceeds. Going to the settings
  // and back lets the form pick up the new balance.
  wallet().balance = 5000;
  await app.go(WalletRoutes.Settings, { walletId: wallet().id });
  await app.goBack();
  await screen.findByText('Please enter an amount between £1.00 and £50.00');
  expect(input().value).toBe('150');
});

// Without a kind no fault is added and the withdrawal succeeds, while 'false' makes the API refuse
// it.
test.each([
  [undefined, 'Your withdrawal of £60.00 was successful.'],
  ['false', 'Your withdrawal of £60.00 didn’t go through.'],
])(
  'after the app lock has closed the screen, the customer still reads the outcome (%s)',
  async (kind, message) => {
    if (kind) sandbox.faults.add({ operation: EXECUTE, kind });
    const letGo = sandbox.faults.hold(EXECUTE);
    await openAmount();
    fireEvent.click(await confirm());
    await waitFor(() => expect(sent(EXECUTE)).toBe(1));
    // The lock comes while the answer is held back, so the outcome arrives when the confirmation
    // screen is already closed.
    await act(async () => store.set(isBiometricsRequiredAtom, true));
    letGo();
    await screen.findByText(message);
    // The atom lives in the imported `store`, outside the rendered app, so it is set back by hand.
    await act(async () => store.set(isBiometricsRequiredAtom, false));
  },
);

test('an outcome that waited for its screen is told when the app lock closes that', async () => {
  const letGo = sandbox.faults.hold(EXECUTE);
  await openAmount();
  fireEvent.click(await confirm());
  await waitFor(() => expect(sent(EXECUTE)).toBe(1));
  // Switching the tab leaves the confirmation screen open in the background, so the outcome waits
  // for it and isn't told yet.
  await app.press('navigation-tab-Home');
  letGo();
  await settled();
  expect(screen.queryByText(/was successful/)).toBeNull();
  await act(async () => store.set(isBiometricsRequiredAtom, true));
  await screen.findByText('Your withdrawal of £60.00 was successful.');
  await act(async () => store.set(isBiometricsRequiredAtom, false));
});

test('a card scheme without a logo stays aligned with the others', async () => {
  const card = { method: 'CARD', cardScheme: 'AMEX', cardLast4Digits: '1234' };
  await app.open();
  await app.go(MoneyRoutes.ConfirmWithdrawFunds, {
    walletId: wallet().id,
    withdrawalAmount: 100,
    refunds: [{ topupId: 'refund', amountInPence: 100, ...card }],
  });
  // Looks through all elements of the row for one that is 48px wide, without fixing which one it
  // is.
  const parts = (await screen.findByTestId('refund')).querySelectorAll('*');
  expect([...parts].map((part) => getComputedStyle(part).width)).toContain('48px');
});

test('refunds to the same card are shown as one row', () => {
  const noCard = { cardScheme: null, cardLast4Digits: null, cardExpiry: null };
  const noBank = { bankName: null, bankAccountLastDigits: null };
  const visa = { cardScheme: 'VISA', cardLast4Digits: '1234', cardExpiry: '08/2029' };
  const card = { method: 'CARD', ...visa, ...noBank } as const;
  const bank = { method: 'OPEN_BANKING', ...noCard, ...noBank, bankName: 'Monzo' } as const;
  // Refunds 1 and 3 differ only in id and amount, so they merge into 100 + 20 = 120 under the
  // first id. The bank refund keeps its own row, and the rows stay in the order in which they
  // first appear.
  expect(
    getGroupedRefunds([
      { topupId: '1', amountInPence: 100, ...card },
      { topupId: '2', amountInPence: 50, ...bank },
      { topupId: '3', amountInPence: 20, ...card },
    ]),
  ).toMatchObject([
    { topupId: '1', amountInPence: 120 },
    { topupId: '2', amountInPence: 50 },
  ]);
});
