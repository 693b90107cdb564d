/*
 * Runs the cashback insights page inside the whole app against a sandbox server, and checks what a
 * customer sees when data changes, comes late, fails or needs a security code. Tests open the app,
 * go to the page with a wallet's id, and then read the cards by test id. The sandbox can hold back
 * or fail an operation by name and logs each request, which lets tests control the order of
 * answers and count what was sent. Two table tests also cover the `CashbackMagic` page.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { cardAccount } from '@sandbox/cashback/data';
import { charge } from '@sandbox/cashback/payments';
import { oneTimeCodes } from '@sandbox/identity/oneTimeCodes';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { phone } from '@/core/platform/phone-panel/phone';
import { latestMonths } from './monthRecords';

const app = testApp();
const { sandbox } = app;

/**
 * Looked up anew on each call, so it follows the sandbox's current world.
 */
const wallet = () => cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!;
const show = () => app.go('CashbackInsights', { walletId: wallet().id });
const inCard = (testId: string) => within(screen.getByTestId(testId));
/**
 * Waits until the card holds a text that is nothing but an amount, then returns it in pounds:
 * "£1,234.50" becomes 1234.5.
 */
const amount = async (testId: string) =>
  Number((await inCard(testId).findByText(/^£[\d,.]+$/)).textContent!.replace(/[£,]/g, ''));

const LIFETIME = 'cashback-insights-lifetime';
const AVERAGE = 'cashback-insights-average-monthly';
const MONTHLY = 'cashback-insights-monthly';

// The two ways back differ: the first changes the route, the second leaves the route alone and
// only sends the app to the background.
test.each([
  ['another screen', () => app.go('AppSettings'), show],
  [
    'another app',
    () => act(async () => phone.set({ isAway: true })),
    () => act(async () => phone.set({ isAway: false })),
  ],
])('a payment at a partner changes all figures after a return from %s', async (_, leave, comeBack) => {
  await app.open();
  await show();
  const [lifetime, average] = [await amount(LIFETIME), await amount(AVERAGE)];
  await leave();
  // The payment is made while the page is out of sight, so only a refresh on return can bring it
  // in.
  charge(sandbox.world, {
    cardNumber: wallet().cards[0]!.number,
    amount: 15_000,
    merchant: 'Hillside Garden Centre',
    usage: 'CHIP_AND_PIN',
  });
  await comeBack();
  await waitFor(async () => expect(await amount(LIFETIME)).toBeCloseTo(lifetime + 6));
  // The average covers three months at first, so £6 more in total is £2 more per month.
  await waitFor(async () => expect(await amount(AVERAGE)).toBeCloseTo(average + 2));
});

test('the average belongs to the selected months, even if a response is late or fails', async () => {
  // Everything was earned in the last three months.
  wallet().transactions.splice(200);
  await app.open();
  await show();
  const overThree = await amount(AVERAGE);
  const press = (months: string) => fireEvent.click(inCard(AVERAGE).getByText(months));
  const operation = 'CbcInsightsAverageMonthlyCashbackInPence';

  // The answer for 6M is held while the one for 12M arrives, so the older request finishes last.
  const letGo = sandbox.faults.hold(operation);
  press('6M');
  await settled();
  press('12M');
  // The same earnings spread over four times as many months: £12 a month over three becomes £3
  // over twelve. One decimal place of precision leaves room for rounding to pence.
  expect(await amount(AVERAGE)).toBeCloseTo(overThree / 4, 1);
  letGo();
  await settled();
  // The late 6M answer must not replace the figure for the months now selected.
  expect(await amount(AVERAGE)).toBeCloseTo(overThree / 4, 1);

  // It fails once only, so that "Try again" gets an answer.
  sandbox.faults.add({ operation, kind: 'error', times: 1 });
  press('6M');
  await inCard(AVERAGE).findByText(/Data could not load/);
  // An old amount beside the error would seem to belong to 6M.
  expect(inCard(AVERAGE).queryByText(/^£/)).toBeNull();
  fireEvent.click(inCard(AVERAGE).getByText('Try again'));
  expect(await amount(AVERAGE)).toBeCloseTo(overThree / 2, 1);
  const chosen = await app.events('cashback_insights_average_monthly_cashback_selection_changed', 3);
  // Three presses make three events; the retry adds none.
  expect(chosen.map(({ data }) => data)).toEqual(
    [6, 12, 6].map((month_range_selected) => ({ month_range_selected })),
  );
});

test('one security code is enough for the whole page, and the repeated queries aren’t tracked as selections', async () => {
  await app.open();
  const refused = [
    'CbcInsightsTotalEarnedCashbackInPence',
    'CbcInsightsMonthlyCashback',
    'CbcInsightsHighestEarningMonth',
    'CbcInsightsTopRetailPartners',
    'InsightsTotalMagicCashbackBetweenDates',
  ];
  for (const operation of refused)
    sandbox.faults.add({ operation, kind: 'error', message: 'SCA is required' });
  await show();
  await waitFor(() => expect(screen.getAllByText(/Awaiting authorization/)).toHaveLength(4));
  // The faults have to go before the code is submitted, or the repeated queries would be refused
  // as well.
  sandbox.faults.clear();

  await app.pressText('Get code');
  const [message] = oneTimeCodes(sandbox.world).textMessages;
  // The code is the six digits in the first text message.
  fireEvent.change(await screen.findByLabelText('Security code'), {
    target: { value: /\d{6}/.exec(message!.text)![0] },
  });
  await app.pressText('Submit code');
  await waitFor(() => expect(app.route()).toBe('CashbackInsights'));
  await screen.findByText('Marlow Books');
  await screen.findByText('Highest monthly cashback');
  await screen.findByText('Wins');
  expect(screen.queryByText(/Awaiting authorization/)).toBeNull();
  for (const operation of ['CbcInsightsMonthlyCashback', 'CbcInsightsTopRetailPartners']) {
    // Refused at first, and repeated once after the code.
    expect(sandbox.log.list().filter(({ name }) => name === operation)).toHaveLength(2);
  }

  await app.pressText('12M');
  sandbox.faults.add({ operation: 'CbcInsightsTopRetailPartners', kind: 'error', times: 1 });
  await app.pressText('6M');
  await app.pressText('Try again');
  await screen.findByText('Marlow Books');
  const chosen = await app.events('cashback_insights_top_retail_partners_selection_changed', 4);
  // The first 3 is the period the page opens with, and the last 6 comes with the retry. A second 3
  // would mean that the repeat after the security code had been tracked.
  expect(chosen.map(({ data }) => data)).toEqual(
    [3, 12, 6, 6].map((month_range_selected) => ({ month_range_selected })),
  );
});

test('an amount that the API leaves empty isn’t shown as £0.00', async () => {
  // Kept before the spy replaces `fetch`; calling the global inside the mock would call the mock
  // again without end.
  const answer = globalThis.fetch;
  const request = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (...sent) =>
      String(sent[0]).endsWith('=CbcInsightsAverageMonthlyCashbackInPence')
        ? Response.json({ data: { cbcInsightsAverageMonthlyCashbackInPence: null } })
        : answer(...sent),
    );
  await app.open();
  await show();
  await inCard(AVERAGE).findByText('Unavailable');
  request.mockRestore();
});

test('a press on a month shows its figures', async () => {
  await app.open({ customer: 'Edith' });
  await show();
  const months = await inCard(MONTHLY).findAllByRole('radio');
  expect(months).toHaveLength(4);
  // The latest month is last and is selected at the start.
  expect(months.map((month) => month.getAttribute('aria-checked'))).toEqual([
    'false',
    'false',
    'false',
    'true',
  ]);
  fireEvent.click(months[1]!);
  expect(months[1]!.getAttribute('aria-checked')).toBe('true');
  // `Column` builds the label as caption, colon, amount, so the second piece is the total. It may
  // appear in several places on the card, hence the check for at least one.
  const [, total] = months[1]!.getAttribute('aria-label')!.split(': ');
  expect(inCard(MONTHLY).getAllByText(total!).length).toBeGreaterThan(0);
});

test('with a large font, a partner’s name isn’t cut off', async () => {
  // The mock is in place before the app opens, so the first layout already uses the narrow window
  // and the large font.
  const window = { width: 320, height: 568, scale: 2, fontScale: 3.5 };
  const dimensions = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  await app.open();
  await show();
  // With `pre-wrap` the name can break onto further lines.
  expect(getComputedStyle(await screen.findByText('Marlow Books')).whiteSpace).toBe('pre-wrap');
  dimensions.mockRestore();
});

test('the card about last year stays closed', async () => {
  await app.open();
  await show();
  await screen.findByText('Yearly earnings');
  await app.press('cashback-insights-yearly-earnings-close');
  expect(screen.queryByText('Yearly earnings')).toBeNull();
  await app.go('AppSettings');
  await show();
  // Waiting for another card's amount proves that the page has loaded; without it the card could
  // be absent merely because nothing was drawn yet.
  await amount(LIFETIME);
  expect(screen.queryByText('Yearly earnings')).toBeNull();
});

test('going back from "Refer a friend" leads to the insights', async () => {
  await app.open();
  await show();
  await app.pressText('Refer a friend');
  await waitFor(() => expect(app.route()).toBe('ReferAFriend'));
  await app.goBack();
  expect(app.route()).toBe('CashbackInsights');
});

test('of many months the latest four are shown, the oldest first', () => {
  // Out of order and across a new year: September, the oldest of the five, is dropped. ISO dates
  // sort correctly as plain strings.
  const months = ['2027-01-01', '2026-09-01', '2026-12-01', '2026-10-01', '2026-11-01'];
  expect(latestMonths(months.map((date) => ({ date }))).map(({ date }) => date)).toEqual([
    '2026-10-01',
    '2026-11-01',
    '2026-12-01',
    '2027-01-01',
  ]);
  expect(latestMonths(undefined)).toEqual([]);
});

test.each([
  ['CashbackInsights', 'CbcInsightsMonthlyCashback', 'Average monthly cashback'],
  ['CashbackMagic', 'InsightsMagicWinners', 'Biggest winners'],
])(
  '%s: the buttons below a card appear once %s has answered, so that they don’t move',
  async (route, query, below) => {
    await app.open();
    const letGo = sandbox.faults.hold(query);
    await app.go(route, { walletId: wallet().id });
    // Everything else has been answered by now, so the text below can only be missing because of
    // the held query.
    await settled();
    expect(screen.queryByText(below)).toBeNull();
    letGo();
    await screen.findByText(below);
  },
);

// The last column is a period to press in the other card, or undefined to press none.
test.each([
  ['CashbackInsights', 'CbcInsightsMonthlyCashback', AVERAGE, '12M'],
  ['CashbackInsights', 'CbcInsightsTopRetailPartners', 'cashback-insights-wins', undefined],
  ['CashbackMagic', 'InsightsMagicWinners', 'top-winners-screen', '3M'],
])(
  '%s: while %s is tried again, the other cards stay as they are',
  async (route, operation, other, months) => {
    await app.open();
    sandbox.faults.add({ operation, kind: 'error', times: 1 });
    await app.go(route, { walletId: wallet().id });
    await screen.findByText(/Data could not load/);
    const card = await screen.findByTestId(other);
    // Done before the log is cleared, so the query it causes isn't counted below.
    if (months) await act(async () => fireEvent.click(within(card).getByText(months)));
    await settled();

    const letGo = sandbox.faults.hold(operation);
    const retry = screen.getByText('Try again');
    const failed = screen.getByText(/Data could not load/).parentElement!.parentElement!;
    sandbox.log.clear();
    await act(async () => fireEvent.click(retry));
    // `isConnected` follows the very same elements. Had a card been rebuilt, the old element would
    // be detached even if an identical one stood in its place.
    expect([card.isConnected, failed.isConnected]).toEqual([true, true]);
    letGo();
    await settled();
    expect(card.isConnected).toBe(true);
    // The retry may repeat only the query that failed, not those of the whole page.
    expect(sandbox.log.list().flatMap(({ path, name }) => (path.startsWith('/graphql') ? name : []))).toEqual(
      [operation],
    );
  },
);
