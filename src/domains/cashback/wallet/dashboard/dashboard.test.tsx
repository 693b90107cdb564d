/*
 * Runs the dashboard inside the whole app against a sandbox, customer by customer. The tests check
 * who stays on the page, who is led on to a wallet or the sign-up, and where the way back ends.
 * Most change the sandbox's records or add faults first, then navigate and compare the current
 * route. A route that should stay put is often checked after settled(), so that a late redirect
 * would show.
 */
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import { WalletRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;

/**
 * Gives the sandbox's own record and not a copy: tests write to it and expect the app to show the
 * change.
 */
const accountOf = (name: string) =>
  cardAccount(
    sandbox.world,
    sandbox.world.customers.find(({ firstName }) => firstName === name)!,
  );

// Plain texts must match an element's full text; the regular expression for Ivy picks a part out
// of a longer sentence.
test.each([
  ['a card to activate', 'Omar', ['Your new cards are on the way', 'Activate your card']],
  ['a document to show', 'Ivy', ['Action Required', /we need Ivy Clarke to provide proof/]],
  ['two wallets', 'Grace', ['£184.50', '£32.10']],
])('with %s, the dashboard stays open', async (_, customer, texts) => {
  await app.open({ customer });
  await app.go(WalletRoutes.Dashboard);
  for (const text of texts) await screen.findByText(text);
  expect(app.route()).toBe(WalletRoutes.Dashboard);
});

test('the balance is refreshed when the app returns to the front', async () => {
  await app.open({ customer: 'Grace' });
  await app.go(WalletRoutes.Dashboard);
  await screen.findByText('£184.50');
  await act(async () => phone.set({ isAway: true }));
  // Changed while the app is away, so the new amount can come only from a refresh: 18450 less 1500
  // is 16950 pence, £169.50.
  accountOf('Grace').wallets[0]!.balance -= 1500;
  await act(async () => phone.set({ isAway: false }));
  await screen.findByText('£169.50');
});

test('a customer without a card is led to the sign-up, and from there back to the Home tab', async () => {
  await app.open({ customer: 'Ben' });
  await app.go(WalletRoutes.Dashboard);
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.Signup));
  await app.goBack();
  expect(app.route()).toBe('Dashboard');
});

test('if the wallets can’t be loaded, the sign-up doesn’t open', async () => {
  await app.open({ customer: 'Ben' });
  // Fails just once, so the retry gets Ben's real, empty list. An error mustn't count as an empty
  // list, or the sign-up would open already here.
  sandbox.faults.add({ operation: 'GetCBCWallets', kind: 'error', times: 1 });
  await app.go(WalletRoutes.Dashboard);
  await screen.findByText('Sorry, something went wrong');
  expect(app.route()).toBe(WalletRoutes.Dashboard);
  await app.pressText('Try again');
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.Signup));
});

test('if the wallets can’t be loaded after an earlier empty list, the error is shown', async () => {
  await app.open({ customer: 'Ben' });
  await app.go(WalletRoutes.Dashboard);
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.Signup));
  await app.goBack();
  // By now an empty list has been loaded once. The failed reload has to show the error and not act
  // on that earlier result.
  sandbox.faults.add({ operation: 'GetCBCWallets', kind: 'error', times: 1 });
  await app.go(WalletRoutes.Dashboard);
  await app.pressText('Try again');
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.Signup));
});

test('the screen for a code doesn’t open again after the customer has closed it', async () => {
  await app.open({ customer: 'Grace' });
  // No limit on the times, so each further request for the wallets would fail too and could open
  // the code screen again.
  sandbox.faults.add({ operation: 'GetCBCWallets', kind: 'error', message: 'SCA is required' });
  await app.go(WalletRoutes.Dashboard);
  await waitFor(() => expect(app.route()).toBe('OTPRequest'));
  // Emptied before the screen is closed, so the log holds just what is sent from then on.
  sandbox.log.clear();
  await app.goBack();
  const sent = () => sandbox.log.list().map(({ name }) => name);
  // Waits for a request that does go out. Without it the next check could pass merely because
  // nothing had been sent yet.
  await waitFor(() => expect(sent()).toContain('GetCbcAccountForIdVerification'));
  expect(sent()).not.toContain('GetCBCWallets');
  await screen.findByText('Awaiting authorization...');
});

test('the browser’s Back leads from the only wallet to Home, and from one of two wallets to their list', async () => {
  await app.open();
  await app.press('navigation-tab-Cashback');
  await screen.findByTestId('WALLET_DETAILS');
  await act(async () => history.back());
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
  // The route may be right for a moment before a redirect leads back to the wallet, so it is
  // checked again once all is quiet.
  await settled();
  expect(app.route()).toBe('Dashboard');
  await app.press('navigation-tab-Cashback');
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));

  // The second half needs another customer, so the session ends and the rendered app is removed
  // before it opens anew.
  await act(logout);
  cleanup();
  await app.open({ customer: 'Grace' });
  await app.press('navigation-tab-Cashback');
  await app.press('wallet-w-1005');
  await screen.findByTestId('WALLET_DETAILS');
  await act(async () => history.back());
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.Dashboard));
});

test('the way back from a payment that a link has opened leads to the only wallet, and from there to Home', async () => {
  // Read before the app opens, since the link needs the ids of the wallet and of its first
  // transaction.
  const [wallet] = accountOf('Alex').wallets;
  await app.open();
  await app.follow(`qv://cashback/wallet/${wallet!.id}/transaction/${wallet!.transactions[0]!.id}`);
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.Transaction));
  await settled();
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  await app.goBack();
  await settled();
  expect(app.route()).toBe('Dashboard');
});

test('the Cashback tab opens the wallet, also after a wallet that was opened from Home', async () => {
  await app.open();
  const walletId = accountOf('Alex').wallets[0]!.id;
  // Opens the wallet from outside the tab. The later press on the tab must still reach the wallet
  // and not stop at Home or the list.
  await act(async () => RootNavigation.navigateFromHome(WalletRoutes.WalletDetails, { walletId }));
  await screen.findByTestId('WALLET_DETAILS');
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe('Dashboard'));
  await settled();
  await app.press('navigation-tab-Cashback');
  await settled();
  expect(app.route()).toBe(WalletRoutes.WalletDetails);
});

test('a single wallet opens by itself, also if the customer’s identity is being checked again', async () => {
  // Set before the app opens, so the first account it loads already asks for a check.
  accountOf('Alex').identity = { kycStatus: 'SDD_EXPIRED', neededCheck: 'ID_CHECK', reason: 'UNKNOWN' };
  await app.open();
  await app.go(WalletRoutes.Dashboard);
  await screen.findByTestId('WALLET_DETAILS');
});
