import type * as Store from '@/core/state/store';
import type * as Auth from './auth';
import type * as Settings from './settings';

/** Loads the session's state as a start of the app does. */
function start() {
  jest.resetModules();
  // Where the atom library looks for copies of itself.
  Reflect.deleteProperty(globalThis, '__JOTAI_DEFAULT_STORE__');
  const { store } = require('@/core/state/store') as typeof Store;
  const auth = require('./auth') as typeof Auth;
  const settings = require('./settings') as typeof Settings;
  return { store, ...auth, ...settings };
}

beforeEach(() => localStorage.clear());

test('A new phone is logged out and open', () => {
  const { store, authStateAtom, secureAccessAtom, darkModeAtom, isLoggedInAtom } = start();
  expect(store.get(authStateAtom)).toEqual({
    accessToken: '',
    refreshToken: '',
    isLoggedIn: false,
    biometricsFailedCount: 0,
    isRefreshingTokens: false,
    isBiometricsRequired: false,
    isBiometricsPromptActive: false,
    isBiometricsManualTrigger: false,
  });
  expect(store.get(isLoggedInAtom)).toBe(false);
  expect(store.get(secureAccessAtom)).toEqual({ configured: false, enabled: null, type: null });
  expect(store.get(darkModeAtom)).toBe('DARK_MODE/SYSTEM');
});

test('It takes both tokens to be logged in', () => {
  const { store, authStateAtom, isLoggedInAtom, accessTokenAtom, refreshTokenAtom } = start();
  store.set(accessTokenAtom, 'access');
  expect([store.get(authStateAtom).isLoggedIn, store.get(isLoggedInAtom)]).toEqual([true, false]);
  store.set(refreshTokenAtom, 'refresh');
  expect(store.get(isLoggedInAtom)).toBe(true);
});

test('A restart keeps tokens, failures and choices, forgets what ran, and locks who has chosen the lock', () => {
  const first = start();
  first.store.set(first.secureAccessAtom, { configured: true, type: first.SecureAccessType.PIN });
  first.store.set(first.secureAccessAtom, { enabled: true });
  first.store.set(first.authStateAtom, { accessToken: 'access', refreshToken: 'refresh' });
  first.store.set(first.authStateAtom, { biometricsFailedCount: 2, isRefreshingTokens: true });
  expect(first.store.get(first.authStateAtom)).toMatchObject({
    isRefreshingTokens: true,
    isBiometricsRequired: false,
  });

  const second = start();
  expect(second.store.get(second.secureAccessAtom)).toEqual({
    configured: true,
    enabled: true,
    type: 'SECURE_ACCESS_TYPE/PIN',
  });
  expect(second.store.get(second.authStateAtom)).toMatchObject({
    accessToken: 'access',
    refreshToken: 'refresh',
    biometricsFailedCount: 2,
    isRefreshingTokens: false,
    isBiometricsRequired: true,
  });
  second.store.set(second.secureAccessAtom, { enabled: false });

  const third = start();
  expect(third.store.get(third.isBiometricsRequiredAtom)).toBe(false);
});

test.each(['null', '5', '[]', '{"accessToken":5,"refreshToken":"refresh"}', '{"accessToken":null}'])(
  'A stored session of %s is none, and does not stop the app',
  (stored) => {
    localStorage.setItem('auth-store/authState', JSON.stringify(stored));
    localStorage.setItem('settings-store/secureAccess', JSON.stringify(stored));
    const { store, isLoggedInAtom, accessTokenAtom, secureAccessAtom } = start();
    expect(store.get(isLoggedInAtom)).toBe(false);
    expect(store.get(accessTokenAtom)).toBe('');
    expect(store.get(secureAccessAtom)).toMatchObject({ configured: false, enabled: null });
  },
);

test('Entries are read and written as every version of the app has done', () => {
  const entry = String.raw`"\"DARK_MODE/ON\""`;
  localStorage.setItem('settings-store/darkMode', entry);
  localStorage.setItem('settings-store/secureAccess', '"{torn"');
  const { store, darkModeAtom, secureAccessAtom } = start();
  expect(store.get(darkModeAtom)).toBe('DARK_MODE/ON');
  expect(store.get(secureAccessAtom).enabled).toBeNull();
  localStorage.clear();
  store.set(darkModeAtom, 'DARK_MODE/ON');
  expect(localStorage.getItem('settings-store/darkMode')).toBe(entry);
});
