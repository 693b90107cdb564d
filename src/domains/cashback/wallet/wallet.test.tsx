import { act, screen, waitFor, within } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { cardAccount, findCard } from '@sandbox/cashback/data';
import { charge } from '@sandbox/cashback/payments';
import { connect } from '@sandbox/phone/messages';
import { testApp } from '@tests/support/app';
import { RootNavigation } from '@/app/navigation';
import { phone } from '@/app/platform/phone-panel/phone';
import { store } from '@/app/state/store';
import { cashbackPushNotificationsPermission } from '../preferences';
import { CashbackRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;

const grace = () =>
  cardAccount(
    sandbox.world,
    sandbox.world.customers.find(({ firstName }) => firstName === 'Grace')!,
  );
const open = async (walletId: string) => {
  await app.open({ customer: 'Grace', flags: { cashback_magic: false } });
  await app.go(CashbackRoutes.WalletDetails, { walletId });
  await screen.findByTestId('WALLET_BALANCE');
};
const balance = () => screen.getByTestId('WALLET_BALANCE').textContent;
const rows = () => screen.queryAllByTestId(/^TRANSACTION-/).map((row) => row.textContent);
const pay = (amount: number, usage: 'CONTACTLESS' | 'ONLINE' = 'CONTACTLESS') =>
  charge(sandbox.world, {
    cardNumber: grace().wallets[0]!.cards[0]!.number,
    merchant: 'Marlow Books',
    amount,
    usage,
  });

// Nobody is asked about notifications in the middle of a test.
beforeEach(() => store.set(cashbackPushNotificationsPermission, new Date()));

/** Delivers what has been sent to the phone, as its line does in a browser. */
const deliver = () =>
  act(async () =>
    connect(sandbox.world, phone.state.pushToken, '', ({ message }) => phone.receive(message))(),
  );

test('a payment shows in the open wallet by itself, and settles on its row', async () => {
  await open('w-1005');
  await waitFor(() =>
    expect(sandbox.log.list().map(({ name }) => name)).toContain('RegisterPushNotificationsToken'),
  );
  const outcome = pay(1500);
  await deliver();
  await screen.findByText('You spent £15.00 at Marlow Books');
  await waitFor(() => expect(balance()).toBe('£169.50'));
  await waitFor(() => expect(rows()[0]).toBe('Marlow Books£15.00Estimated cashback£0.45'));

  if (outcome.result !== 'paid') throw new Error('It was to be paid');
  Object.assign(outcome.transaction, { status: 'SETTLED', type: 'SETTLEMENT' });
  await app.go(CashbackRoutes.Settings, { walletId: 'w-1005' });
  await app.goBack();
  await waitFor(() => expect(rows()[0]).toBe('Marlow Books£15.00Cashback earned£0.45'));
});

test('a payment that was declined while the app was away says why, and costs nothing', async () => {
  await open('w-1005');
  await act(async () => phone.set({ isAway: true }));
  pay(99_900);
  await act(async () => phone.set({ isAway: false }));
  await waitFor(() => expect(rows()[0]).toBe('Marlow Books£999.00Declined. Over the contactless limit'));
  expect(balance()).toBe('£184.50');
});

test('a payment that has won since the wallet was opened is celebrated at the next visit', async () => {
  grace().wallets[0]!.transactions.splice(0);
  await app.open({ customer: 'Grace', flags: { cashback_magic: true } });
  await app.go(CashbackRoutes.WalletDetails, { walletId: 'w-1005' });
  await screen.findByTestId('WALLET_BALANCE');
  await act(async () => phone.set({ isAway: true }));
  const outcome = pay(1500);
  if (outcome.result !== 'paid') throw new Error('It was to be paid');
  Object.assign(outcome.transaction, { cashbackAmount: 1500, cashbackType: 'MAGIC' });
  await act(async () => phone.set({ isAway: false }));
  await waitFor(() => expect(app.route()).toBe(CashbackRoutes.MagicModal));
});

test('with large type, who was paid and why a payment was declined can be read whole', async () => {
  const window = { width: 320, height: 568, scale: 2, fontScale: 3.5 };
  const dimensions = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  pay(99_900);
  await open('w-1005');
  for (const text of ['Marlow Books', 'Declined. Over the contactless limit']) {
    expect(getComputedStyle((await screen.findAllByText(text))[0]!).whiteSpace).toBe('pre-wrap');
  }
  dimensions.mockRestore();
});

test('a payment that waits for approval has its banner until its time is over', async () => {
  grace().isEnrolled = true;
  const outcome = pay(1500, 'ONLINE');
  if (outcome.result !== 'waiting') throw new Error('It was to wait');
  await open('w-1005');
  const banner = await screen.findByTestId(`TRANSACTION_CHALLENGE_${outcome.challenge.token}`);
  within(banner).getByText(/Marlow Books/);
  outcome.challenge.expiresAt = new Date(sandbox.world.now().getTime() - 1);
  await app.go(CashbackRoutes.Settings, { walletId: 'w-1005' });
  await app.goBack();
  await waitFor(() => expect(screen.queryByTestId(/^TRANSACTION_CHALLENGE_/)).toBeNull());
});

test('each wallet has a history of its own', async () => {
  await open('w-2005');
  expect(balance()).toBe('£32.10');
  await waitFor(() => expect(rows()).toHaveLength(7));
  await app.go(CashbackRoutes.WalletDetails, { walletId: 'w-1005' });
  await waitFor(() => expect(balance()).toBe('£184.50'));
  await waitFor(() => expect(rows().length).toBeGreaterThan(7));
  await app.go(CashbackRoutes.WalletDetails, { walletId: 'w-2005' });
  await waitFor(() => expect(rows()).toHaveLength(7));
});

test('a link to a wallet that is closed leads to those that are there', async () => {
  await app.open({ customer: 'Grace' });
  await app.follow('larkspire://cashback/wallet/gone');
  await screen.findByText("We can't find this wallet");
  await app.pressText('Go to your Cashback Card');
  await screen.findByTestId('wallet-w-2005');
});

test('an enrolment that failed is tried again at the next visit', async () => {
  sandbox.faults.add({ operation: 'CbcEnrollForInAppChallenges', kind: 'error', times: 1 });
  await open('w-1005');
  await app.events('cashback_wallet_page_viewed');
  expect(grace().isEnrolled).toBe(false);
  await app.go(CashbackRoutes.Settings, { walletId: 'w-1005' });
  await app.goBack();
  await waitFor(() => expect(grace().isEnrolled).toBe(true));
});

test.each([
  ['without a number is asked for one', '', CashbackRoutes.EditCardholderOnboardingModal],
  ['who has got one meanwhile isn’t', '07700 900998', CashbackRoutes.WalletDetails],
])('after the other prompts, a second cardholder %s', async (_, mobile, expected) => {
  const card = { walletId: 'w-1015', cardId: 'w-1015-card-2' };
  store.set(cashbackPushNotificationsPermission, null);
  // The wallet comes last, so that both prompts are due at once.
  sandbox.faults.add({ operation: 'GetCbcWallet', kind: 'slow', ms: 200, times: 1 });
  await app.open({ customer: 'Jack', flags: { cashback_magic: false } });
  await app.go(CashbackRoutes.WalletDetails, card);
  await screen.findByText('Get notified when you spend');

  const jack = sandbox.world.customers.find(({ firstName }) => firstName === 'Jack')!;
  findCard(sandbox.world, jack, card.cardId)!.holderDetails.mobile = mobile;
  await app.go(CashbackRoutes.ViewCardholderDetails, card);
  await screen.findByText(mobile || 'Add your mobile number');
  await app.go(CashbackRoutes.WalletDetails, card);
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(app.route()).toBe(expected);
});

describe('Whoever refuses notifications', () => {
  const refuse = async (os: 'android' | 'ios') => {
    phone.set({ os });
    await app.open();
    await app.go(CashbackRoutes.PushNotificationsPermissionRequest);
    await app.pressText('Continue');
    await app.pressText("Don't allow");
  };
  const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;

  test('has none of the account on an iPhone', async () => {
    await refuse('ios');
    await waitFor(() => expect(sent('DisableAccountPushNotifications')).toBe(1));
    expect(app.route()).not.toBe(CashbackRoutes.PushNotificationsPermissionRequest);
  });

  test('learns on Android, which may not even have asked, where to allow them', async () => {
    await refuse('android');
    // Android calls them so again as soon as its question has gone.
    const returnWith = async (notifications: 'denied' | 'granted') => {
      await act(async () => phone.set({ isAway: true, notifications }));
      await act(async () => phone.set({ isAway: false }));
    };
    await returnWith('denied');
    await app.pressText(/^Your phone blocks notifications/);
    expect(phone.state.opened).toEqual(['settings']);
    await returnWith('granted');
    expect(screen.queryByText(/^Your phone blocks notifications/)).toBeNull();
    await app.pressText('Allow notifications');
    await waitFor(() => expect(sent('EnableAccountPushNotifications')).toBe(1));
    expect(sent('DisableAccountPushNotifications')).toBe(0);
  });
});

test('a payment that can’t be loaded says so where it would stand, and not on another tab', async () => {
  await open('w-1005');
  sandbox.faults.add({ operation: 'CbcGetTransactionDetails', kind: 'slow', ms: 100, times: 1 });
  await app.go(CashbackRoutes.Transaction, { walletId: 'w-1005', transactionId: 'none' });
  await act(async () => RootNavigation.openTab('Home'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(app.route()).toBe('Dashboard');
  await act(async () => RootNavigation.openTab('Cashback'));
  await screen.findByText('We could not load your transaction. Please try again later.');
});
