/*
 * Tests the flag providers against the sandbox's flag service, which can be made to fail or answer
 * late. Screen prints its flag values as text, so each test compares what is drawn before and
 * after the flags arrive. The log-out after each test and the cleared storage keep one customer's
 * flags out of the next test.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { crashReports } from '@tests/support/crashReports';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { setFlags } from '@sandbox/flags/service';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { isFeatureFlagsReadyAtom } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { accountAtom, defaultAccountState } from '@/core/session/state/account';
import { isLoggedInAtom } from '@/core/session/state/auth';
import {
  FeatureId,
  useBooleanFlagValue,
  useFlagDetails,
  useObjectFlagValue,
  withFeatureFlagProvider,
} from '@/core/flags';
import { LoggedInFeatureFlagsProvider } from './LoggedInFeatureFlagsProvider';
import { LoggedOutFeatureFlagsProvider } from './LoggedOutFeatureFlagsProvider';
import { TEST } from './UnknownAccount';

const sandbox = testSandbox();
/**
 * The delay of 8000 ms matters for "slow": it is longer than the five seconds that the app waits
 * for flags.
 */
const breakService = (kind: string) => sandbox.faults.add({ path: '/flags', kind, ms: 8000 });
const asked = () => sandbox.log.list().filter(({ service }) => service === 'flags');
const reports = () => crashReports(sandbox).map(({ message, contexts }) => [message, contexts?.extra?.stage]);
/**
 * The async variant lets promises settle between timers, and act applies the state changes they
 * cause.
 */
const passSeconds = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/**
 * Holds each distinct array that Screen was given, compared by identity.
 */
const lists = new Set<unknown>();

function Screen() {
  const isBreakdownOn = useBooleanFlagValue(FeatureId.BILLING_SHOW_BILL_BREAKDOWN_BUTTON, false);
  const { value: amounts, variant } = useFlagDetails(FeatureId.CASHBACK_TOP_UP_QUICK_ACTIONS, '');
  const categories = useObjectFlagValue<string[]>('messenger_categories' as FeatureId, []);
  lists.add(categories);
  // With the defaults this is "default  undefined ", with two spaces around the empty amounts and
  // one at the end. findByText trims and collapses spaces, so it looks for "default undefined",
  // while shown() needs the exact text.
  return `${isBreakdownOn ? 'breakdown' : 'default'} ${amounts} ${variant} ${categories.join()}`;
}

const start = () =>
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LoggedInFeatureFlagsProvider>
        <Screen />
      </LoggedInFeatureFlagsProvider>
    </SafeAreaProvider>,
  );
const shown = () => document.body.textContent;

beforeAll(() => void initSentry(beforeSend));
// Flags left in storage would let the next test open without its loading phase.
beforeEach(() => {
  localStorage.clear();
  lists.clear();
});
// Real timers come first, so that the log-out can't get stuck on a clock that no one advances.
afterEach(async () => {
  jest.useRealTimers();
  await act(logout);
  phone.reset();
});

it("shows the screens with the customer's flags", async () => {
  logIn(sandbox);
  start();
  expect(shown()).toBe('Loading features...');
  expect(store.get(isFeatureFlagsReadyAtom)).toBe(false);
  await screen.findByText('breakdown 10,20,50 a');
  expect(store.get(isFeatureFlagsReadyAtom)).toBe(true);
  // The list must stay the same array from one drawing to the next, or effects that depend on it
  // would run again.
  expect(lists.size).toBe(1);
  expect(asked().map(({ body }) => body)).toEqual([
    {
      application: 'native',
      context: {
        'customer.id': 'acc-1001',
        'customer.account.number': '40071234',
        lastDigitOfAccount: '4',
        appVersion: '1.0.0',
        mobileOS: 'android',
        targetingKey: '40071234',
      },
    },
  ]);

  // The stored flags contain the account number, so the log-out has to remove them.
  expect(JSON.stringify(localStorage)).toContain('40071234');
  await act(logout);
  expect(store.get(isFeatureFlagsReadyAtom)).toBe(false);
  expect(JSON.stringify(localStorage)).not.toContain('40071234');
});

it('uses the default if a flag has the wrong type', async () => {
  setFlags(sandbox.world, { cashback_top_up_quick_actions: 10, messenger_categories: { HOME: true } });
  logIn(sandbox);
  start();
  // The number and the object are replaced by the defaults '' and [], while the breakdown flag,
  // which has the right type, still counts.
  await screen.findByText('breakdown undefined');
});

it.each(['drop', 'garbage', 'status'])(
  'opens with the default flags when the flag service fails: %s',
  async (kind) => {
    breakService(kind);
    logIn(sandbox);
    start();
    await screen.findByText('default undefined');
    await waitFor(() =>
      expect(reports()).toEqual([
        [
          expect.stringContaining('LoggedInFeatureFlagsProvider: '),
          'LoggedInFeatureFlagsProvider -> setProviderAndWait',
        ],
      ]),
    );
  },
);

// The clock reads 4.9 s, then 5.1 s, just past the limit, and at last 8.1 s, just after the slow
// response.
it('opens with the default flags after five seconds, and applies a later response', async () => {
  jest.useFakeTimers();
  breakService('slow');
  logIn(sandbox);
  start();
  await passSeconds(4.9);
  expect(shown()).toBe('Loading features...');
  await passSeconds(0.2);
  expect(shown()).toBe('default  undefined ');
  await passSeconds(3);
  expect(shown()).toBe('breakdown 10,20,50 a ');
});

it('opens at once with the same customer’s stored flags, and reports a failed request', async () => {
  logIn(sandbox);
  // The first mount ends before its flags arrive. Its cleanup must not disturb the provider of the
  // second.
  start().unmount();
  const first = start();
  await screen.findByText('breakdown 10,20,50 a');
  first.unmount();

  breakService('drop');
  start();
  expect(shown()).toBe('breakdown 10,20,50 a ');
  await waitFor(() => expect(reports()).toHaveLength(1));
  // With stored flags the children are there already, so the failure comes through the provider's
  // error events and not through the wait for it.
  expect(reports()[0]![1]).toBe('LoggedInFeatureFlagsProvider -> onError');

  // The new account id is the component's key, so a fresh provider is set up. This customer has no
  // stored flags and the service is still down, which leaves the defaults.
  act(() => store.set(accountAtom, { accountId: 'acc-1002', accountNumber: '40079002' }));
  await screen.findByText('default undefined');
});

it('if the account can’t be fetched, the customer can retry or log out', async () => {
  // Two errors cover the first attempt and the retry. The fetch after the second login succeeds.
  sandbox.faults.add({ operation: 'WhoAmI', kind: 'error', times: 2 });
  logIn(sandbox);
  // Logged in but without an account, the provider shows UnknownAccount.
  store.set(accountAtom, defaultAccountState);
  const { unmount } = start();
  expect(shown()).toBe('Loading features...');
  fireEvent.click(await screen.findByTestId(TEST.RETRY));
  expect(shown()).toBe('Loading features...');
  fireEvent.click(await screen.findByTestId(TEST.LOG_OUT));
  expect(store.get(isLoggedInAtom)).toBe(false);
  unmount();

  logIn(sandbox);
  store.set(accountAtom, defaultAccountState);
  start();
  await screen.findByText('breakdown 10,20,50 a');
});

it('sends a new request with each retry, even if an earlier one is still waiting', async () => {
  jest.useFakeTimers();
  // The first request never gets an answer, and at 5.1 s the attempt counts as failed. If the
  // retry shared that request, it would hang as well.
  sandbox.faults.add({ operation: 'WhoAmI', kind: 'never', times: 1 });
  logIn(sandbox);
  store.set(accountAtom, defaultAccountState);
  start();
  await passSeconds(5.1);
  fireEvent.click(screen.getByTestId(TEST.RETRY));
  await passSeconds(0.1);
  expect(shown()).toBe('breakdown 10,20,50 a ');
});

it('shows logged-out screens and components with a flag domain of their own without waiting for flags', async () => {
  setFlags(sandbox.world, { messenger_categories: ['HOME'] });
  breakService('slow');
  const Banner = withFeatureFlagProvider(Screen, 'alertBanner');
  jest.useFakeTimers();
  render(
    <LoggedOutFeatureFlagsProvider>
      <Screen />
      <Banner />
    </LoggedOutFeatureFlagsProvider>,
  );
  // Both components draw their defaults at once, and their texts follow each other without a gap.
  expect(shown()).toBe('default  undefined default  undefined ');
  await passSeconds(8.1);
  expect(shown()).toBe('default  undefined HOMEdefault  undefined HOME');
});

it('fetches the flags of such a component again after a failure', async () => {
  setFlags(sandbox.world, { messenger_categories: ['HOME'] });
  // The fault applies to one request, so the second mount gets its flags, provided that it asks
  // again and doesn't keep the failed result.
  sandbox.faults.add({ path: '/flags', kind: 'drop', times: 1 });
  const Banner = withFeatureFlagProvider(Screen, 'minAppVersion');
  const { unmount } = render(<Banner />);
  await settled();
  expect(asked()).toHaveLength(1);
  unmount();
  render(<Banner />);
  await screen.findByText(/HOME/);
});
