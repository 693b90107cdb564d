/*
 * Checks how secrets are covered, kept from capture and removed from the clipboard, mostly against
 * a simulated `phone` whose state the tests set and read. The last test instead loads the
 * clipboard module by its file path and runs it on the two mocks below, which share `mockPhone`.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { useState } from 'react';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import type * as Clipboard from '@/core/platform/clipboard/index.ts';
import type * as Phone from '@/core/platform/phone-panel/phone';
import type * as Services from '@/shell/start/services';
import { copySecret, SecretScreen, useForbiddenCapture } from '.';

/**
 * Jest moves `jest.mock` calls above the other code, and lets their factories use an outer
 * variable only if its name begins with `mock`.
 */
const mockPhone = { text: '', marks: {}, isInFront: true, focus: () => {} };
jest.mock('expo-clipboard', () => ({
  // Reads as empty while the app isn't in front, which the last test relies on.
  getStringAsync: async () => (mockPhone.isInFront ? mockPhone.text : ''),
  setStringAsync: async (text: string, marks: object) => Object.assign(mockPhone, { text, marks }),
}));
jest.mock('react-native-web/dist/exports/AppState', () => ({
  __esModule: true,
  default: {
    // Keeps the listener, so that a test can announce the return to the front itself.
    addEventListener(_: string, focus: () => void) {
      Object.assign(mockPhone, { focus });
      return { remove() {} };
    },
  },
}));

function Pin() {
  const [pin, setPin] = useState<string | undefined>('4321');
  return <SecretScreen onForget={() => setPin(undefined)}>{pin ?? 'Show PIN'}</SecretScreen>;
}

test('A secret is covered as soon as the app is inactive, and gone once it has left the front', () => {
  phone.reset();
  render(<Pin />);
  const isCovered = () => screen.queryByTestId('window-cover') !== null;
  expect(isCovered()).toBe(false);

  // The app switcher, a call or a prompt of the phone interrupts the app only for a moment.
  act(() => phone.set({ isInterrupted: true }));
  expect(isCovered()).toBe(true);
  act(() => phone.set({ isInterrupted: false }));
  expect(isCovered()).toBe(false);
  // `getByText` throws if nothing matches, so this line checks that an interruption alone doesn't
  // drop the PIN.
  screen.getByText('4321');

  act(() => phone.set({ isAway: true }));
  expect(isCovered()).toBe(true);
  expect(screen.queryByText('4321')).toBeNull();
  act(() => phone.set({ isAway: false }));
  expect(isCovered()).toBe(false);
  // The cover goes when the app is back, but the PIN stays dropped until it is asked for again.
  screen.getByText('Show PIN');
});

test('Capture is forbidden while a secret is shown, and until the app is back if it is left meanwhile', () => {
  phone.reset();
  const isForbidden = () => phone.state.isCaptureForbidden;
  // Two users at once raise the count of secrets to 2. Capture is allowed again only when both are
  // gone.
  const [first, second] = [renderHook(useForbiddenCapture), renderHook(useForbiddenCapture)];
  first.unmount();
  expect(isForbidden()).toBe(true);
  second.unmount();
  expect(isForbidden()).toBe(false);

  const left = renderHook(useForbiddenCapture);
  phone.set({ isAway: true });
  // The count is 0 here, but the cleanup waits for the app to become active before it lifts the
  // ban.
  left.unmount();
  expect(isForbidden()).toBe(true);
  phone.set({ isAway: false });
  expect(isForbidden()).toBe(false);
});

describe('A copied secret', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    phone.reset();
  });
  afterEach(() => jest.useRealTimers());

  test.each([
    ['after a minute', () => jest.advanceTimersByTimeAsync(60_000)],
    ['at the log-out', logout],
  ])('leaves the clipboard %s, and a text copied since then stays', async (_, end) => {
    copySecret('4321');
    await jest.advanceTimersByTimeAsync(30_000);
    copySecret('8765');
    // The first secret's timer would have ended at 60 seconds. At 89 seconds the second secret is
    // still there, so copying it has cancelled that timer, and its own ends at 90.
    await jest.advanceTimersByTimeAsync(59_000);
    expect(phone.state.clipboard).toBe('8765');
    await end();
    expect(phone.state.clipboard).toBe('');

    copySecret('4321');
    // The text no longer matches the stored hash, so the removal has to leave it alone.
    phone.set({ clipboard: 'a shopping list' });
    await end();
    expect(phone.state.clipboard).toBe('a shopping list');
  });

  test('leaves the clipboard at the next start if the app has ended meanwhile', async () => {
    copySecret('4321');
    // Without its timer, the secret can only be removed by way of the stored entry, as after the
    // app has ended.
    jest.clearAllTimers();
    jest.isolateModules(() => {
      // Isolated modules start with fresh state, so this is another `phone` object, and its
      // clipboard has to be filled again.
      const next = jest.requireActual<typeof Phone>('@/core/platform/phone-panel/phone').phone;
      const { startServices } = jest.requireActual<typeof Services>('@/shell/start/services');
      next.set({ clipboard: '4321' });
      startServices();
      expect(next.state.clipboard).toBe('');
    });
  });

  test('stays on this phone, and is removed once the app is in front and may read the clipboard', async () => {
    const clipboard = jest.requireActual<typeof Clipboard>('@/core/platform/clipboard/index.ts');
    await clipboard.copySecretText('4321', 60_000);
    // The faked clock stands still between the call and this line, so both arrive at the same time
    // of expiry.
    const expiresAt = new Date(Date.now() + 60_000);
    expect(mockPhone.marks).toEqual({ android: { isSensitive: true }, ios: { localOnly: true, expiresAt } });

    mockPhone.isInFront = false;
    // Isn't awaited, since the removal can't finish before the focus event further down.
    void clipboard.removeSecretText((text) => text === '4321', true);
    // Advancing by 0 milliseconds lets pending promises run without moving the clock.
    await jest.advanceTimersByTimeAsync(0);
    expect(mockPhone.text).toBe('4321');
    mockPhone.isInFront = true;
    mockPhone.focus();
    await jest.advanceTimersByTimeAsync(0);
    expect(mockPhone.text).toBe('');
  });
});
