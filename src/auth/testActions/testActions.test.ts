/*
 * Checks which links count as test actions, what their words do to the state, and that other
 * builds ignore them. The tests work on the app's one store, so each is followed by a log-out, and
 * those that need a test build replace the build setting themselves.
 */
import { act, renderHook } from '@testing-library/react';
import { phone } from '@/core/platform/phone-panel/phone';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { useSetSecureAccessState } from '@/auth/lock/secureAccess';
import { logout } from '@/core/session/logout';
import { accountAtom } from '@/core/session/state/account';
import { authStateAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { handleE2EActions } from './handleE2EActions';
import { isE2EAction } from '@/core/navigation/links';

// Restoring the mocks also puts isTestBuild back, on which the last test relies.
afterEach(async () => {
  await logout();
  jest.restoreAllMocks();
});

test.each([
  ['larkspire://e2eActions?actions=login', true],
  ['  qv://larkspire://e2eActions ', true],
  ['qv://home/e2eActions', false],
  ['', false],
  [undefined, false],
])('%j is an action link: %s', (link, expected) => expect(isE2EAction(link)).toBe(expected));

test('A test build runs the actions that it knows, in order', () => {
  jest.replaceProperty(buildSettings, 'isTestBuild', true as never);
  // The unknown word dance is skipped, and reset is dropped because it follows a second equals
  // sign. If it ran, the log-in would be gone.
  handleE2EActions('qv://e2eActions?do=login%7Csecret&dance&setSecureSetupFaceID=reset');
  expect(store.get(authStateAtom)).toMatchObject({
    accessToken: 'secret',
    refreshToken: 'secret',
    isBiometricsRequired: false,
  });
  expect(store.get(accountAtom)).toEqual({ accountId: 'account-id', accountNumber: 'account-number' });
  expect(store.get(secureAccessAtom)).toEqual({
    configured: true,
    enabled: true,
    type: 'SECURE_ACCESS_TYPE/FACE_ID',
  });
  // The log-out isn't awaited, yet the log-in that follows it has to last.
  handleE2EActions('qv://e2eActions?do=reset&login&skipSecureAccessSetup');
  // The default tokens have 18 and 19 characters, so the lengths tell them from each other and
  // from secret.
  expect(store.get(authStateAtom).accessToken).toHaveLength(18);
  expect(store.get(authStateAtom).refreshToken).toHaveLength(19);
  expect(store.get(secureAccessAtom)).toEqual({ configured: true, enabled: false, type: null });
  handleE2EActions('qv://e2eActions/reset');
  expect(store.get(isLoggedInAtom)).toBe(true);
});

test('A screen lock set by a link isn’t overwritten by the phone’s own, which is read at the login', async () => {
  jest.replaceProperty(buildSettings, 'isTestBuild', true as never);
  phone.set({ deviceLock: 'none' });
  // In place before the log-in, so that the hook has the chance to overwrite the PIN.
  renderHook(useSetSecureAccessState);
  await act(async () => handleE2EActions('qv://e2eActions?do=login&setSecureSetupPIN'));
  expect(store.get(secureAccessAtom)).toEqual({
    configured: true,
    enabled: true,
    type: 'SECURE_ACCESS_TYPE/PIN',
  });
});

test('Other builds ignore the links', () => {
  handleE2EActions('qv://e2eActions?do=login');
  expect(store.get(isLoggedInAtom)).toBe(false);
});
