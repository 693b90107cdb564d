/*
 * Drives the wallet's screens in the whole app against a sandbox that stands for the API and the
 * phone. A test changes the sandbox's world directly, by a payment or by editing its objects, and
 * then gives the app a reason to notice: a push message, a return from the background, or leaving
 * the wallet and coming back. What the app shows, its current route and the log of requests are
 * then checked. The app catches up asynchronously, so most checks wait for their result.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { cardAccount, findCard } from '@sandbox/cashback/data';
import { book, charge } from '@sandbox/cashback/payments';
import { connect } from '@sandbox/phone/messages';
import { testApp } from '@tests/support/app';
import { answered, settled } from '@tests/support/settled';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { client } from '@/core/graphql/client';
import { store } from '@/core/state/store';
import { CardsRoutes } from '../cards/routeNames';
import { OnboardingRoutes } from '../onboarding/routeNames';
import { RewardsRoutes } from '../rewards/routeNames';
import { GetCbcAccountForWalletDetailsDocument } from './details/walletDetails.generated';
import { cashbackPushNotificationsPermission } from './walletPreferences';
import { WalletRoutes } from './routeNames';

const app = testApp();
const { sandbox } = app;

/**
 * Looks the account up at each call, so a test reads and edits it as it is at that moment.
 */
const grace = () =>
  cardAccount(
    sandbox.world,
    sandbox.world.customers.find(({ firstName }) => firstName === 'Grace')!,
  );
/**
 * Waits for the balance only. The transactions may arrive later, so tests wait for the rows
 * themselves.
 */
const open = async (walletId: string) => {
  await app.open({ customer: 'Grace', flags: { cashback_magic: false } });
  await app.go(WalletRoutes.WalletDetails, { walletId });
  await screen.findByTestId('WALLET_BALANCE');
};
const balance = () => screen.getByTestId('WALLET_BALANCE').textContent;
/**
 * A row's texts are joined without spaces, as in "Marlow Books£15.00Estimated cashback£0.45".
 * Without rows this is an empty array and no error.
 */
const rows = () => screen.queryAllByTestId(/^TRANSACTION-/).map((row) => row.textContent);
/**
 * Charges the first card of Grace's first wallet, whichever wallet is open. The amount is in pence
 * and positive, so 1500 is a payment of £15.00. The outcome tells whether it was paid or waits for
 * approval, and tests check that before they use the rest of it.
 */
const pay = (amount: number, usage: 'CONTACTLESS' | 'ONLINE' = 'CONTACTLESS') =>
  charge(sandbox.world, {
    cardNumber: grace().wallets[0]!.cards[0]!.number,
    merchant: 'Marlow Books',
    amount,
    usage,
  });

/** Delivers the pending push messages to the phone, as the connection of the browser build does. */
const deliver = () =>
  act(async () =>
    connect(sandbox.world, phone.state.pushToken, '', ({ message }) => phone.receive(message))(),
  );

test('a new payment appears in the open wallet by itself, and its row shows when it settles', async () => {
  await open('w-1005');
  // The message goes to the phone's push token, so the app has to register before the payment is
  // made.
  await waitFor(() =>
    expect(sandbox.log.list().map(({ name }) => name)).toContain('RegisterPushNotificationsToken'),
  );
  // Takes the balance from £184.50 to £169.50. The cashback of £0.45 is 3% of £15.00.
  const outcome = pay(1500);
  await deliver();
  await screen.findByText('You spent £15.00 at Marlow Books');
  await waitFor(() => expect(balance()).toBe('£169.50'));
  await waitFor(() => expect(rows()[0]).toBe('Marlow Books£15.00Estimated cashback£0.45'));

  if (outcome.result !== 'paid') throw new Error('The payment was not accepted');
  // Settles the payment in the world without a message, so the open wallet can't know yet. Going
  // to the settings and back is what makes it load the row again.
  Object.assign(outcome.transaction, { status: 'SETTLED', type: 'SETTLEMENT' });
  await app.go(WalletRoutes.Settings, { walletId: 'w-1005' });
  await app.goBack();
  await waitFor(() => expect(rows()[0]).toBe('Marlow Books£15.00Cashback earned£0.45'));
});

test('a payment that was declined while the app was in the background shows the reason, and costs nothing', async () => {
  await open('w-1005');
  // No push message is delivered in this test, so the return to the foreground alone has to bring
  // the new row.
  await act(async () => phone.set({ isAway: true }));
  pay(99_900);
  await act(async () => phone.set({ isAway: false }));
  await waitFor(() => expect(rows()[0]).toBe('Marlow Books£999.00Declined. Over the contactless limit'));
  expect(balance()).toBe('£184.50');
});

test('a payment that wins while the app is in the background opens the message about the win', async () => {
  // Empties the history, so that the payment below is the only one that can win.
  grace().wallets[0]!.transactions.splice(0);
  // Doesn't use the helper, since that switches the flag for prizes off.
  await app.open({ customer: 'Grace', flags: { cashback_magic: true } });
  await app.go(WalletRoutes.WalletDetails, { walletId: 'w-1005' });
  await screen.findByTestId('WALLET_BALANCE');
  await act(async () => phone.set({ isAway: true }));
  const outcome = pay(1500);
  if (outcome.result !== 'paid') throw new Error('The payment was not accepted');
  // Turns the payment into a win while the app is still away: the cashback equals the whole
  // £15.00, and its type marks it as a prize.
  Object.assign(outcome.transaction, { cashbackAmount: 1500, cashbackType: 'MAGIC' });
  await act(async () => phone.set({ isAway: false }));
  await waitFor(() => expect(app.route()).toBe(RewardsRoutes.MagicModal));
});

test.each([
  // The details of a payment have its merchant, but not the reason. A fee has no details.
  ['usual', 1, ['Declined. Over the contactless limit', 'Monthly fee']],
  ['large', 3.5, ['Declined. Over the contactless limit', 'Marlow Books']],
])('with the %s font size, texts that are nowhere else aren’t cut off', async (_, fontScale, texts) => {
  const window = { width: 320, height: 568, scale: 2, fontScale };
  // Set before the app opens, so that the first render already has the narrow window and the font
  // size.
  const dimensions = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  pay(99_900);
  book(sandbox.world, grace().wallets[0]!, {
    type: 'FEE',
    status: 'SETTLED',
    amount: -300,
    description: 'Monthly fee',
  });
  await open('w-1005');
  for (const text of texts) {
    // On the web, React Native gives a text that is limited to one line `nowrap`, and `pre-wrap`
    // to one that may wrap.
    expect(getComputedStyle((await screen.findAllByText(text))[0]!).whiteSpace).toBe('pre-wrap');
  }
  dimensions.mockRestore();
});

test('a payment that needs approval has a banner until it expires', async () => {
  // Set by hand because the payment is made before the app opens, and so before the app could
  // enrol the account itself.
  grace().isEnrolled = true;
  const outcome = pay(1500, 'ONLINE');
  if (outcome.result !== 'waiting') throw new Error('The payment needs no approval');
  await open('w-1005');
  const banner = await screen.findByTestId(`TRANSACTION_CHALLENGE_${outcome.challenge.token}`);
  within(banner).getByText(/Marlow Books/);
  // One millisecond before the sandbox's own time, which may differ from the real clock. The
  // wallet has to load again to learn of it.
  outcome.challenge.expiresAt = new Date(sandbox.world.now().getTime() - 1);
  await app.go(WalletRoutes.Settings, { walletId: 'w-1005' });
  await app.goBack();
  await waitFor(() => expect(screen.queryByTestId(/^TRANSACTION_CHALLENGE_/)).toBeNull());
});

// Returns to the first wallet at the end. Exactly 7 rows there show that the longer history of the
// other wallet didn't mix with it.
test('each wallet has a history of its own', async () => {
  await open('w-2005');
  expect(balance()).toBe('£32.10');
  await waitFor(() => expect(rows()).toHaveLength(7));
  await app.go(WalletRoutes.WalletDetails, { walletId: 'w-1005' });
  await waitFor(() => expect(balance()).toBe('£184.50'));
  await waitFor(() => expect(rows().length).toBeGreaterThan(7));
  await app.go(WalletRoutes.WalletDetails, { walletId: 'w-2005' });
  await waitFor(() => expect(rows()).toHaveLength(7));
});

test('a link to a closed wallet leads to the list of wallets', async () => {
  // The helper would wait for a balance, which a wallet that can't be found never shows.
  await app.open({ customer: 'Grace' });
  await app.follow('larkspire://cashback/wallet/gone');
  await screen.findByText("We can't find this wallet");
  await app.pressText('Go to your Cashback Card');
  await screen.findByTestId('wallet-w-2005');
});

test('a failed enrolment for approvals in the app is retried at the next visit', async () => {
  // Fails once, so the request of the second visit can succeed.
  sandbox.faults.add({ operation: 'CbcEnrollForInAppChallenges', kind: 'error', times: 1 });
  await open('w-1005');
  await app.events('cashback_wallet_page_viewed');
  // The visit has been tracked but the account isn't enrolled yet, so the success below must come
  // from the second visit.
  expect(grace().isEnrolled).toBe(false);
  await app.go(WalletRoutes.Settings, { walletId: 'w-1005' });
  await app.goBack();
  await waitFor(() => expect(grace().isEnrolled).toBe(true));
});

test('a customer is enrolled for approvals in the app once, even if the account is older than the answer', async () => {
  const enrolments = () => sandbox.log.list().filter(({ name }) => name === 'CbcEnrollForInAppChallenges');
  await open('w-1005');
  await waitFor(() => expect(grace().isEnrolled).toBe(true));
  await settled();
  // Plays an account that was read before the enrolment took effect. The app loads it on its
  // return and must not enrol again, so the log still has a single request.
  grace().isEnrolled = false;
  await app.go(WalletRoutes.Settings, { walletId: 'w-1005' });
  await app.goBack();
  await settled();
  expect(enrolments()).toHaveLength(1);
});

test.each([
  ['without a mobile number is asked for one', '', CardsRoutes.EditCardholderOnboardingModal],
  ['who has added theirs meanwhile isn’t asked', '07700 900998', WalletRoutes.WalletDetails],
])('after the other prompts, a second cardholder %s', async (_, mobile, expected) => {
  const card = { walletId: 'w-1015', cardId: 'w-1015-card-2' };
  // Makes the prompt for notifications due again, so that it competes with the one for the mobile
  // number.
  store.set(cashbackPushNotificationsPermission, null);
  // The wallet loads last, so that both prompts become due at once.
  const letGo = sandbox.faults.hold('GetCbcWallet');
  await app.open({ customer: 'Jack', flags: { cashback_magic: false } });
  await app.go(WalletRoutes.WalletDetails, card);
  // Waits for the other answers while the wallet's is still held back.
  await answered();
  letGo();
  await screen.findByText('Get notified when you spend');

  const jack = sandbox.world.customers.find(({ firstName }) => firstName === 'Jack')!;
  // Changes the number behind the app's back. The visit to the cardholder's details loads it, and
  // the text found there shows that it has arrived before the wallet decides whether to ask.
  findCard(sandbox.world, jack, card.cardId)!.holderDetails.mobile = mobile;
  await app.go(OnboardingRoutes.ViewCardholderDetails, card);
  await screen.findByText(mobile || 'Add your mobile number');
  await app.go(WalletRoutes.WalletDetails, card);
  await settled();
  expect(app.route()).toBe(expected);
});

test.each(['error', 'drop'])('a phone that can’t be registered (%s) has no notifications', async (kind) => {
  // The app settles before the fault is added, so it is the registration started by the button
  // that fails.
  await app.open();
  await settled();
  phone.set({ notifications: 'granted' });
  sandbox.faults.add({ operation: 'RegisterPushNotificationsToken', kind });
  await app.go(WalletRoutes.PushNotificationsPermissionRequest);
  await app.pressText('Allow notifications');
  await screen.findByText('Failed to enable push notifications.');
});

describe('After the customer has refused notifications', () => {
  // Goes through the app's own page first and then the phone's prompt, where the customer refuses.
  const refuse = async (os: 'android' | 'ios') => {
    phone.set({ os });
    await app.open();
    await app.go(WalletRoutes.PushNotificationsPermissionRequest);
    await app.pressText('Continue');
    await app.pressText("Don't allow");
  };
  // Counts requests by the name of their operation, including those made while the app opened.
  const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;

  test('an iPhone switches them off for the account', async () => {
    await refuse('ios');
    await waitFor(() => expect(sent('DisableAccountPushNotifications')).toBe(1));
    expect(app.route()).not.toBe(WalletRoutes.PushNotificationsPermissionRequest);
  });

  test.each(['android', 'ios'] as const)(
    'a phone with %s that blocks them opens its settings, and the page closes once they are allowed',
    async (os) => {
      phone.set({ os, notifications: 'blocked' });
      await app.open();
      await app.go(WalletRoutes.PushNotificationsPermissionRequest);
      await app.pressText('Allow notifications');
      await waitFor(() => expect(phone.state.opened).toEqual(['settings']));
      // The account is switched on before the phone allows anything, and the page stays open until
      // it does.
      expect(sent('EnableAccountPushNotifications')).toBe(1);
      expect(app.route()).toBe(WalletRoutes.PushNotificationsPermissionRequest);
      // The permission changes while the app is away, as it would in the phone's settings, so the
      // app has to check it on its return.
      await act(async () => phone.set({ isAway: true, notifications: 'granted' }));
      await act(async () => phone.set({ isAway: false }));
      await waitFor(() => expect(app.route()).toBe('Dashboard'));
    },
  );

  test('the page says on Android where to allow them, since the phone may not have asked', async () => {
    await refuse('android');
    // Android reports "denied" again as soon as its prompt has closed.
    const returnWith = async (notifications: 'denied' | 'granted') => {
      await act(async () => phone.set({ isAway: true, notifications }));
      await act(async () => phone.set({ isAway: false }));
    };
    // Only after this return does the test expect the page to name the phone's settings.
    await returnWith('denied');
    await app.pressText(/^Your phone blocks notifications/);
    expect(phone.state.opened).toEqual(['settings']);
    await returnWith('granted');
    expect(screen.queryByText(/^Your phone blocks notifications/)).toBeNull();
    await app.pressText('Allow notifications');
    await waitFor(() => expect(sent('EnableAccountPushNotifications')).toBe(1));
    // Unlike on an iPhone, the refusal never switched the account's notifications off, since on
    // Android it may not have been the customer's answer.
    expect(sent('DisableAccountPushNotifications')).toBe(0);
  });
});

test('the error for a payment that can’t be loaded waits until the customer returns to its tab', async () => {
  await open('w-1005');
  // Holds the answer back, so that the customer has left the tab before the error arrives.
  const letGo = sandbox.faults.hold('CbcGetTransactionDetails');
  await app.go(WalletRoutes.Transaction, { walletId: 'w-1005', transactionId: 'none' });
  await act(async () => RootNavigation.openTab('Home'));
  letGo();
  await settled();
  // The error has arrived by now but must not pull the customer away from the other tab.
  expect(app.route()).toBe('Dashboard');
  await act(async () => RootNavigation.openTab('Cashback'));
  await screen.findByText('We could not load your transaction. Please try again later.');
});

test('the wallet is shown although the account is missing', async () => {
  await open('w-1005');
  await act(async () => {
    // Puts the missing account straight into the cache, while the wallet's own data stays there.
    // The balance therefore has to stay as well.
    client.writeQuery({ query: GetCbcAccountForWalletDetailsDocument, data: { account: null } });
  });
  await settled();
  expect(balance()).toBe('£184.50');
});
