import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { loadWholeApp } from '@tests/support/loadWholeApp';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { deepLinkAtom, navigationRef } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { App } from '@/shell/App';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { authStateAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/settings';
import { biometricsPrompt } from './devicePrompt';
import { useAppLock } from './useAppLock';

const sandbox = testSandbox();
loadWholeApp();
const findHome = () => screen.findByTestId('navigation-tab-Home');
const press = async (label: string) => {
  const button = await screen.findByText(label);
  await act(async () => fireEvent.click(button));
};
const tryAgain = () => press('Try again');
const leaveFor = (minutes: number) => act(async () => phone.leaveFor(minutes));

async function start(enabled: boolean | null = true) {
  logIn(sandbox);
  store.set(secureAccessAtom, { enabled });
  render(<App />);
  await findHome();
}

beforeEach(() => {
  phone.reset();
  phone.set({ deviceLock: 'fingerprint' });
});
afterEach(() => act(logout));

test('A long absence takes the app away until the phone knows its customer', async () => {
  phone.set({ devicePrompt: 'cancelled' });
  await start();
  await leaveFor(4);
  await findHome();
  await leaveFor(6);
  await screen.findByTestId('biometrics-prompt-failed');
  expect(screen.queryByTestId('navigation-tab-Home')).toBeNull();
  expect(navigationRef.isReady()).toBe(false);

  // Neither a prompt that can't be used nor one that is turned away counts as a failure.
  phone.set({ devicePrompt: 'broken' });
  await tryAgain();
  expect(store.get(authStateAtom).biometricsFailedCount).toBe(0);
  phone.set({ devicePrompt: 'accepted' });
  await tryAgain();
  await findHome();
});

test('A lock that the customer sets up in the phone’s settings is there on their return', async () => {
  phone.set({ deviceLock: 'none' });
  await start(null);
  await waitFor(() => expect(store.get(secureAccessAtom).configured).toBe(false));
  phone.set({ deviceLock: 'pin' });
  await leaveFor(1);
  expect(store.get(secureAccessAtom).configured).toBe(true);
});

test.each([false, null])('With the choice %s, no absence locks', async (enabled) => {
  await start(enabled);
  await leaveFor(600);
  await findHome();
});

test('Who locks the app isn’t seen in the app switcher, and the phone’s own prompt covers nothing', async () => {
  await start();
  const isCovered = () => screen.queryByTestId('window-cover') !== null;
  act(() => phone.set({ isInterrupted: true }));
  expect(isCovered()).toBe(true);
  act(() => phone.set({ isInterrupted: false }));
  expect(isCovered()).toBe(false);

  phone.set({ devicePrompt: 'ask' });
  act(() => void biometricsPrompt());
  act(() => phone.set({ isInterrupted: true }));
  expect(isCovered()).toBe(false);
  act(() => phone.set({ isInterrupted: false }));
  await press('Yes');

  act(() => store.set(secureAccessAtom, { enabled: false }));
  act(() => phone.set({ isInterrupted: true }));
  expect(isCovered()).toBe(false);
});

test('A link that arrives while the app is locked opens after it is unlocked', async () => {
  phone.set({ devicePrompt: 'cancelled' });
  await start();
  await leaveFor(6);
  await screen.findByText('Try again');
  await act(async () => phone.emit('link', 'qv://bills'));
  expect(store.get(deepLinkAtom)).toBe('qv://bills');
  expect(navigationRef.isReady()).toBe(false);
  phone.set({ devicePrompt: 'accepted' });
  await tryAgain();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('List'));
});

test('The third failure logs out, whenever the others were, and leaves no lock', async () => {
  phone.set({ devicePrompt: 'refused' });
  await start();
  store.set(authStateAtom, { biometricsFailedCount: 1 });
  await leaveFor(6);
  await tryAgain();
  expect(store.get(authStateAtom).biometricsFailedCount).toBe(2);
  expect(store.get(isLoggedInAtom)).toBe(true);
  await tryAgain();
  await screen.findByText('Log in with password');
  expect(store.get(authStateAtom)).toMatchObject({ isBiometricsRequired: false, biometricsFailedCount: 0 });
  expect(store.get(secureAccessAtom).enabled).toBeNull();
});

test('Who locks the app is asked for nothing until they want it open', async () => {
  phone.set({ devicePrompt: 'accepted' });
  await start();
  act(useAppLock());
  await leaveFor(0);
  await press('Unlock the app');
  await findHome();
});

test('A prompt that was open during a long absence decides about the lock', async () => {
  await start();
  act(() => void biometricsPrompt());
  await leaveFor(6);
  await findHome();
  await press('Yes');
  await findHome();

  act(() => void biometricsPrompt());
  await leaveFor(6);
  await press('Cancel');
  await screen.findByTestId('biometrics-prompt');
  await press('Cancel');
});

test('An answer to the prompt that comes after the log-out changes nothing', async () => {
  await start();
  const onSuccess = jest.fn();
  let answer: ReturnType<typeof biometricsPrompt> | undefined;
  act(() => void (answer = biometricsPrompt({ onSuccess })));
  await act(logout);
  await press('Yes');
  expect(await answer).toEqual({ success: false });
  expect(onSuccess).not.toHaveBeenCalled();
});

test('A customer who has never chosen is invited once the screens are there', async () => {
  await start(null);
  await screen.findByText('Start using fingerprint');
  await press('Maybe later');
  await findHome();
  expect(store.get(secureAccessAtom)).toEqual({
    configured: true,
    enabled: false,
    type: 'SECURE_ACCESS_TYPE/FINGERPRINT',
  });
});
