/*
 * Drives the auto top-up screens inside the whole app against a sandbox server, then compares what
 * the customer sees with the top-ups stored there and the requests logged. Faults and holds are
 * set by GraphQL operation name, and must be in place before the step that sends the request.
 * `card-1` leads through the bank's check, while `card-2` is accepted without one. The customer
 * starts with two top-ups: a weekly one that is on, and a low balance one that is paused.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { challengePage } from '@tests/support/challengePage';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { cardAccount } from '@sandbox/cashback/data';
import { autoTopUps, cardTransactions } from '@sandbox/cashback/money/data';
import { charge } from '@sandbox/cashback/payments';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { isBiometricsRequiredAtom } from '@/core/session/state/auth';
import { store } from '@/core/state/store';
import { MoneyRoutes } from '../routeNames';
import { getDayNumberWithOrdinal } from './days';

const app = testApp();
const { sandbox } = app;

/**
 * These helpers are functions, so each call reads the sandbox's present state instead of a value
 * kept from an earlier moment.
 */
const alex = () => sandbox.world.customers[0]!;
const walletId = () => cardAccount(sandbox.world, alex()).wallets[0]!.id;
/**
 * Skips the two top-ups that the customer starts with. This relies on new ones being added at the
 * end.
 */
const newOnes = () => autoTopUps(sandbox.world, alex()).slice(2);
/**
 * A request counts as soon as it has been sent, even while its answer is held back.
 */
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;
/**
 * The selector limits the search to buttons in a dialog, so the same word elsewhere on the screen
 * can't be pressed by mistake.
 */
const choose = (label: string) =>
  act(async () => fireEvent.click(screen.getByText(label, { selector: 'dialog button' })));

async function openForm(card: string) {
  await app.open();
  await app.go(MoneyRoutes.BelowBalanceTopUp, { walletId: walletId() });
  await app.press(`payment-method-${card}`);
}

/** Submits the form and starts the bank's check of the card. The bank approves it. */
async function startCheck() {
  await openForm('card-1');
  await app.press('auto-top-up-low-balance-submit');
  await app.press('security-check-submit');
  const page = await challengePage();
  await page.tell('create-fingerprint');
  // Without this wait, the loop below could run over an empty map and approve nothing.
  await waitFor(() => expect(cardTransactions(sandbox.world).size).toBe(1));
  // Approval changes only the sandbox. The test that called this decides when the page reports the
  // outcome to the app.
  for (const transaction of cardTransactions(sandbox.world).values()) transaction.state = 'approved';
  return page;
}

afterEach(() => {
  // A dialog left behind would be found by the next test's `choose`, or counted where a test
  // expects none.
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});

// 11, 12 and 13 take "th" although they end in 1, 2 and 3, while 21 goes back to "st". Day 0 gives
// an empty text, which `ScheduledTopUpView` shows until its data arrives.
test.each([
  [0, ''],
  [1, '1st'],
  [2, '2nd'],
  [3, '3rd'],
  [11, '11th'],
  [12, '12th'],
  [13, '13th'],
  [21, '21st'],
  [28, '28th'],
])('day %d is the %s', (day, label) => expect(getDayNumberWithOrdinal(day)).toBe(label));

test('if the card needs no check, a double press saves one top-up, and the list shows it', async () => {
  await openForm('card-2');
  const submit = screen.getByTestId('auto-top-up-low-balance-submit');
  // One press raises the amount from £200 to £250, the 25_000 pence expected below.
  await act(async () => fireEvent.click(screen.getAllByTestId('amount-increase')[0]!));
  // Both clicks happen in one `act` with no wait between them, so the second can arrive before the
  // form has rendered again.
  await act(async () => {
    fireEvent.click(submit);
    fireEvent.click(submit);
  });
  await screen.findByText(/^Your Below Balance auto top up been saved\./);
  expect(newOnes()).toMatchObject([
    { amountInPence: 25_000, threshold: 5000, paymentMethodToken: 'card-2', status: 'ENABLED' },
  ]);
  // Going back leads to the list, not to the form.
  await act(async () => phone.pressBack());
  await screen.findByText('£250.00 balance below £50.00');
  expect(app.route()).toBe(MoneyRoutes.AutoTopUp);
});

test('a top-up counts as saved even if the list can’t be refreshed, and the older list shows it', async () => {
  await app.open();
  await app.go(MoneyRoutes.AutoTopUp, { walletId: walletId() });
  await screen.findByText('£25.00 every Friday');
  // The list was loaded before this fault, so an older copy exists. The fault has no `times`, so
  // it also covers the later visits to the list.
  sandbox.faults.add({ operation: 'GetCbcScheduledTopUps', kind: 'error' });
  await app.go(MoneyRoutes.BelowBalanceTopUp, { walletId: walletId() });
  await app.press('payment-method-card-2');
  await app.press('auto-top-up-low-balance-submit');
  await screen.findByText('Auto top up saved!');
  await app.press('auto-top-up-success-manage');
  await screen.findByText('£200.00 balance below £50.00');

  // It can be paused and cancelled there, while the list is still the older one.
  for (const [button, text] of [
    ['top-up-toggle_ON', 'This auto top up has been set to inactive.'],
    ['top-up-cancel', undefined],
  ] as const) {
    // The title still finds the row after the pause, because being inactive replaces only the
    // subtitle.
    await app.pressText('£200.00 balance below £50.00');
    await app.press(button);
    if (text) await screen.findByTestId('top-up-toggle_OFF');
    else await choose('Yes');
    await app.go(MoneyRoutes.AutoTopUp, { walletId: walletId() });
    // Two rows are expected: the one just paused, and the low balance top-up that was paused from
    // the start.
    if (text) await waitFor(() => expect(screen.getAllByText(text)).toHaveLength(2));
  }
  await waitFor(() => expect(screen.queryByText('£200.00 balance below £50.00')).toBeNull());
});

test('an approved check saves one top-up with the checked card', async () => {
  const page = await startCheck();
  await page.tell('succeeded', 2);
  await screen.findByText('Auto top up saved!');
  expect(newOnes()).toMatchObject([{ paymentMethodToken: 'card-1' }]);
  expect(sent('CbcVerifyPaymentMethod')).toBe(1);
});

test('a customer who stops the check gets no top-up, even if the bank approves it meanwhile', async () => {
  const page = await startCheck();
  // Going back asks whether to stop. The page reports success while that question is still open,
  // and this must not save anything before the customer answers.
  await act(async () => phone.pressBack());
  await page.tell('succeeded');
  await choose('Stop');
  await screen.findByTestId('auto-top-up-low-balance-screen');
  // Zero requests would also be true too early, so the app first gets time to send one.
  await settled();
  expect(sent('CbcCreateLowBalanceTopup')).toBe(0);
  expect(newOnes()).toEqual([]);
});

test('a customer who carries on with the check gets the top-up that the bank approved meanwhile', async () => {
  const page = await startCheck();
  // Screens lower in the stack can have a back button too, so the last one is taken.
  const back = screen.getAllByTestId('navigation-back-button').at(-1)!;
  // A double press asks once.
  await act(async () => {
    fireEvent.click(back);
    fireEvent.click(back);
  });
  // The success arrives before the answer, so it has to be remembered until the customer chooses
  // to carry on.
  await page.tell('succeeded');
  await choose('Carry on');
  await screen.findByText('Auto top up saved!');
});

test('after the app lock has interrupted the check, the customer reads that nothing was set up', async () => {
  await startCheck();
  await act(async () => store.set(isBiometricsRequiredAtom, true));
  await screen.findByText('Your auto top up was not set up');
  // The lock is lifted before the count, to show that unlocking doesn't resume the setup.
  await act(async () => store.set(isBiometricsRequiredAtom, false));
  expect(newOnes()).toEqual([]);
});

test('a refused check shows that the card failed, and keeps the form', async () => {
  const page = await startCheck();
  // `startCheck` has left the transaction approved, so it's changed before the page reports the
  // error.
  for (const transaction of cardTransactions(sandbox.world).values()) transaction.state = 'refused';
  await page.tell('error');
  await screen.findByText('Card validation failed');
  await app.pressText('Try again');
  // The chosen card is still selected, so the customer can try again without filling in the form
  // anew.
  expect(screen.getByTestId('payment-method-card-1').getAttribute('aria-checked')).toBe('true');
});

test('if the page for the check fails to load, the error doesn’t blame the card', async () => {
  await openForm('card-1');
  await app.press('auto-top-up-low-balance-submit');
  await app.press('security-check-submit');
  // This error comes before the page has reported `create-fingerprint`, so the check hasn't begun
  // and the message is the general one. The same error after that step, with a refused
  // transaction, reads "Card validation failed".
  await (await challengePage()).tell('error');
  await screen.findByText('Your auto topup failed');
});

// An error or `false` is a definite no. After `drop` or `null` the app can't tell, so it says so,
// even though the sandbox has saved nothing. With `lost` the top-up was saved but the answer
// didn't arrive, and the app finds it by reading the list.
test.each([
  ['error', 'Your auto topup failed', 0],
  ['drop', 'Not confirmed yet', 0],
  ['null', 'Not confirmed yet', 0],
  ['false', 'Your auto topup failed', 0],
  // The list shows it.
  ['lost', 'Auto top up saved!', 1],
] as const)('when the request fails with "%s", the screen says "%s"', async (kind, message, count) => {
  sandbox.faults.add({ operation: 'CbcCreateLowBalanceTopup', kind, times: 1 });
  await openForm('card-2');
  await app.press('auto-top-up-low-balance-submit');
  await screen.findByText(message);
  expect(newOnes()).toHaveLength(count);
});

test('a customer who comes back after an unconfirmed top-up reads that it was saved', async () => {
  sandbox.faults.add({ operation: 'CbcCreateLowBalanceTopup', kind: 'lost', times: 1 });
  await openForm('card-2');
  // The requests made by opening the form finish first, so the fault on the list affects only
  // those that follow.
  await settled();
  sandbox.faults.add({ operation: 'GetCbcScheduledTopUps', kind: 'drop' });
  await app.press('auto-top-up-low-balance-submit');
  await screen.findByText('Not confirmed yet');
  await choose('Ok');
  await settled();
  // The list can be read again from here on, so the next visit to the form can discover the top-up
  // that was saved.
  sandbox.faults.clear();
  await app.go(MoneyRoutes.BelowBalanceTopUp, { walletId: walletId() });
  await screen.findByText('Auto top up saved!');
  expect(newOnes()).toHaveLength(1);
});

// After a definite failure the weekly form gets its day and card back, but the monthly form
// doesn't take them over. After an unconfirmed one the form starts empty, as sending the same
// choices again could create a second top-up.
test.each([
  ['error', 'Your auto topup failed', MoneyRoutes.AutoTopUpWeekly, 'Tuesday'],
  ['error', 'Your auto topup failed', MoneyRoutes.AutoTopUpMonthly, 'Select day'],
  // The top-up may exist.
  ['drop', 'Not confirmed yet', MoneyRoutes.AutoTopUpWeekly, 'Select day'],
])('after "%s" for a weekly top-up, "%s" and a new visit, %s has "%s"', async (kind, message, route, day) => {
  sandbox.faults.add({ operation: 'CbcCreateScheduledTopup', kind, times: 1 });
  await app.open();
  await app.go(MoneyRoutes.AutoTopUpWeekly, { walletId: walletId() });
  await app.type('auto-top-up-weekly-amount', '50');
  await app.pressText('Select day');
  await app.press('option-Tuesday');
  await app.press('auto-top-up-weekly-day-number-submit');
  await app.press('payment-method-card-2');
  await app.press('auto-top-up-weekly-submit');
  await screen.findByText(message);
  await app.goBack();
  // The first step back may leave the form in place, so a second is taken only if it's still the
  // current route.
  if (app.route() === MoneyRoutes.AutoTopUpWeekly) await app.goBack();
  // The form must be gone, or the next lines would read the old one instead of a new visit.
  expect(screen.queryByTestId('payment-method-card-2')).toBeNull();
  await app.go(route, { walletId: walletId() });
  const card = await screen.findByTestId('payment-method-card-2');
  screen.getByText(day);
  // The card follows the day: "Tuesday" expects 'true', and "Select day" expects 'false'.
  expect(card.getAttribute('aria-checked')).toBe(String(day === 'Tuesday'));
});

test('the customer can’t leave or change the form while the top-up is being saved', async () => {
  // Holds back the answer until `letGo` is called, which keeps the form in its saving state for as
  // long as the steps below need.
  const letGo = sandbox.faults.hold('CbcCreateLowBalanceTopup');
  await openForm('card-2');
  await app.press('auto-top-up-low-balance-submit');
  await waitFor(() => expect(sent('CbcCreateLowBalanceTopup')).toBe(1));
  await app.goBack();
  expect(app.route()).toBe(MoneyRoutes.BelowBalanceTopUp);
  await app.press('payment-method-card-1');
  // The press on the other card had no effect, so the form still shows the card that was sent.
  expect(screen.getByTestId('payment-method-card-2').getAttribute('aria-checked')).toBe('true');
  letGo();
  await screen.findByText('Auto top up saved!');
  expect(newOnes()).toHaveLength(1);
});

test.each(['scheduled', 'low-balance'])('a link to a missing %s top-up says so', async (kind) => {
  await app.open();
  // The wallet is a real one and only the id of the top-up is unknown.
  await app.follow(`qv://cashback/wallet/${walletId()}/auto-top-up/${kind}/no-such-top-up`);
  await screen.findByText("We can't find this auto top up");
});

describe('an existing top-up', () => {
  const first = () => autoTopUps(sandbox.world, alex())[0]!;
  const openDetails = async () => {
    await app.open();
    await app.go(MoneyRoutes.ScheduledTopUpView, { walletId: walletId(), scheduledTopUpId: 'auto-1' });
    // The day is worked out from the loaded top-up, so this text proves that the details have
    // arrived.
    await screen.findByText('Friday');
  };

  test('is paused once by a double press, and the switch changes when the server answers', async () => {
    const letGo = sandbox.faults.hold('CbcDisableScheduledTopup');
    await openDetails();
    const row = screen.getByTestId('top-up-toggle_ON');
    await act(async () => {
      fireEvent.click(row);
      fireEvent.click(row);
    });
    // `getByTestId` throws if nothing matches, so this line is a check: the switch hasn't moved
    // while the answer is held.
    screen.getByTestId('top-up-toggle_ON');
    letGo();
    await screen.findByTestId('top-up-toggle_OFF');
    expect(first().status).toBe('DISABLED');
    // The second click must not send the opposite request, which would turn the top-up on again.
    expect([sent('CbcDisableScheduledTopup'), sent('CbcEnableScheduledTopup')]).toEqual([1, 0]);
  });

  // After `error` the status is unchanged, so the switch stays on and one dialog explains the
  // failure. After `lost` the server did pause it, so the switch goes off and no dialog appears:
  // the customer got what they asked for.
  test.each([
    ['error', 'top-up-toggle_ON', 1],
    ['lost', 'top-up-toggle_OFF', 0],
  ] as const)(
    'shows the server’s status after a change has failed with "%s"',
    async (kind, toggle, dialogs) => {
      sandbox.faults.add({ operation: 'CbcDisableScheduledTopup', kind, times: 1 });
      await openDetails();
      await app.press('top-up-toggle_ON');
      await screen.findByTestId(toggle);
      await waitFor(() => expect(document.querySelectorAll('dialog')).toHaveLength(dialogs));
    },
  );

  test('keeps its new status when an older response arrives late', async () => {
    await openDetails();
    // Held only after the first load, so it catches the refetch and not the request that opened
    // the screen.
    const letGo = sandbox.faults.hold('CbcGetScheduledTopupById');
    const before = sent('CbcGetScheduledTopupById');
    // Leaving the app and coming back makes it fetch the top-up again. That request goes out
    // before the pause, and its answer is let go after it.
    await act(async () => phone.set({ isAway: true }));
    await act(async () => phone.set({ isAway: false }));
    await waitFor(() => expect(sent('CbcGetScheduledTopupById')).toBe(before + 1));
    await app.press('top-up-toggle_ON');
    await screen.findByTestId('top-up-toggle_OFF');
    letGo();
    // Gives the late answer time to be applied, as otherwise the last check would pass without
    // testing anything.
    await settled();
    screen.getByTestId('top-up-toggle_OFF');
  });

  test('that was cancelled on another phone says so after a press on its switch', async () => {
    await openDetails();
    // Changed directly in the sandbox, so the screen still shows a top-up that is on when its
    // switch is pressed.
    first().status = 'CANCELLED';
    await app.press('top-up-toggle_ON');
    await screen.findByText('This auto top up has been cancelled.');
    expect(document.querySelector('dialog')).toBeNull();
  });

  test('can be cancelled even if the payment cards can’t be loaded', async () => {
    sandbox.faults.add({ operation: 'GetCBCPaymentsMethods', kind: 'error' });
    await openDetails();
    // Waits until the failure to load the cards is visible, so the cancellation really happens in
    // that state.
    await screen.findByText('Unavailable');
    await app.press('top-up-cancel');
    await choose('Yes');
    await waitFor(() => expect(first().status).toBe('CANCELLED'));
  });

  test('shows no error after the next login if a log-out interrupts a change', async () => {
    // The change gets no answer at all, so it's still pending when the customer logs out.
    sandbox.faults.add({ operation: 'CbcDisableScheduledTopup', kind: 'never' });
    await openDetails();
    const letGo = sandbox.faults.hold('CbcGetScheduledTopupById');
    await app.press('top-up-toggle_ON');
    await act(logout);
    act(() => void logIn(sandbox));
    await screen.findByTestId('dashboard-screen');
    // The answer held since the first session arrives in the second one, where it must not open a
    // dialog.
    letGo();
    await settled();
    expect(document.querySelector('dialog')).toBeNull();
  });

  test('asks for confirmation before it is cancelled, and shows an error if that fails', async () => {
    // With `times: 1` the first confirmed cancellation fails and the second goes through, so one
    // test covers both.
    sandbox.faults.add({ operation: 'CbcCancelScheduledTopup', kind: 'error', times: 1 });
    await openDetails();
    const button = screen.getByTestId('top-up-cancel');
    // A double press asks once.
    await act(async () => {
      fireEvent.click(button);
      fireEvent.click(button);
    });
    await choose('No');
    // Choosing "No" sends nothing, which also shows that the request waits for the answer.
    expect(sent('CbcCancelScheduledTopup')).toBe(0);
    await app.press('top-up-cancel');
    await choose('Yes');
    await screen.findByText('Your auto top up was not cancelled');
    await choose('Ok');
    await app.press('top-up-cancel');
    await choose('Yes');
    // Only a successful cancellation leads back to the list. After the failed one, the button is
    // still there to press again.
    await waitFor(() => expect(app.route()).toBe(MoneyRoutes.AutoTopUp));
    expect(first().status).toBe('CANCELLED');
  });
});

test('without one of the two lists, the other one is shown', async () => {
  // Keeps the present `fetch` before the spy replaces it. Calling the global one inside the mock
  // would make it call itself.
  const { fetch } = globalThis;
  const answer = jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const response = await fetch(input, init);
    // Requests other than the list pass through untouched.
    if (!String(input).endsWith('=GetCbcScheduledTopUps')) return response;
    const { data } = await response.json();
    // A response body can be read only once, so a new response is built from the data, with one
    // list set to null.
    return Response.json({ data: { ...data, lowBalanceTopUps: null } });
  });
  await app.open();
  await app.go(MoneyRoutes.AutoTopUp, { walletId: walletId() });
  await screen.findByText('£25.00 every Friday');
  screen.getByText('Add auto top up');
  answer.mockRestore();
});

test('a payment that leaves less than the lowest balance triggers the low balance top-up', () => {
  const [wallet] = cardAccount(sandbox.world, alex()).wallets;
  const low = autoTopUps(sandbox.world, alex())[1]!;
  const buy = (amount: number) =>
    charge(sandbox.world, {
      cardNumber: wallet!.cards[0]!.number,
      amount,
      merchant: 'Marlow Books',
      usage: 'CHIP_AND_PIN',
    });
  // It starts paused, so it's turned on before the payments.
  low.status = 'ENABLED';
  // 18450 - 10000 leaves 8450, and no top-up follows.
  buy(10_000);
  expect(wallet!.balance).toBe(8450);
  // 8450 - 7000 leaves 1450, which is low enough, so the top-up's amount is added once on top of
  // that.
  buy(7000);
  expect(wallet!.balance).toBe(1450 + low.amountInPence);
});
