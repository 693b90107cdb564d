/*
 * Runs the prize draw's pages inside the whole app, against a sandbox whose data, request log and
 * faults the tests control. A test opens the app, goes to a page with a wallet's id and compares
 * the screen with the sandbox's own data. Tests about time switch to fake timers after the app has
 * opened but before the page is shown, so that the page's polling runs on the fake clock.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { cardAccount } from '@sandbox/cashback/data';
import { draws } from '@sandbox/cashback/rewards/draws';
import { drawAfter } from '@sandbox/cashback/rewards/drawTimes';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { phone } from '@/core/platform/phone-panel/phone';

const app = testApp();
const { sandbox } = app;

/**
 * Functions rather than constants, so that each call reads the sandbox's data as it is at that
 * moment.
 */
const alex = () => sandbox.world.customers[0]!;
const wallet = () => cardAccount(sandbox.world, alex()).wallets[0]!;
const show = () => app.go('CashbackMagic', { walletId: wallet().id });
/**
 * Tests compare two counts instead of expecting a fixed one, because showing the page already
 * sends requests.
 */
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;
const total = () => screen.getByTestId('ticker').getAttribute('aria-label');

// Runs after a failed test too, so fake timers and mocks don't leak into the next one.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the winners of a new draw appear by themselves, but only while the page is in front', async () => {
  await app.open();
  const [last] = draws(sandbox.world, alex());
  const next = drawAfter(last!.at).getTime();
  // The page opens a minute before the draw, so the 90 seconds below end half a minute after it.
  jest.useFakeTimers({ now: next - 60_000 });
  // Phones send the query after a random delay. Here it is zero.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  await show();
  await screen.findByText("Today's Winners");
  await waitFor(() => expect(total()).toMatch(/\d/));
  const before = total();
  const asked = sent('InsightsMagicWinners');

  act(() => phone.set({ isAway: true }));
  await act(() => jest.advanceTimersByTimeAsync(90_000));
  // The draw has passed, but the hook cleared its timer when the page went out of view.
  expect(sent('InsightsMagicWinners')).toBe(asked);
  // Back in front, the time until the draw is negative and counts as zero. With a random delay of
  // zero as well, the page asks at once.
  act(() => phone.set({ isAway: false }));

  // Read again, because the sandbox has a newer draw now that the clock has moved on.
  const [draw] = draws(sandbox.world, alex());
  expect(draw!.at.getTime()).toBe(next);
  await screen.findByText(new RegExp(`^${draw!.winners[0]!.name}`));
  await waitFor(() => expect(total()).not.toBe(before));
});

test('the page goes on asking for late winners, also after a look at another app', async () => {
  // The app notes that it renews its tokens.
  jest.spyOn(console, 'log').mockReturnValue();
  await app.open();
  const next = drawAfter(draws(sandbox.world, alex())[0]!.at).getTime();
  jest.useFakeTimers({ now: next - 5000 });
  await show();
  await screen.findByText("Today's Winners");
  // Without `times`, the fault stays until it is cleared, so each request for the winners fails.
  sandbox.faults.add({ operation: 'InsightsMagicWinners', kind: 'error' });
  // Ends 315 seconds after the draw, beyond the window of 300. Polling continues because
  // `useNextDraw` decides whether to wait when it gets a draw date, not before each request.
  await act(() => jest.advanceTimersByTimeAsync(320_000));
  await act(async () => phone.set({ isAway: true }));
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  // Coming back starts the effect again. The draw date is still the same, so the earlier decision
  // to wait holds.
  await act(async () => phone.set({ isAway: false }));
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  sandbox.faults.clear();
  // The next request is at most ten seconds away, whether it is a repeat or the first after the
  // return.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  await screen.findByText(new RegExp(`^${draws(sandbox.world, alex())[0]!.winners[0]!.name}`));
  const asked = sent('InsightsMagicWinners');
  // The new draw date moves the next request to the following day, so a minute brings none.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(sent('InsightsMagicWinners')).toBe(asked);
});

test('if the total of another period can’t be loaded, an error replaces the old total', async () => {
  await app.open();
  await show();
  await waitFor(() => expect(total()).toMatch(/\d/));
  const header = within(screen.getByTestId('magic-header'));
  // Only the first request fails, so that "Try again" can succeed.
  sandbox.faults.add({ operation: 'InsightsTotalMagicCashbackBetweenDates', kind: 'error', times: 1 });
  fireEvent.click(header.getByText('7 days'));
  await header.findByText(/Data could not load/);
  // The old total must go, or it would pass for that of the seven days.
  expect(screen.queryByTestId('ticker')).toBeNull();
  fireEvent.click(header.getByText('Try again'));
  // Screen readers read the amount as one.
  await waitFor(() => expect(total()).toMatch(/^£[\d,]+\.\d\d$/));
});

test('a failed refresh keeps the winners', async () => {
  await app.open();
  await show();
  await screen.findByText('Alex M. in Bristol');
  for (const operation of ['InsightsMagicWinners', 'InsightsTopMagicWinnersBetweenDates'])
    sandbox.faults.add({ operation, kind: 'error' });
  // Waiting for the count to rise proves that the refresh was sent. Otherwise the checks below
  // could pass before anything had failed.
  const asked = sent('InsightsMagicWinners');
  fireEvent.click(screen.getByLabelText('Refresh'));
  await waitFor(() => expect(sent('InsightsMagicWinners')).toBe(asked + 1));
  await settled();
  expect(screen.getByText('Alex M. in Bristol')).toBeTruthy();
  expect(screen.queryByText(/Data could not load/)).toBeNull();
});

test('with a large font, the biggest winners’ names aren’t cut off', async () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 320, height: 568, scale: 2, fontScale: 3.5 });
  await app.open();
  await show();
  // Matches both endings that `formatWinner` adds to a name, a place or "spending online".
  const [name] = await within(await screen.findByTestId('top-winners')).findAllByText(/ (in|spending) /);
  // This value lets a long name continue on the next line.
  expect(getComputedStyle(name!).whiteSpace).toBe('pre-wrap');
});

test('if the prize draw is switched off, a placeholder opens, and going back leads to the screen before', async () => {
  await app.open({ flags: { cashback_magic: false } });
  await app.go('CashbackInsights', { walletId: wallet().id });
  await show();
  await screen.findByText('Coming soon...');
  await app.goBack();
  expect(app.route()).toBe('CashbackInsights');
});

// Amounts are in pence and may be negative. A payment of -2000 would have earned 2000 × 0.03 /
// 100, shown as £0.60.
test('the message about a win shows what the payment would have earned otherwise', async () => {
  await app.open();
  const win = wallet().transactions.find(({ cashbackType }) => cashbackType === 'MAGIC')!;
  await app.go('CashbackMagicModal', { walletId: wallet().id, transactionId: win.id });
  await screen.findByText("You've won 100% cashback 🎉");
  // Marlow Books gives 3 %.
  expect(screen.getByText(`£${((Math.abs(win.amount) * 0.03) / 100).toFixed(2)}`)).toBeTruthy();
  await app.pressText('Done');
  expect(app.route()).toBe('Dashboard');
});

test('the message about a win can be closed while it can’t be loaded', async () => {
  await app.open();
  phone.set({ isOffline: true });
  sandbox.faults.add({ operation: 'CbcGetTransactionDetails', kind: 'drop' });
  const win = wallet().transactions.find(({ cashbackType }) => cashbackType === 'MAGIC')!;
  await app.go('CashbackMagicModal', { walletId: wallet().id, transactionId: win.id });
  // Closes the app's own message about the connection.
  await app.pressText('OK');
  await screen.findByText('Internet not reachable');
  // This button belongs to the container that `WinnersModal` puts around loading and errors.
  await app.press('navigation-back-button');
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
});

test.each(['a payment that has won nothing', 'a payment that is not there'])(
  '%s shows an error that leads to the wallet',
  async (which) => {
    await app.open();
    const { transactions, id } = wallet();
    // Relies on the wallet's sixth payment not being a win. No payment has the id "none".
    const transactionId = which.endsWith('nothing') ? transactions[5]!.id : 'none';
    await app.go('CashbackMagicModal', { walletId: id, transactionId });
    await screen.findByText('We could not load your transaction. Please try again later.');
    expect(screen.queryByText('Congratulations!')).toBeNull();
    await app.pressText('Back');
    // The wallet must open without a second error on top.
    expect(screen.queryByText('Something went wrong')).toBeNull();
    expect(await screen.findByTestId('WALLET_DETAILS')).toBeTruthy();
  },
);
