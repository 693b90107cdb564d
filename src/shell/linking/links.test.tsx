import { act, render, screen, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { logIn } from '@tests/support/sandbox';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { deepLinkAtom, RootNavigation, tryOpenDeepLink } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { App } from '@/shell/App';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { secureAccessAtom } from '@/core/session/state/appPreferences';

const app = testApp();
beforeAll(() => void initSentry(beforeSend));

type Stack = { index?: number; routes: { name: string; state?: object }[] };

/** The screens of the front stack, from the bottom up. */
function stack() {
  let state = RootNavigation.getRootState() as Stack | undefined;
  for (let inner = state; inner; inner = inner.routes[inner.index ?? 0]?.state as Stack | undefined)
    state = inner;
  return state?.routes.map(({ name }) => name);
}
const expectStack = (...names: string[]) => waitFor(() => expect(stack()).toEqual(names));
const send = (link: string) => act(async () => phone.emit('link', link));

const start = () => act(async () => void render(<App />));

test.each([
  ['qv://bills', 'Settings', 'List'],
  ['QV://bills?from=letter', 'Settings', 'List'],
  ['https://app.qv.example/bills#latest', 'Settings', 'List'],
  ['larkspire://cashback/id-verification', 'CashbackDashboard', 'CashbackIDVerification'],
  ['https://app.qv.example/services/broadband', 'ServicesList', 'BroadbandServices'],
  ['applinks://app.qv.example/support/home', 'HelpAndSupport'],
  ['qv://cashback/wallet/1/retailers/search', 'CashbackDashboard', 'CashbackRetailersSearch'],
  ['qv://cashback/wallet/1/retailers/rp-marlow-books', 'CashbackDashboard', 'CashbackRetailerDetail'],
  ['qv://services', 'ServicesList'],
  ['qv://home/billing/direct-debit?screen=DashboardDirectDebitSetupSuccess', 'DashboardDirectDebitSetup'],
  ['qv://account', 'Settings'],
  ['qv://Account', 'Root', 'AccountProcessing'],
  ['https://app.qv.example', 'Dashboard'],
  ['qv://no-such-page', 'Root', 'NotFound'],
  ['qv://Bills', 'Root', 'NotFound'],
  ['qv://cashback/wallet/%E0%A4%A', 'Root', 'NotFound'],
  ['https://example.com/bills', 'Root', 'NotFound'],
])('%s opens %s %s', async (link, ...screens) => {
  await app.open();
  // Slow, since the screen about a new account closes as soon as the account is there.
  app.sandbox.faults.add({ operation: 'GetAccountDetails', kind: 'never' });
  await send(link);
  await expectStack(...screens);
});

/** Each function puts the app in a state in which links can't open, and returns the function that ends it. */
const obstacles = {
  async 'nobody is logged in'() {
    await start();
    await screen.findByText('Log in with password');
    return () => act(async () => void logIn(app.sandbox));
  },
  async 'the flags are on their way'() {
    const letGo = app.sandbox.faults.hold('/flags');
    logIn(app.sandbox);
    await start();
    return letGo;
  },
  async 'the app is in the background, which locks it'() {
    phone.set({ deviceLock: 'pin', devicePrompt: 'ask' });
    store.set(secureAccessAtom, { configured: true, enabled: true });
    await app.open();
    act(() => phone.set({ isAway: true }));
    return async () => {
      await act(async () => phone.leaveFor(6));
      expect(RootNavigation.isReady()).toBe(false);
      await act(async () => screen.getByText('Yes').click());
    };
  },
};

test.each(Object.entries(obstacles))('while %s, the newest link waits', async (_, begin) => {
  const end = await begin();
  await send('qv://cashback/wallets');
  await send('qv://bills');
  await end();
  await expectStack('Settings', 'List');

  // The loading screen is gone.
  await app.goBack();
  await expectStack('Settings');
  expect(RootNavigation.getRootState()?.routes).toHaveLength(1);
});

test('a message in front of the loading screen stays in front of the link’s page', async () => {
  await start();
  await send('qv://bills');
  await screen.findByText('Please log in to open this page.');
  act(() => phone.set({ isOffline: true }));
  await act(async () => void logIn(app.sandbox));
  await expectStack('Root', 'NoInternetConnectionScreen');
  await app.press('no-internet-screen-ok');
  await expectStack('Settings', 'List');
});

test('a message about an earlier link or a lost connection closes when a link opens', async () => {
  await app.open();
  await app.follow('qv://no-such-page');
  await app.follow('qv://account/update-email');
  await expectStack('Root', 'SettingsEmailUpdate');
  act(() => phone.set({ isOffline: true }));
  await expectStack('Root', 'SettingsEmailUpdate', 'NoInternetConnectionScreen');
  await app.follow('qv://account/update-landline');
  await expectStack('Root', 'SettingsEmailUpdate', 'SettingsLandlineUpdate');
});

test('messages that lie on top of each other all close when a link opens', async () => {
  await app.open();
  await app.follow('qv://no-such-page');
  act(() => phone.set({ isOffline: true }));
  await expectStack('Root', 'NotFound', 'NoInternetConnectionScreen');
  await app.follow('qv://account/update-email');
  await expectStack('Root', 'SettingsEmailUpdate');
});

test('the link of the notification that started the app opens once', async () => {
  phone.set({ deviceLock: 'pin', devicePrompt: 'accepted' });
  store.set(secureAccessAtom, { configured: true, enabled: true });
  phone.set({ initialMessage: { data: { link: 'qv://cashback/wallet/7' } } });
  logIn(app.sandbox);
  await start();
  await expectStack('CashbackDashboard', 'CashbackWalletDetails');
  await app.follow('qv://home');
  await expectStack('Dashboard');

  await act(async () => phone.leaveFor(6));
  await screen.findByTestId('dashboard-screen');
  await expectStack('Dashboard');
});

test('a notification that is tapped while the app is in the background opens its page', async () => {
  await app.open();
  await act(async () => phone.emit('openedMessage', { notification: { title: 'Your bill' } }));
  await expectStack('Dashboard');
  await act(async () => phone.emit('openedMessage', { data: { link: 'larkspire://bills' } }));
  await expectStack('Settings', 'List');
});

test('a link to a screen that is open returns to it', async () => {
  await app.open();
  await app.follow('qv://cashback/wallet/1');
  await app.go('CashbackTransaction', { walletId: '1', transactionId: '2' });
  await app.go('Browser', { uri: 'https://example.com' });
  await app.follow('qv://cashback/wallet/3');
  await expectStack('CashbackDashboard', 'CashbackWalletDetails');
  expect(RootNavigation.getCurrentRoute()?.params).toMatchObject({ walletId: '3' });
});

test.each([
  ['retailers/no-such-partner', 'CashbackRetailers', ''],
  ['retailers', 'CashbackWalletDetails', 'GetRetailers'],
  ['transaction/no-such-payment', 'CashbackWalletDetails', ''],
  ['challenge/1', 'CashbackWalletDetails', 'GetChallenge'],
  ['open-banking', 'CashbackSettings', 'ListCBCActiveConsent'],
])('the error about %s leads to %s, and not through the failed page', async (path, next, operation) => {
  await app.open();
  const [wallet] = cardAccount(app.sandbox.world, app.sandbox.world.customers[0]!).wallets;
  if (operation) app.sandbox.faults.add({ operation, kind: 'error', times: 1 });
  await app.follow(`qv://cashback/wallet/${wallet!.id}/${path}`);
  await app.pressText('Back');
  await expectStack('CashbackDashboard', next);
});

test('an unknown link is reported once, without ids and tokens', async () => {
  await app.open();
  await app.follow('qv://cashback/wallet/7/no-such-page/sEcretToken?token=secret');
  await waitFor(() => expect(crashReports(app.sandbox)).toHaveLength(1));
  const [report] = crashReports(app.sandbox);
  expect(report).toMatchObject({
    message: 'Screen not found',
    extra: { path: '/cashback/wallet/…/no-such-page/…', route_name: 'NotFound' },
  });
  expect(JSON.stringify(report)).not.toMatch(/secret/i);
  await app.press('not-found-screen-home');
  await expectStack('Dashboard');
  expect(crashReports(app.sandbox)).toHaveLength(1);
});

test.each<[string, Parameters<typeof app.go>]>([
  ['/cashback/wallet/7', ['CashbackWalletDetails', { walletId: '7', cardholder: 'Alex' }]],
  ['/cashback/wallets', ['CashbackAuthorisePayment', { walletId: '7', challengeToken: 'secret' }]],
  ['/services', ['ServicesList']],
  ['/home/dashboard', ['Browser', { uri: 'https://example.com/?name=alex' }]],
])("the browser's address is %s on %j", async (address, move) => {
  await app.open();
  await app.go(...move);
  await waitFor(() => expect(location.href).toBe(`http://localhost${address}`));
});

test.each<[string, object]>([
  ['cashback/wallet/7/card/1/pin?comingFromActivation=1&cardId=2', { walletId: '7', cardId: '1' }],
  ['cashback/wallet/7/card/1/activate?cardIdToActivate=1', { walletid: '7', cardId: '1' }],
  ['bill-payment-form?navigateToHomeOnSuccess=true&isFromHome=true', {}],
  ['account/update-mobile?onUpdated=callback-1', {}],
  ['services/insurance/boiler_insurance/quote?quoteId=a%20b&xsel=c', { quoteId: 'a b', xsel: 'c' }],
  ['services/insurance/home_insurance/quote?quoteId=1&quoteId=2', {}],
])('a link sets only the parameters that its screen takes from links: %s', async (path, params) => {
  await app.open();
  await app.follow(`qv://${path}`);
  expect(RootNavigation.getCurrentRoute()?.params ?? {}).toEqual(params);
});

test('a link can’t set the texts of a screen', async () => {
  await app.open();
  await app.follow('https://app.qv.example/support/Contact?title=Your%20card%20is%20blocked&desc=Ring%20020');
  await screen.findByText("Choose how you'd like to contact us");
  expect(screen.queryByText(/blocked|020/)).toBeNull();
});

test('a reload after a completed form doesn’t open the form again', async () => {
  await app.open();
  await app.follow('qv://home/billing/direct-debit');
  await waitFor(() => expect(location.pathname).toBe('/home/billing/direct-debit'));
  await app.go('DashboardDirectDebitSetupSuccess');
  await waitFor(() => expect(location.pathname).toBe('/home/dashboard'));
});

test('links for automated tests open no page, and don’t replace a waiting link', () => {
  tryOpenDeepLink('qv://bills');
  tryOpenDeepLink('larkspire://e2eActions?do=login');
  expect(store.get(deepLinkAtom)).toBe('qv://bills');
});

test('the link of one customer is not for the next', async () => {
  tryOpenDeepLink('qv://bills');
  await logout();
  expect(store.get(deepLinkAtom)).toBe('');
});
