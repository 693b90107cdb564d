/*
 * Runs the transaction pages inside the whole app against a sandbox whose data the tests write
 * directly. A typical test books a transaction in Grace's wallet, opens it by a link and waits for
 * the texts that the page should show. Others change the booked record while the app is away, hold
 * a response back or make it fail, to check refreshing, the early view from the list and the way
 * out of the error page. The last table checks the percentage calculation alone, without the app.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import type { Transaction } from '@sandbox/cashback/history';
import { book } from '@sandbox/cashback/payments';
import { testApp } from '@tests/support/app';
import { phone } from '@/core/platform/phone-panel/phone';
import { WalletRoutes } from '../routeNames';
import { calculateCashbackPercentage } from './transactionRecord';

const app = testApp();
const { sandbox } = app;

/**
 * Looks the wallet up at each call, so it comes from the sandbox's current world. The assertions
 * rely on the sandbox having a customer called Grace with at least one wallet.
 */
const wallet = () => {
  const grace = sandbox.world.customers.find(({ firstName }) => firstName === 'Grace')!;
  return cardAccount(sandbox.world, grace).wallets[0]!;
};
/**
 * Books a settled contactless payment of £20.00 unless `changes` says otherwise. Spending is
 * negative and money coming in is positive, so a refund or a top-up has to override `amount`.
 */
const spend = (changes: Partial<Transaction>) =>
  book(sandbox.world, wallet(), {
    type: 'SETTLEMENT',
    status: 'SETTLED',
    amount: -2000,
    description: 'Marlow Books',
    cardId: 'w-1005-card',
    usage: 'CONTACTLESS',
    ...changes,
  });
/** Opens a transaction by its link, as a push message does. The link doesn't contain the transaction's type. */
const follow = ({ id }: Pick<Transaction, 'id'>) =>
  app.follow(`larkspire://cashback/wallet/w-1005/transaction/${id}`);

// Each row gives a name, the changes to the default payment, the texts that must appear and those
// that must not. The win on a payment of nothing guards against congratulating the customer on 0%,
// since its amount is 0 and it has no API percentage.
test.each<[string, Partial<Transaction>, (string | RegExp)[], string[]]>([
  ['a payment', { cashbackAmount: 60 }, ['£20.00', 'Cashback earned', '+ £0.60', 'Contactless'], ['Refund']],
  ['a pending payment', { status: 'PENDING', cashbackAmount: 60 }, ['Estimated cashback', 'Pending'], []],
  [
    'a declined payment',
    { status: 'DECLINED', declineReason: 'INSUFFICIENT_FUNDS', cashbackAmount: 60 },
    ['Insufficient funds', /not enough money on your card/],
    ['Estimated cashback', 'Cashback earned'],
  ],
  [
    'a refund',
    { amount: 500, cashbackAmount: -15 },
    ['+ £5.00', 'Refund', 'Cashback reversed', '- £0.15'],
    [],
  ],
  [
    'a win',
    { cashbackAmount: 2000, cashbackType: 'MAGIC' },
    [/^This transaction earned 100% cashback/, '+ £20.00'],
    [],
  ],
  [
    'a win on a payment of nothing',
    { amount: 0, cashbackType: 'MAGIC' },
    ['£0.00', 'Settled'],
    ['You won 0% cashback!'],
  ],
])('the details of %s show its amount, status and cashback', async (_, changes, shown, missing) => {
  await app.open({ customer: 'Grace' });
  await follow(spend(changes));
  // The expected texts are awaited first. Checked before the page had loaded, the absence of the
  // others would prove nothing.
  for (const text of shown) await screen.findAllByText(text);
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

/**
 * Has no `fee`, which is what makes the page say that the fee is still being calculated. The
 * refresh test adds a fee of 50 to it later.
 */
const topUp: Transaction['topUp'] = {
  type: 'ADHOC_TOPUP',
  from: { cardScheme: 'VISA', last4Digits: '1111' },
};

test.each<[string, Transaction['topUp'], (string | RegExp)[]]>([
  [
    'a debit card',
    { type: 'SCHEDULED_TOPUP', fee: 50, from: { cardScheme: 'MASTERCARD', last4Digits: '4444' } },
    ['Mastercard •••• 4444', 'Scheduled top-up', /^£0.50 fee applied/],
  ],
  ['a card whose fee isn’t known yet', topUp, ['Visa •••• 1111', 'Calculating top-up fee']],
  [
    'a bank',
    { type: 'ADHOC_TOPUP', from: { bankName: 'Harbour Bank', accountLastDigits: '9876' } },
    ['Instant Bank Transfer', 'Harbour Bank •••• 9876'],
  ],
])('the details of a top-up from %s, opened by a link, show how it was paid', async (_, topUp, shown) => {
  await app.open({ customer: 'Grace' });
  // The link says nothing of the type, so the page has to find out by itself that this LOAD is a
  // top-up.
  await follow(spend({ type: 'LOAD', amount: 2000, topUp }));
  await screen.findByText('+ £20.00');
  for (const text of shown) await screen.findByText(text);
});

// Each row gives a name, the booked state, the text it shows, the later state and the text that
// must replace the first.
test.each<[string, Partial<Transaction>, string, Partial<Transaction>, string | RegExp]>([
  [
    'a payment',
    { type: 'AUTHORIZATION', status: 'PENDING', cashbackAmount: 60 },
    'Estimated cashback',
    { type: 'SETTLEMENT', status: 'SETTLED' },
    'Cashback earned',
  ],
  [
    'a top-up',
    { type: 'LOAD', amount: 2000, topUp },
    'Calculating top-up fee',
    { topUp: { ...topUp, fee: 50 } },
    /^£0.50 fee applied/,
  ],
])(
  'the details of %s are refreshed when the app returns to the front',
  async (_, changes, before, later, after) => {
    await app.open({ customer: 'Grace' });
    const transaction = spend(changes);
    await follow(transaction);
    // Proves that the old state was on screen, so the later text can only come from a refresh.
    await screen.findByText(before);
    await act(async () => phone.set({ isAway: true }));
    // Changes the booked record in place while the app is away, so the next request gets the new
    // state.
    Object.assign(transaction, later);
    await act(async () => phone.set({ isAway: false }));
    await screen.findByText(after);
  },
);

test('a payment opened from its wallet shows at once what the wallet’s list says of it', async () => {
  const { id } = spend({ status: 'PENDING', cashbackAmount: 60 });
  await app.open({ customer: 'Grace' });
  await app.go(WalletRoutes.WalletDetails, { walletId: 'w-1005' });
  await screen.findAllByText('Marlow Books');

  // Holds back the response with the details, so whatever the page shows before `release` comes
  // from the list that the wallet loaded earlier.
  const release = sandbox.faults.hold('CbcGetTransactionDetails');
  await app.go(WalletRoutes.Transaction, { transactionId: id, type: 'AUTHORIZATION', walletId: 'w-1005' });
  // Limits the search to the details page, since the wallet's list may still be mounted beneath it
  // with the same texts.
  const details = within(screen.getByTestId('transaction-detail-screen'));
  // `getByText` doesn't wait, which is the point: these texts must be there at once.
  for (const text of ['Marlow Books', '£20.00', 'Pending', '+ £0.60']) details.getByText(text);
  // The list's record has no card usage, so this text marks the arrival of the full details.
  expect(details.queryByText('Contactless')).toBeNull();
  release();
  await details.findByText('Contactless');
});

test('each of several old links shows that its transaction can’t be loaded', async () => {
  await app.open({ customer: 'Grace' });
  // Two missing ids in a row check that the error page also opens a second time, after it has been
  // left once.
  for (const id of ['gone', 'gone-too']) {
    await follow({ id });
    await screen.findByTestId('transaction-error-screen');
    await app.pressText('Back');
    await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  }
});

const pressBackKey = () => act(async () => phone.pressBack());

test.each([
  ['can’t be loaded', 'the button', () => app.pressText('Back')],
  ['isn’t there', 'the button', () => app.pressText('Back')],
  ['isn’t there', 'the phone’s key', pressBackKey],
])('from a transaction that %s, %s leads back to its wallet', async (state, _, leave) => {
  await app.open({ customer: 'Grace' });
  // Only the first row has a transaction that exists; there the error page can come only from the
  // fault.
  const isThere = state === 'can’t be loaded';
  // Added before the link is followed, so that it is in place when the request goes out.
  if (isThere) sandbox.faults.add({ operation: 'CbcGetTransactionDetails', kind: 'error', times: 1 });
  await follow(isThere ? spend({}) : { id: 'gone' });
  await screen.findByTestId('transaction-error-screen');
  await leave();
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
});

// 2900 of 10,000 catches rounding, as 0.29 * 100 would floor to 28. 15 of -1000 is -1.5, which
// must lose its sign before flooring to give 1 instead of -2. With 0 of 0 there is no division,
// and the absent API percentage counts as 0.
test.each([
  [2900, 10_000, 29],
  [15, -1000, 1],
  [0, 0, 0],
])('%i pence of %i are %i percent', (cashbackEarnedInPence, amountInPence, percent) =>
  expect(calculateCashbackPercentage({ cashbackEarnedInPence, amountInPence })).toBe(percent),
);
