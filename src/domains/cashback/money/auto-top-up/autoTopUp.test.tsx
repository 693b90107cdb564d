import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { challengePage } from '@tests/support/challengePage';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { cardAccount } from '@sandbox/cashback/data';
import { autoTopUps, cardTransactions } from '@sandbox/cashback/money/data';
import { charge } from '@sandbox/cashback/payments';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { MoneyRoutes } from '../routeNames';
import { getDayNumberWithOrdinal } from './days';

const app = testApp();
const { sandbox } = app;

const alex = () => sandbox.world.customers[0]!;
const walletId = () => cardAccount(sandbox.world, alex()).wallets[0]!.id;
const newOnes = () => autoTopUps(sandbox.world, alex()).slice(2);
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;
const choose = (label: string) =>
  act(async () => fireEvent.click(screen.getByText(label, { selector: 'dialog button' })));

async function openForm(card: string) {
  await app.open();
  await app.go(MoneyRoutes.BelowBalanceTopUp, { walletId: walletId() });
  await app.press(`payment-method-${card}`);
}

/** The card's bank is being asked. */
async function startCheck() {
  await openForm('card-1');
  await app.press('auto-top-up-low-balance-submit');
  await app.press('security-check-submit');
  const page = await challengePage();
  await page.tell('create-fingerprint');
  await waitFor(() => expect(cardTransactions(sandbox.world).size).toBe(1));
  for (const transaction of cardTransactions(sandbox.world).values()) transaction.state = 'approved';
  return page;
}

afterEach(() => {
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});

test.each([
  [1, '1st'],
  [2, '2nd'],
  [3, '3rd'],
  [11, '11th'],
  [12, '12th'],
  [13, '13th'],
  [21, '21st'],
  [28, '28th'],
])('day %d is the %s', (day, label) => expect(getDayNumberWithOrdinal(day)).toBe(label));

test('a card that needs no check pays for what is on the display, and the list shows it', async () => {
  await openForm('card-2');
  const submit = screen.getByTestId('auto-top-up-low-balance-submit');
  await act(async () => fireEvent.click(screen.getAllByTestId('amount-increase')[0]!));
  await act(async () => {
    fireEvent.click(submit);
    fireEvent.click(submit);
  });
  await screen.findByText(/^Your Below Balance auto top up been saved\./);
  expect(newOnes()).toMatchObject([
    { amountInPence: 25_000, threshold: 5000, paymentMethodToken: 'card-2', status: 'ENABLED' },
  ]);
  // The way back leads to the list, not to the request.
  await act(async () => phone.pressBack());
  await screen.findByText('£250.00 balance below £50.00');
  expect(app.route()).toBe(MoneyRoutes.AutoTopUp);
});

test('a failed refresh of the list makes no failure of a top-up that was saved', async () => {
  sandbox.faults.add({ operation: 'GetCbcScheduledTopUps', kind: 'error' });
  await openForm('card-2');
  await app.press('auto-top-up-low-balance-submit');
  await screen.findByText('Auto top up saved!');
});

test('the card that was checked pays', async () => {
  const page = await startCheck();
  await page.tell('succeeded', 2);
  await screen.findByText('Auto top up saved!');
  expect(newOnes()).toMatchObject([{ paymentMethodToken: 'card-1' }]);
  expect(sent('CbcVerifyPaymentMethod')).toBe(1);
});

test('who has walked away from the check has agreed to nothing, even if the bank says yes meanwhile', async () => {
  const page = await startCheck();
  await app.goBack();
  await page.tell('succeeded');
  await choose('Stop');
  await screen.findByTestId('auto-top-up-low-balance-screen');
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(sent('CbcCreateLowBalanceTopup')).toBe(0);
  expect(newOnes()).toEqual([]);
});

test('who stays after all gets what the bank has agreed to', async () => {
  const page = await startCheck();
  await app.goBack();
  await page.tell('succeeded');
  await choose('Carry on');
  await screen.findByText('Auto top up saved!');
});

test('a refused check names the card, and leaves the form as it was', async () => {
  const page = await startCheck();
  await page.tell('error');
  await screen.findByText('Card validation failed');
  await app.pressText('Try again');
  expect(screen.getByTestId('payment-method-card-1').getAttribute('aria-checked')).toBe('true');
});

test('a page that doesn’t load says nothing of the card', async () => {
  await openForm('card-1');
  await app.press('auto-top-up-low-balance-submit');
  await app.press('security-check-submit');
  await (await challengePage()).tell('error');
  await screen.findByText('Your auto topup failed');
});

test.each([
  ['error', 'Your auto topup failed', 0],
  ['lost', 'Auto top up not confirmed', 1],
] as const)('a request that meets the fault "%s" says "%s"', async (kind, message, count) => {
  sandbox.faults.add({ operation: 'CbcCreateLowBalanceTopup', kind, times: 1 });
  await openForm('card-2');
  await app.press('auto-top-up-low-balance-submit');
  await screen.findByText(message);
  expect(newOnes()).toHaveLength(count);
});

test('a screen that sets up a top-up can’t be left for another request', async () => {
  sandbox.faults.add({ operation: 'CbcCreateLowBalanceTopup', kind: 'slow', ms: 300 });
  await openForm('card-2');
  await app.press('auto-top-up-low-balance-submit');
  await waitFor(() => expect(sent('CbcCreateLowBalanceTopup')).toBe(1));
  await app.goBack();
  expect(app.route()).toBe(MoneyRoutes.BelowBalanceTopUp);
  await screen.findByText('Auto top up saved!');
  expect(newOnes()).toHaveLength(1);
});

describe('an existing top-up', () => {
  const first = () => autoTopUps(sandbox.world, alex())[0]!;
  const openDetails = async () => {
    await app.open();
    await app.go(MoneyRoutes.ScheduledTopUpView, { walletId: walletId(), scheduledTopUpId: 'auto-1' });
    await screen.findByText('Friday');
  };

  test('is paused once by two presses, and the switch waits for the server', async () => {
    sandbox.faults.add({ operation: 'CbcDisableScheduledTopup', kind: 'slow', ms: 200 });
    await openDetails();
    const row = screen.getByTestId('top-up-toggle_ON');
    await act(async () => {
      fireEvent.click(row);
      fireEvent.click(row);
    });
    screen.getByTestId('top-up-toggle_ON');
    await screen.findByTestId('top-up-toggle_OFF');
    expect(first().status).toBe('DISABLED');
    expect([sent('CbcDisableScheduledTopup'), sent('CbcEnableScheduledTopup')]).toEqual([1, 0]);
  });

  test.each([
    ['error', 'top-up-toggle_ON', 1],
    ['lost', 'top-up-toggle_OFF', 0],
  ] as const)('shows what the server says after the fault "%s"', async (kind, toggle, dialogs) => {
    sandbox.faults.add({ operation: 'CbcDisableScheduledTopup', kind, times: 1 });
    await openDetails();
    await app.press('top-up-toggle_ON');
    await screen.findByTestId(toggle);
    await waitFor(() => expect(document.querySelectorAll('dialog')).toHaveLength(dialogs));
  });

  test('stays as it was switched, although an answer from before comes last', async () => {
    await openDetails();
    const { fetch } = globalThis;
    let arrive = () => {};
    const arrival = new Promise<void>((resolve) => (arrive = resolve));
    const answer = jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
      const response = await fetch(input, init);
      if (String(input).endsWith('=CbcGetScheduledTopupById')) await arrival;
      return response;
    });
    const before = sent('CbcGetScheduledTopupById');
    await act(async () => phone.set({ isAway: true }));
    await act(async () => phone.set({ isAway: false }));
    await waitFor(() => expect(sent('CbcGetScheduledTopupById')).toBe(before + 1));
    await app.press('top-up-toggle_ON');
    await screen.findByTestId('top-up-toggle_OFF');
    arrive();
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    screen.getByTestId('top-up-toggle_OFF');
    answer.mockRestore();
  });

  test('can be cancelled while nobody knows the cards', async () => {
    sandbox.faults.add({ operation: 'GetCBCPaymentsMethods', kind: 'error' });
    await openDetails();
    await screen.findByText('Unavailable');
    await app.press('top-up-cancel');
    await choose('Yes');
    await waitFor(() => expect(first().status).toBe('CANCELLED'));
  });

  test('says nothing to whoever logs in after a log-out that has ended its change', async () => {
    sandbox.faults.add({ operation: 'CbcDisableScheduledTopup', kind: 'never' });
    await openDetails();
    sandbox.faults.add({ operation: 'CbcGetScheduledTopupById', kind: 'slow', ms: 100 });
    await app.press('top-up-toggle_ON');
    await act(logout);
    act(() => void logIn(sandbox));
    await screen.findByTestId('dashboard-screen');
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
    expect(document.querySelector('dialog')).toBeNull();
  });

  test('is cancelled after a question, and says if it wasn’t', async () => {
    sandbox.faults.add({ operation: 'CbcCancelScheduledTopup', kind: 'error', times: 1 });
    await openDetails();
    await app.press('top-up-cancel');
    await choose('No');
    expect(sent('CbcCancelScheduledTopup')).toBe(0);
    await app.press('top-up-cancel');
    await choose('Yes');
    await screen.findByText("Oops, something's gone wrong. Please try again later.");
    await choose('Ok');
    await app.press('top-up-cancel');
    await choose('Yes');
    await waitFor(() => expect(app.route()).toBe(MoneyRoutes.AutoTopUp));
    expect(first().status).toBe('CANCELLED');
  });
});

test('a payment that empties the wallet brings the low balance top-up', () => {
  const [wallet] = cardAccount(sandbox.world, alex()).wallets;
  const low = autoTopUps(sandbox.world, alex())[1]!;
  const buy = (amount: number) =>
    charge(sandbox.world, {
      cardNumber: wallet!.cards[0]!.number,
      amount,
      merchant: 'Marlow Books',
      usage: 'CHIP_AND_PIN',
    });
  low.status = 'ENABLED';
  buy(10_000);
  expect(wallet!.balance).toBe(8450);
  buy(7000);
  expect(wallet!.balance).toBe(1450 + low.amountInPence);
});
