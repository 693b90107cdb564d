import { act, screen, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { phone } from '@/core/platform/phone-panel/phone';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import { WalletRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;

const accountOf = (name: string) =>
  cardAccount(
    sandbox.world,
    sandbox.world.customers.find(({ firstName }) => firstName === name)!,
  );

test.each([
  ['a card to activate', 'Omar', ['Your new cards are on the way', 'Activate your card']],
  ['a document to show', 'Ivy', ['Action Required', /we need Ivy Clarke to provide proof/]],
  ['two wallets', 'Grace', ['£184.50', '£32.10']],
])('%s keeps the customer on the first page', async (_, customer, texts) => {
  await app.open({ customer });
  await app.go(WalletRoutes.Dashboard);
  for (const text of texts) await screen.findByText(text);
  expect(app.route()).toBe(WalletRoutes.Dashboard);
});

test('a balance that has changed while the app was away is the new one', async () => {
  await app.open({ customer: 'Grace' });
  await app.go(WalletRoutes.Dashboard);
  await screen.findByText('£184.50');
  await act(async () => phone.set({ isAway: true }));
  accountOf('Grace').wallets[0]!.balance -= 1500;
  await act(async () => phone.set({ isAway: false }));
  await screen.findByText('£169.50');
});

test('whoever has no card is led to the order, and from there back Home', async () => {
  await app.open({ customer: 'Ben' });
  await app.go(WalletRoutes.Dashboard);
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.Signup));
  await app.goBack();
  expect(app.route()).toBe('Dashboard');
});

test('wallets that can’t be loaded are no reason to order a card', async () => {
  await app.open({ customer: 'Ben' });
  sandbox.faults.add({ operation: 'GetCBCWallets', kind: 'error', times: 1 });
  await app.go(WalletRoutes.Dashboard);
  await screen.findByText('Sorry, something went wrong');
  expect(app.route()).toBe(WalletRoutes.Dashboard);
  await app.pressText('Try again');
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.Signup));
});

test('whoever had no card before hears, too, that the wallets can’t be loaded', async () => {
  await app.open({ customer: 'Ben' });
  await app.go(WalletRoutes.Dashboard);
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.Signup));
  await app.goBack();
  sandbox.faults.add({ operation: 'GetCBCWallets', kind: 'error', times: 1 });
  await app.go(WalletRoutes.Dashboard);
  await app.pressText('Try again');
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.Signup));
});

test('the only wallet opens by itself, also for somebody whose identity is checked anew', async () => {
  accountOf('Alex').identity = { kycStatus: 'SDD_EXPIRED', neededCheck: 'ID_CHECK', reason: 'UNKNOWN' };
  await app.open();
  await app.go(WalletRoutes.Dashboard);
  await screen.findByTestId('WALLET_DETAILS');
});
