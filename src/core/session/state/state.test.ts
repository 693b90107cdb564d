/*
 * Checks what the session's state and the preferences look like after a start of the app, with a
 * new, a filled or a damaged storage. `start` loads fresh copies of the modules, so memory is lost
 * while `localStorage` remains, as in a real restart. Tests therefore write through one copy, or
 * straight into `localStorage`, and read through the next.
 */
import type * as Store from '@/core/state/store';
import type * as Auth from './auth';
import type * as Preferences from './appPreferences';

/** Loads the session's state as at a start of the app. */
function start() {
  // Has to come before the `require` calls, which would otherwise return the modules already
  // loaded, with their old values.
  jest.resetModules();
  // The atom library keeps its default store here, and warns about a second copy.
  Reflect.deleteProperty(globalThis, '__JOTAI_DEFAULT_STORE__');
  // All three modules come from the same new registry, so `auth` computes its defaults from the
  // store returned here.
  const { store } = require('@/core/state/store') as typeof Store;
  const auth = require('./auth') as typeof Auth;
  const preferences = require('./appPreferences') as typeof Preferences;
  return { store, ...auth, ...preferences };
}

// Storage is the one thing that outlasts `start`, so it has to be emptied between tests.
beforeEach(() => localStorage.clear());

test('A new installation is logged out and not locked', () => {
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

test('A session needs both tokens', () => {
  const { store, authStateAtom, isLoggedInAtom, accessTokenAtom, refreshTokenAtom } = start();
  store.set(accessTokenAtom, 'access');
  // The two differ on purpose: `isLoggedIn` looks at the access token alone, `isLoggedInAtom` at
  // both.
  expect([store.get(authStateAtom).isLoggedIn, store.get(isLoggedInAtom)]).toEqual([true, false]);
  store.set(refreshTokenAtom, 'refresh');
  expect(store.get(isLoggedInAtom)).toBe(true);
});

test('A restart keeps tokens, failed unlocks and preferences, and locks the app if the app lock is on', () => {
  const first = start();
  first.store.set(first.secureAccessAtom, { configured: true, type: first.SecureAccessType.PIN });
  // Names one field only. That `configured` and `type` are still there after the restart shows
  // that writes are merged.
  first.store.set(first.secureAccessAtom, { enabled: true });
  first.store.set(first.authStateAtom, { accessToken: 'access', refreshToken: 'refresh' });
  first.store.set(first.authStateAtom, { biometricsFailedCount: 2, isRefreshingTokens: true });
  // The lock is on by now, but `isBiometricsRequired` got its value when the module loaded, with
  // `enabled` still null. Turning the lock on doesn't lock the running app.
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
  // The flag for refreshing was true before the restart and is false again, since it isn't stored.
  // The lock follows from the stored `enabled`.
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

test('Reading the same screen lock again draws no screen again', () => {
  const { store, secureAccessAtom, SecureAccessType } = start();
  const draw = jest.fn();
  store.sub(secureAccessAtom, draw);
  // Three writes, two draws: the first sets the lock to PIN, the second changes nothing, the third
  // switches to FACE_ID.
  for (const type of [SecureAccessType.PIN, SecureAccessType.PIN, SecureAccessType.FACE_ID]) {
    store.set(secureAccessAtom, { configured: true, type });
  }
  expect(draw).toHaveBeenCalledTimes(2);
});

test.each(['null', '5', '[]', '{"accessToken":5,"refreshToken":"refresh"}', '{"accessToken":null}'])(
  'A stored session of %s counts as logged out, and the app starts',
  (stored) => {
    // The stored format is JSON within a JSON string, so the case `null` is stored as `"null"`
    // with its quotes.
    localStorage.setItem('auth-store/authState', JSON.stringify(stored));
    localStorage.setItem('settings-store/secureAccess', JSON.stringify(stored));
    const { store, isLoggedInAtom, accessTokenAtom, secureAccessAtom } = start();
    expect(store.get(isLoggedInAtom)).toBe(false);
    expect(store.get(accessTokenAtom)).toBe('');
    expect(store.get(secureAccessAtom)).toMatchObject({ configured: false, enabled: null });
  },
);

test('Entries keep the format of earlier app versions, and a broken entry gives the default', () => {
  // `String.raw` keeps the backslashes. Parsed once, the entry gives a JSON text in quotes; parsed
  // again, it gives DARK_MODE/ON.
  const entry = String.raw`"\"DARK_MODE/ON\""`;
  localStorage.setItem('settings-store/darkMode', entry);
  // The outer string is valid here, but its content `{torn` isn't, so the second parsing fails.
  localStorage.setItem('settings-store/secureAccess', '"{torn"');
  const { store, darkModeAtom, secureAccessAtom } = start();
  expect(store.get(darkModeAtom)).toBe('DARK_MODE/ON');
  expect(store.get(secureAccessAtom).enabled).toBeNull();
  localStorage.clear();
  // The atom holds this value already, yet the write has to bring back the deleted entry in the
  // same format.
  store.set(darkModeAtom, 'DARK_MODE/ON');
  expect(localStorage.getItem('settings-store/darkMode')).toBe(entry);
});
