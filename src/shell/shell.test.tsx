/*
 * Runs the whole app against the sandbox and checks what its shell does around the screens: login
 * and log-out, links, the place of toasts, tracking, crash reports and recovery from a broken
 * screen. The tests move with the helpers of `app` and read the result from the navigation state,
 * the page or what the sandbox received.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { logIn } from '@tests/support/sandbox';
import { captureException, initSentry } from '@/core/crash';
import { deepLinkAtom, RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';
import { beforeSend } from './crash/beforeSend';
import { GoogleWalletApp } from './GoogleWalletApp';
import { routes } from './routes';

const app = testApp();
// `void` drops the result, so Jest doesn't wait for the set-up to finish.
beforeAll(() => void initSentry(beforeSend));

const route = () => RootNavigation.getCurrentRoute()?.name;

test('the root of Google Wallet opens its own screen after the login, and leaves links to the main root', async () => {
  render(<GoogleWalletApp />);
  await screen.findByText('Log in with password');
  await act(async () => void logIn(app.sandbox));
  await screen.findByText('Nothing to see here');
  // The link arrives while the Google Wallet root is open. The screen has to stay as it is, and
  // the link has to remain in the atom, where the main root can still find it.
  await act(async () => phone.emit('link', 'qv://bills'));
  await screen.findByText('Nothing to see here');
  expect(store.get(deepLinkAtom)).toBe('qv://bills');
});

test('a log-out deep inside a tab leads to the landing screen, and the next login to Home', async () => {
  await app.open();
  await app.go('BroadbandServices');
  await act(logout);
  await screen.findByText('Log in with password');
  expect(route()).toBe('Authenticate');
  // The root now knows only the routes for logged-out customers, so nothing from the earlier
  // session can be reached by going back.
  expect(RootNavigation.getRootState()?.routeNames).toEqual(['Authenticate', 'LogIn', 'ResetPassword']);
  await act(async () => void logIn(app.sandbox, app.sandbox.world.customers[2]));
  await waitFor(() => expect(route()).toBe('Dashboard'));
  // A single root route means that the login screens aren't left beneath Home.
  expect(RootNavigation.getRootState()?.routes).toHaveLength(1);
});

test('a toast leaves the tab bar free, and lies at the lower edge where there is none', async () => {
  const bottom = () => getComputedStyle(screen.getByTestId('toast-provider')).bottom;
  await app.open();
  // The bar is 60 points high.
  expect(bottom()).toBe('76px');
  // This screen has no tab bar, so only the toast's own distance remains: 76 − 60 = 16. Going back
  // has to add the bar's height again, and the log-out has to remove it.
  await app.go('SettingsEmailUpdate');
  expect(bottom()).toBe('16px');
  await app.goBack();
  expect(bottom()).toBe('76px');
  await act(logout);
  expect(bottom()).toBe('16px');
});

test('a crash report from the first screen has its namespace', async () => {
  await app.open();
  captureException(new Error('On Home'));
  await waitFor(() => expect(crashReports(app.sandbox)[0]?.tags).toMatchObject({ namespace: 'dashboard' }));
});

test('a screen view is tracked when another screen comes to the front', async () => {
  await app.open();
  await app.go('ReferAFriend');
  // The same screen stays in front and only its parameters change, so this move isn't tracked. The
  // four moves therefore give three views: `ReferAFriend`, `Dashboard` after going back, and
  // `MovingHome`, which has no `page_type`.
  await app.go('ReferAFriend', { other: 'parameters' });
  await app.goBack();
  await app.go('MovingHome');
  const views = await app.events('screen_view', 3);
  expect(views.map(({ data, contexts }) => ({ ...data, ...contexts?.[0]?.data }))).toEqual([
    expect.objectContaining({ name: 'ReferAFriend', page_type: 'Referral page' }),
    expect.objectContaining({ name: 'Dashboard', page_type: 'Home' }),
    expect.not.objectContaining({ page_type: expect.anything() }),
  ]);
});

test('a screen that can’t be drawn leaves the rest of the app open', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const entry = routes.Home.find(({ name }) => name === DashboardRoutes.ReferAFriend)!;
  let isBroken = true;
  // The component reads `isBroken` at each render, so the same component can fail first and
  // succeed after Retry. The spy sits on the shared route table and has to be restored at the end,
  // or later tests would get this component too.
  const getComponent = jest.spyOn(entry, 'getComponent').mockReturnValue(() => {
    if (isBroken) throw new Error('No value');
    return 'Repaired';
  });
  await app.open();
  await app.go(entry.name);
  await screen.findByText("We can't open this page right now.");
  await waitFor(() => expect(crashReports(app.sandbox)).toHaveLength(1));
  isBroken = false;
  await app.pressText('Retry');
  await screen.findByText('Repaired');
  await app.goBack();
  expect(route()).toBe('Dashboard');
  getComponent.mockRestore();
  jest.restoreAllMocks();
});
