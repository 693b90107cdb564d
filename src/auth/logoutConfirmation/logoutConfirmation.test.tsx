/*
 * Tests the log-out sheet by itself, on a simulated phone and with a logged-in sandbox customer.
 * The first test checks the text and buttons for a given secure access state; the second presses
 * the buttons in turn and reads the outcome from the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { authStateAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { isShowLogoutConfirmationAtom } from '@/core/session/state/logoutConfirmation';
import {
  secureAccessAtom,
  SecureAccessType,
  type SecureAccessState,
} from '@/core/session/state/appPreferences';
import { LogoutConfirmation } from './LogoutConfirmation';

const sandbox = testSandbox();
const sheet = 'settings-more-screen-logout-confirmation';
const isOpen = () => screen.queryByTestId(sheet) !== null;
const press = (id: string) => act(async () => fireEvent.click(screen.getByTestId(id)));

/**
 * The sheet is mounted closed and then opened through the shared atom, the way another screen
 * would do it.
 */
function open(secureAccess: Partial<SecureAccessState>) {
  logIn(sandbox);
  store.set(secureAccessAtom, secureAccess);
  render(<LogoutConfirmation />, { wrapper: SafeAreaProvider });
  act(() => store.set(isShowLogoutConfirmationAtom, true));
}

beforeEach(() => {
  phone.reset();
  phone.set({ deviceLock: 'fingerprint' });
});
afterEach(() => act(logout));

// The first row has enabled set to true to show that a missing screen lock outweighs it. The last
// has no type, so it expects the PIN text under the NotConfigured ID and still an offer to lock.
test.each([
  [{ configured: false, enabled: true }, 'NotConfigured', /^Please confirm/, undefined],
  [{ configured: true, enabled: null }, 'Disabled', /^Enabling Secure ID/, 'ENABLE_SECURE_ID'],
  [
    { configured: true, enabled: true, type: SecureAccessType.FACE_ID },
    'FaceID',
    /^With Face ID, .* using your face\./,
    'LOCK_APP',
  ],
  [{ configured: true, enabled: true }, 'NotConfigured', /^With PIN, .* using your PIN\./, 'LOCK_APP'],
])('With %j the sheet offers the right alternative', (secureAccess, suffix, text, action) => {
  open(secureAccess);
  expect(screen.getByTestId(`${sheet}-desc-${suffix}`).textContent).toMatch(text);
  // The names of results contain underscores but no hyphens, so the last part is the whole name:
  // "…-button-action-LOCK_APP" gives LOCK_APP. The order counts too, with the offer before the
  // log-out.
  const actions = screen
    .getAllByTestId(new RegExp(`^${sheet}-button-action-`))
    .map(({ dataset }) => dataset.testid!.split('-').at(-1));
  expect(actions).toEqual(action ? [action, 'LOG_OUT'] : ['LOG_OUT']);
});

// The steps build on each other: LOCK_APP is on the sheet only once ENABLE_SECURE_ID has
// succeeded, and LOG_OUT comes last because it ends the session.
test('Each button closes the sheet and does what its label says', async () => {
  phone.set({ devicePrompt: 'cancelled' });
  open({ configured: true });
  await press(`${sheet}-close-button`);
  expect(isOpen()).toBe(false);

  // Opens the sheet anew, since any choice closes it.
  const choose = async (action: string) => {
    act(() => store.set(isShowLogoutConfirmationAtom, true));
    await press(`${sheet}-button-action-${action}`);
    expect(isOpen()).toBe(false);
  };
  await choose('ENABLE_SECURE_ID');
  expect(store.get(secureAccessAtom).enabled).toBeNull();
  phone.set({ devicePrompt: 'refused' });
  await choose('ENABLE_SECURE_ID');
  // A refused prompt opens a dialog, which is closed before the next step. A cancelled one opens
  // none.
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  expect(store.get(secureAccessAtom).enabled).toBeNull();
  phone.set({ devicePrompt: 'accepted' });
  await choose('ENABLE_SECURE_ID');
  expect(store.get(secureAccessAtom).enabled).toBe(true);
  // Turning the app lock on must not lock the app at once.
  expect(store.get(authStateAtom).isBiometricsRequired).toBe(false);
  await choose('LOCK_APP');
  expect(store.get(authStateAtom).isBiometricsRequired).toBe(true);
  // A locked app keeps its session.
  expect(store.get(isLoggedInAtom)).toBe(true);
  await choose('LOG_OUT');
  expect(store.get(isLoggedInAtom)).toBe(false);
});
