/*
 * Drives the whole app against a sandbox backend and a simulated phone to check both screens of an
 * expired session. Each test logs in, opens one of the screens by its route, and then watches
 * where the navigation ends up. The store and the phone are shared by the tests, so the hooks
 * reset them around each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { sessions } from '@sandbox/identity/sessions';
import { loadWholeApp } from '@tests/support/loadWholeApp';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { GlobalModalRoutes, navigationRef, RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { App } from '@/shell/App';
import { store } from '@/core/state/store';
import { SessionExpiredRoutes } from '@/core/session/routeNames';
import { logout } from '@/core/session/logout';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';

const sandbox = testSandbox();
loadWholeApp();
const routeName = () => navigationRef.getCurrentRoute()?.name;
/**
 * The async act lets promises that the click has started settle before the test goes on.
 */
const press = (label: string) => act(async () => fireEvent.click(screen.getByText(label)));

/**
 * Waits for the home tab first, because the route can be opened only once the navigation is
 * mounted. Both screens have the title 'Session expired', so the last wait suits either.
 */
async function open(route: string) {
  logIn(sandbox);
  render(<App />);
  await screen.findByTestId('navigation-tab-Home');
  act(() => RootNavigation.open(route));
  await screen.findByText('Session expired');
}

beforeEach(() => {
  phone.reset();
  jest.spyOn(console, 'log').mockReturnValue();
});
afterEach(async () => {
  await act(logout);
  jest.useRealTimers();
});

// No row answers a dialog, so if one appeared, the customer would still be logged in and the check
// would fail.
test.each([
  ['the button', () => press('Log in')],
  ['the back key', () => act(async () => phone.pressBack())],
  ['the background', () => act(async () => phone.set({ isAway: true }))],
])('%s logs out of an expired session without a confirmation', async (_, leave) => {
  await open(SessionExpiredRoutes.Expired);
  await leave();
  expect(store.get(isLoggedInAtom)).toBe(false);
  await screen.findByText('Log in with password');
});

test('A failed retry can be repeated after a pause, and a successful one leads back to the app', async () => {
  await open(SessionExpiredRoutes.Retry);
  act(phone.pressBack);
  expect(routeName()).toBe(SessionExpiredRoutes.Retry);

  // The fake clock starts before the press, so that the pause of 10,000 ms runs on it. After 9000
  // ms the button is still busy, and after 9000 + 2000 = 11,000 ms it can be pressed again. The
  // fault applies once, so the second attempt gets through.
  jest.useFakeTimers();
  sandbox.faults.add({ path: '/token', kind: 'status', status: 503, times: 1 });
  await press('Try again');
  await act(() => jest.advanceTimersByTimeAsync(9000));
  screen.getByText('Retrying...');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await press('Try again');
  jest.useRealTimers();
  await waitFor(() => expect(routeName()).toBe('Dashboard'));
});

test('A token refresh from elsewhere keeps the button busy, and closes the screen when it succeeds', async () => {
  await open(SessionExpiredRoutes.Retry);
  const letGo = sandbox.faults.hold('/token');
  // Not awaited, because the held request can't finish before letGo is called. The button was not
  // pressed either, so its busy state comes from the shared refreshing flag alone.
  await act(async () => void refreshTokens());
  screen.getByText('Retrying...');
  letGo();
  await waitFor(() => expect(routeName()).toBe('Dashboard'));
});

test('When the session is renewed behind another screen, the retry screen is gone once that one closes', async () => {
  await open(SessionExpiredRoutes.Retry);
  act(() => RootNavigation.open(GlobalModalRoutes.NoInternetConnectionScreen));
  await screen.findByText('No internet connection');
  // The renewal must not close the screen in front, so the route is checked before and after 'OK'.
  await act(refreshTokens);
  expect(routeName()).toBe(GlobalModalRoutes.NoInternetConnectionScreen);
  await press('OK');
  await waitFor(() => expect(routeName()).toBe('Dashboard'));
});

// Unlike the 503 above, a refusal is final: with the sessions revoked, a retry can't succeed.
test('A retry that the identity service refuses leads to the screen of an expired session', async () => {
  await open(SessionExpiredRoutes.Retry);
  sessions(sandbox.world).revokeAll();
  await press('Try again');
  await waitFor(() => expect(routeName()).toBe(SessionExpiredRoutes.Expired));
});
