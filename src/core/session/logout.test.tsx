/*
 * Logs out against a sandbox server and checks both sides: what is left in the phone's stores, and
 * which sessions and requests the server knows. Each test logs in first, and the log-out is then
 * started directly, by the icon or by the app going to the background. The phone's side is checked
 * right after the log-out, while the server's side is mostly awaited, because that request runs in
 * the background and may be repeated.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { sessions } from '@sandbox/identity/sessions';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { phone } from '@/core/platform/phone-panel/phone';
import { sharedStore } from '@/core/platform/shared-storage';
import { customerStore } from '@/core/platform/storage/customerStore';
import { store } from '@/core/state/store';
import { useSetGroupAccount } from '@/core/session/account/group';
import { LogoutIcon } from '@/auth/components/LogoutIcon';
import { accountAtom } from '@/core/session/state/account';
import { authStateAtom, getDefaultAuthState, isLoggedInAtom } from '@/core/session/state/auth';
import { defaultSecureAccessState, secureAccessAtom } from '@/core/session/state/appPreferences';
import { setGroupTokens } from '@/core/session/tokens/identity';
import type * as EndSession from './endSession';
import { logout } from './logout';
import { onLogout } from './onLogout';
import { useLogoutOnAppBackground } from './useLogoutOnAppBackground';

const sandbox = testSandbox();
/**
 * Dropped requests are in the log too, so a try that fails and its repetition count as two.
 */
const requests = () => sandbox.log.list().filter(({ path }) => path === '/logout');

// Without this, a phone that one test has left in the background would log out the next one.
beforeEach(() => phone.reset());

test('A log-out deletes the customer’s data on the phone, and ends the session at the identity service', async () => {
  const tokens = logIn(sandbox);
  renderHook(useSetGroupAccount);
  await setGroupTokens({ accessToken: tokens.access_token });
  expect(sharedStore().read('account')).toContain(store.get(accountAtom).accountId);
  customerStore().write('contentCards', 'An earlier run of the app has left them');
  // With the app lock on, the default auth state would require biometrics. The log-out must
  // therefore reset this setting before it computes that state, which the check for `false` below
  // proves.
  store.set(secureAccessAtom, { configured: true, enabled: true });
  store.set(authStateAtom, {
    isBiometricsRequired: true,
    biometricsFailedCount: 2,
    isRefreshingTokens: true,
  });
  jest.spyOn(console, 'error').mockReturnValue();
  const reset = jest.fn();
  // Resets run in the order of their registration, so this one throws before `reset` has its turn.
  // The single call of `reset` shows that the loop goes on after an error.
  onLogout(() => {
    throw new Error('A domain that fails keeps nobody logged in');
  });
  onLogout(reset);

  await act(logout);
  expect(store.get(authStateAtom)).toEqual(getDefaultAuthState());
  expect(store.get(authStateAtom).isBiometricsRequired).toBe(false);
  expect(store.get(secureAccessAtom)).toEqual(defaultSecureAccessState);
  expect(store.get(accountAtom).accountId).toBe('');
  expect(sharedStore().read('tokens')).toBeUndefined();
  expect(sharedStore().read('account')).toBeUndefined();
  expect(customerStore().read('contentCards')).toBeUndefined();
  expect(reset).toHaveBeenCalledTimes(1);

  // Tries the old refresh token. Status 400 shows that the server has ended the session, not just
  // that the phone has forgotten it.
  const refresh = await fetch(
    `/servers/token?client_id=qv-app&grant_type=refresh_token&refresh_token=${tokens.refresh_token}`,
    { method: 'POST' },
  );
  expect(refresh.status).toBe(400);
  // The access token is empty by now, so a second log-out has no session to end and sends nothing.
  await logout();
  expect(requests()).toHaveLength(1);
});

test('If the identity service can’t be reached, the phone logs out at once and repeats the request', async () => {
  logIn(sandbox);
  // Only the first try is lost. `endSession` pauses for a second and sends the next, which makes
  // two requests in all.
  sandbox.faults.add({ path: '/logout', kind: 'drop', times: 1 });
  await logout();
  expect(store.get(isLoggedInAtom)).toBe(false);
  // The server still has the session here, since `logout` doesn't wait for its answer.
  expect(sessions(sandbox.world).customers()).toHaveLength(1);
  await waitFor(() => expect(sessions(sandbox.world).customers()).toEqual([]));
  expect(requests()).toHaveLength(2);
});

test('A log-out with an expired access token ends the session too', async () => {
  logIn(sandbox);
  // The first request is refused, so `requestEnd` gets new tokens with the refresh token and sends
  // the log-out again with these.
  sessions(sandbox.world).expireAll();
  await logout();
  await waitFor(() => expect(sessions(sandbox.world).customers()).toEqual([]));
});

test('If the app ends before the identity service was reached, its next start ends the session', async () => {
  // The first run never gets to its next try, which would come after a second.
  const { setTimeout } = globalThis;
  // Swallows timers of exactly 1000 ms, the first pause in `endSession`, and passes on all others.
  // If that pause changes, this number must follow. The real function is taken beforehand, as the
  // mock would otherwise call itself.
  const timers = jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation(((run: () => void, delay = 0) =>
      delay === 1000 ? 0 : setTimeout(run, delay)) as typeof setTimeout);
  logIn(sandbox);
  sandbox.faults.add({ path: '/logout', kind: 'drop', times: 1 });
  await logout();
  // Once the pause is asked for, the first try has failed and the tokens are still stored.
  await waitFor(() => expect(timers).toHaveBeenCalledWith(expect.anything(), 1000));
  timers.mockRestore();
  // Loads a separate copy of the module, whose memory is empty. It can know the unfinished session
  // only from storage.
  const restart = () =>
    jest.isolateModules(() => jest.requireActual<typeof EndSession>('./endSession').endOldSessions());
  restart();
  await waitFor(() => expect(sessions(sandbox.world).customers()).toEqual([]));
  // The empty list appears as JSON within a JSON string. Waiting for it makes sure that the next
  // restart finds nothing to do.
  await waitFor(() => expect(localStorage.getItem('auth-store/endingSessions')).toBe('"[]"'));
  restart();
  // One dropped request and one from the first restart. The second restart has added none.
  expect(requests()).toHaveLength(2);
});

test('The log-out icon asks for confirmation', async () => {
  logIn(sandbox);
  render(<LogoutIcon onPress={logout} />);
  const answer = async (label: string) => {
    const icon = screen.getByRole('button', { name: 'Log out' });
    // A double press asks once.
    fireEvent.click(icon);
    fireEvent.click(icon);
    // `getByRole` throws if two buttons match, so a second confirmation would fail the test here.
    await act(async () => fireEvent.click(screen.getByRole('button', { name: label })));
  };
  await answer('Cancel');
  expect(store.get(isLoggedInAtom)).toBe(true);
  await answer('Logout');
  expect(store.get(isLoggedInAtom)).toBe(false);
});

test('`useLogoutOnAppBackground` logs out when the app goes to the background, or is there already', () => {
  logIn(sandbox);
  const { unmount } = renderHook(useLogoutOnAppBackground);
  expect(store.get(isLoggedInAtom)).toBe(true);
  act(() => phone.set({ isAway: true }));
  expect(store.get(isLoggedInAtom)).toBe(false);
  // Removes the first hook, so that only the new one can end the next session. The phone stays in
  // the background.
  unmount();
  logIn(sandbox);
  renderHook(useLogoutOnAppBackground);
  expect(store.get(isLoggedInAtom)).toBe(false);
});
