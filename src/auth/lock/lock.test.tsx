/*
 * Checks the app lock from end to end, with the whole app rendered on a simulated phone. The tests
 * choose how the phone's unlock prompt answers, leave the app for some minutes, and then look for
 * the home tab or the lock screen. The store, the phone and the navigation outlive a single test,
 * so the hooks log out and reset the phone.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { loadWholeApp } from '@tests/support/loadWholeApp';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { deepLinkAtom, navigationRef, tryOpenDeepLink } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { App } from '@/shell/App';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { authStateAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { biometricsPrompt, lockApp } from './devicePrompt';

const sandbox = testSandbox();
loadWholeApp();
/**
 * The guard unmounts the app while it is locked, so finding the home tab proves that it is
 * unlocked.
 */
const findHome = () => screen.findByTestId('navigation-tab-Home');
const press = async (label: string) => {
  const button = await screen.findByText(label);
  await act(async () => fireEvent.click(button));
};
const tryAgain = () => press('Try again');
/**
 * The tests use times on either side of the lock's delay: 4 minutes leave the app open, 6 lock it.
 */
const leaveFor = (minutes: number) => act(async () => phone.leaveFor(minutes));

/**
 * The preference is stored before the render, so the guard has it from the start. Null means that
 * the customer has not chosen yet.
 */
async function start(enabled: boolean | null = true) {
  logIn(sandbox);
  store.set(secureAccessAtom, { enabled });
  render(<App />);
  await findHome();
}

// The screen lock is set after the reset, which would otherwise undo it.
beforeEach(() => {
  phone.reset();
  phone.set({ deviceLock: 'fingerprint' });
});
afterEach(() => act(logout));

// The cancelled prompt leaves the lock screen at 'Try again' instead of unlocking at once. The
// navigation is unmounted along with the app, so its ref is not ready.
test('A long absence locks the app until the customer unlocks it', async () => {
  phone.set({ devicePrompt: 'cancelled' });
  await start();
  await leaveFor(4);
  await findHome();
  await leaveFor(6);
  await screen.findByTestId('biometrics-prompt-failed');
  expect(screen.queryByTestId('navigation-tab-Home')).toBeNull();
  expect(navigationRef.isReady()).toBe(false);

  // A broken prompt and a cancelled one don't count as failures.
  phone.set({ devicePrompt: 'broken' });
  await tryAgain();
  expect(store.get(authStateAtom).biometricsFailedCount).toBe(0);
  phone.set({ devicePrompt: 'accepted' });
  await tryAgain();
  await findHome();
});

test('On the return to the app, it knows a screen lock that was set up in the phone’s settings', async () => {
  phone.set({ deviceLock: 'none' });
  await start(null);
  await waitFor(() => expect(store.get(secureAccessAtom).configured).toBe(false));
  phone.set({ deviceLock: 'pin' });
  // One minute is too short to lock the app, but the return makes it active again, which reads the
  // phone's screen lock anew.
  await leaveFor(1);
  expect(store.get(secureAccessAtom).configured).toBe(true);
});

// lockAfterAbsence returns early for false and null alike, so even 600 minutes change nothing.
test.each([false, null])('With the app lock set to %s, no absence locks the app', async (enabled) => {
  await start(enabled);
  await leaveFor(600);
  await findHome();
});

test('With the app lock on, the app is covered in the app switcher, but not under the phone’s unlock prompt', async () => {
  await start();
  const isCovered = () => screen.queryByTestId('window-cover') !== null;
  act(() => phone.set({ isInterrupted: true }));
  expect(isCovered()).toBe(true);
  act(() => phone.set({ isInterrupted: false }));
  expect(isCovered()).toBe(false);

  // With 'ask', the prompt stays open until a button is pressed, so the interruption falls within
  // it. Awaiting the prompt here would block the test before it could press 'Yes'.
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

// There is no navigation to open the link while the app is locked, so it waits in deepLinkAtom
// until the unlock mounts the app again.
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

test('The third failed unlock logs out, even if the first was before the app’s restart, and turns the lock off', async () => {
  phone.set({ devicePrompt: 'refused' });
  await start();
  // Stands for a failure before the restart. Writing part of the state leaves the other fields
  // alone, so the customer is still logged in.
  store.set(authStateAtom, { biometricsFailedCount: 1 });
  await leaveFor(6);
  await tryAgain();
  expect(store.get(authStateAtom).biometricsFailedCount).toBe(2);
  expect(store.get(isLoggedInAtom)).toBe(true);
  await tryAgain();
  await screen.findByText('Log in with password');
  // The log-out also clears the lock and the count; otherwise the next login would start locked or
  // with failures already counted.
  expect(store.get(authStateAtom)).toMatchObject({ isBiometricsRequired: false, biometricsFailedCount: 0 });
  expect(store.get(secureAccessAtom).enabled).toBeNull();
});

// The phone would accept a prompt at once, so one that opened by itself would unlock the app and
// 'Unlock the app' would not be there to press.
test('After the customer has locked the app, no prompt opens until they press "Unlock the app"', async () => {
  phone.set({ devicePrompt: 'accepted' });
  await start();
  act(lockApp);
  await leaveFor(0);
  await press('Unlock the app');
  await findHome();
});

// While a prompt is open, lockAfterAbsence only notes that the lock is due. 'Yes' drops the note,
// and 'Cancel' turns it into a lock. The lock screen then opens a prompt of its own, which the
// last 'Cancel' closes.
test('If a prompt was open during a long absence, its outcome decides whether the app locks', async () => {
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

// biometricsPrompt compares the session from before the prompt with the one after it. The log-out
// in between makes them differ, so even a 'Yes' resolves to undefined.
test('A prompt that is answered after the log-out changes nothing', async () => {
  await start();
  let answer: ReturnType<typeof biometricsPrompt> | undefined;
  act(() => void (answer = biometricsPrompt()));
  await act(logout);
  await press('Yes');
  expect(await answer).toBeUndefined();
});

// 'Maybe later' stores false instead of null, so it counts as a choice. The kind of lock comes
// from the phone's fingerprint setting in beforeEach.
test('A customer who has never turned the app lock on or off is offered it after the login', async () => {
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

test('A page that a link opens in front of the invitation to the app lock stays open', async () => {
  await start(null);
  await screen.findByText('Start using fingerprint');
  // Five seconds on the fake clock give delayed navigation time to happen. The list then shows the
  // link's page on top, with the invitation still beneath it.
  jest.useFakeTimers();
  await act(async () => tryOpenDeepLink('qv://account/update-email'));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'Root',
    'SecureAccessSetup',
    'SettingsEmailUpdate',
  ]);
});
