/*
 * Tests push messages from their arrival to the banner, the opened link and the registered token.
 * The first block renders the banner alone, with fake timers, and sends messages through the
 * simulated phone; they reach the banner by way of `inAppNotificationAtom`. The table after it
 * sets that atom directly, to test the hook that screens use. The last block opens the whole app,
 * for what depends on its start, the app lock and the log-out. The store outlives a test, so the
 * first block logs out after each one.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { pushSettings } from '@sandbox/settings/data';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { settled } from '@tests/support/settled';
import { logIn } from '@tests/support/sandbox';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { deepLinkAtom } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import type { PushMessage } from '@/core/platform/push';
import { inAppNotificationAtom, keepMessages, usePushNotificationCallback } from '@/core/push';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { authStateAtom } from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { InAppNotifications } from './InAppNotifications';

const LINK = 'larkspire://cashback/wallet/7/transaction/9';
const spent: PushMessage = {
  notification: { title: 'You spent £4', body: 'Tap to see it' },
  data: { link: LINK },
};

const banner = () => screen.queryByTestId('in-app-notification');

describe('the banner of a push message', () => {
  beforeAll(keepMessages);
  beforeEach(() => {
    // A message that comes without a session isn't shown, as the log-out test below checks, so
    // each test starts with one.
    store.set(authStateAtom, { accessToken: 'access', refreshToken: 'refresh' });
    // Must come before the render, so that the banner's own timer is a fake one.
    jest.useFakeTimers();
    render(
      <SafeAreaProvider>
        <InAppNotifications />
      </SafeAreaProvider>,
    );
  });
  afterEach(async () => {
    await act(logout);
    jest.useRealTimers();
  });
  const arrive = (message: PushMessage) => act(async () => phone.emit('message', message));
  // The async version lets promises settle between the timers, and `act` applies the state changes
  // they cause.
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  test('stays for ten seconds, and a newer message starts the time again, even with the same text', async () => {
    const { vibrations } = phone.state;
    await arrive(spent);
    await wait(9000);
    // A copy is a new object with the same text. It arrives at 9 s and so lasts until 19 s: at 18
    // s the banner is still there, and at 19.5 s it has also finished its slide of 330 ms.
    await arrive({ ...spent });
    await wait(9000);
    expect(banner()!.textContent).toContain('You spent £4');
    expect(phone.state.vibrations).toBe(vibrations + 2);
    await wait(1500);
    expect(banner()).toBeNull();
    expect(store.get(inAppNotificationAtom)).toBeUndefined();
  });

  test('stays if it arrives while the last banner is closing', async () => {
    await arrive(spent);
    // This is 100 ms into the slide out, which takes 330 ms. The new message starts the move in,
    // which stops the running one before its end, so `onClose` isn't called for it.
    await wait(10_100);
    await arrive({ notification: { title: 'You spent £5' } });
    await wait(2000);
    expect(banner()!.textContent).toBe('You spent £5');
  });

  test.each([
    ['its page', spent, LINK],
    ['nothing without a link', { notification: spent.notification }, ''],
  ])('opens %s and closes', async (_, message, link) => {
    await arrive(message);
    fireEvent.click(banner()!);
    // Longer than the 330 ms of the slide, after which the message is removed.
    await wait(500);
    expect(store.get(deepLinkAtom)).toBe(link);
    expect(banner()).toBeNull();
  });

  test('isn’t shown after the log-out, nor to the customer who logs in next', async () => {
    await act(logout);
    await arrive(spent);
    expect(banner()).toBeNull();
    // A message that had been kept without a session would show up now.
    act(() => store.set(authStateAtom, { accessToken: 'next', refreshToken: 'next' }));
    expect(banner()).toBeNull();
  });

  test('isn’t shown without a text, and the message is dropped after the same time', async () => {
    // An empty notification still mounts the banner's component, whose timer removes the message
    // after 10 s and the slide.
    await arrive({ notification: {} });
    expect(banner()).toBeNull();
    await wait(10_500);
    expect(store.get(inAppNotificationAtom)).toBeUndefined();
  });
});

// The last column is the number of calls for one message. Two matching patterns still make one
// call, a message without a link matches no pattern, and an empty list lets a message through even
// without a link.
test.each([
  ['a pattern', ['cashback/wallet/[^/]*'], spent, 1],
  ['one of two patterns', ['bills', 'transaction/[^/]*'], spent, 1],
  ['two that match', ['wallet', 'transaction'], spent, 1],
  ['another pattern', ['bills'], spent, 0],
  ['a pattern, without a link', ['wallet'], { notification: spent.notification }, 0],
  ['no pattern at all', [], { notification: spent.notification }, 1],
])(
  'a screen that watches for %s is called for a new message, and for one that is open already',
  async (...args) => {
    const [, patterns, message, times] = args;
    const hear = jest.fn();
    const watch = () => renderHook(() => usePushNotificationCallback(patterns, hear));
    watch();
    act(() => store.set(inAppNotificationAtom, message));
    expect(hear).toHaveBeenCalledTimes(times);
    // This second hook mounts with the message already in the atom. The first one is still mounted
    // and must not be called again, so the total just doubles.
    watch();
    expect(hear).toHaveBeenCalledTimes(2 * times);
    await act(logout);
  },
);

describe('in the app', () => {
  const app = testApp();
  const [alex] = app.sandbox.world.customers;
  // Reads the set anew at each call, since `waitFor` repeats the check until the token has
  // arrived.
  const tokens = () => [...pushSettings(app.sandbox.world, alex!).tokens];

  test('a message that comes before the first screen is not lost', async () => {
    logIn(app.sandbox);
    phone.receive(spent);
    await app.open();
    await waitFor(() => expect(banner()?.textContent).toContain('You spent £4'));
  });

  test('a locked app shows no push messages', async () => {
    // The cancelled prompt keeps the app locked when it comes back to the front.
    phone.set({ deviceLock: 'pin', devicePrompt: 'cancelled' });
    store.set(secureAccessAtom, { configured: true, enabled: true });
    await app.open();
    await act(async () => phone.leaveFor(6));
    await act(async () => phone.emit('message', spent));
    expect(banner()).toBeNull();
    // The message was only held back: after the unlock it appears without being sent again.
    phone.set({ devicePrompt: 'accepted' });
    fireEvent.click(await screen.findByText('Try again'));
    await waitFor(() => expect(banner()).toBeTruthy());
  });

  test('the push token is registered from login to log-out, also when it changes', async () => {
    phone.set({ pushToken: 'first' });
    await app.open();
    await waitFor(() => expect(tokens()).toEqual(['first']));
    act(() => phone.set({ pushToken: 'second' }));
    await waitFor(() => expect(tokens()).toEqual(['first', 'second']));
    // The log-out has given the phone a new token, which `send` must not register for the session
    // that ended.
    await act(logout);
    expect(tokens()).not.toContain(phone.state.pushToken);
  });

  test('a log-out, which changes the push token, is no failure to report', async () => {
    // Reporting has to run first, or the empty list at the end would prove nothing.
    void initSentry(beforeSend);
    await app.open();
    await settled();
    await act(logout);
    await settled();
    expect(crashReports(app.sandbox)).toEqual([]);
  });
});
