/*
 * Renders pages with queries inside a navigator, against a sandbox whose faults and held answers
 * decide what each query gets, and checks what `ResponseHandler` shows. `open` mounts the app on a
 * chosen screen, `fail` adds a fault for `WhoAmI`, and `sent` counts its requests in the log. A
 * fault or a hold has to be in place before the request that it should meet. The phone's
 * connection and skipped time are shared by the tests, so they are put back after each one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { AccessibilityInfo, Button, TextInput } from 'react-native';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { navigationRef, RootNavigation } from '@/core/navigation';
import { useGetDashboardServicesQuery } from '@/core/graphql/services.generated';
import { phone } from '@/core/platform/phone-panel/phone';
import { useWhoAmIQuery } from '@/core/session/account/whoAmI.generated';
import { logout } from '@/core/session/logout';
import { useRecovery } from '@/shell/useRecovery';
import { ResponseHandler } from '.';

const sandbox = testSandbox();
const sent = () => sandbox.log.list().filter(({ name }) => name === 'WhoAmI').length;
/**
 * With `times: 1` a single request fails and the next one gets through. Without `times` the
 * requests go on failing until `faults.clear()`.
 */
const fail = (fault: object) => sandbox.faults.add({ operation: 'WhoAmI', ...fault });
const press = (name: string | RegExp) => fireEvent.click(screen.getByText(name));

type Options = Parameters<typeof useWhoAmIQuery>[0];
/** A page with a field, whose text is lost if the page is mounted again. */
function Page(options: Options) {
  const result = useWhoAmIQuery(options);
  return (
    <ResponseHandler data={result} title="Loading your account">
      <Button title="Refresh" onPress={() => void result.refetch().catch(() => {})} />
      <TextInput aria-label={`Amount for ${result.data?.whoAmI.principal.customer?.accountID}`} />
    </ResponseHandler>
  );
}

/**
 * Runs `useRecovery` around the navigator. The tests of a returning connection and of a return to
 * a screen expect a new request without a press on "Try again".
 */
function App({ children }: PropsWithChildren) {
  useRecovery();
  return <NavigationContainer ref={navigationRef}>{children}</NavigationContainer>;
}

/**
 * The body needs the data of both queries, so "Everything" appears only when both have loaded.
 */
function PageOfTwo() {
  const account = useWhoAmIQuery();
  const services = useGetDashboardServicesQuery({ variables: { accountId: 'acc-1001' } });
  return <ResponseHandler data={[account, services]}>Everything</ResponseHandler>;
}

const Stack = createNativeStackNavigator();

/**
 * `options` reach the query of the "Account" screen only; `first` picks the screen to start on.
 */
const open = (options?: Options, first = 'Account') =>
  render(
    <App>
      <Stack.Navigator initialRouteName={first}>
        <Stack.Screen name="Account">{() => <Page {...options} />}</Stack.Screen>
        <Stack.Screen name="Two" component={PageOfTwo} />
        <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
        <Stack.Screen name="OTPRequest">{() => 'Enter your code'}</Stack.Screen>
      </Stack.Navigator>
    </App>,
  );

/**
 * The label contains the account id from the answer, so finding the field also proves that the
 * data has come.
 */
const field = () => screen.findByLabelText<HTMLInputElement>('Amount for acc-1001');

beforeEach(() => {
  jest.spyOn(console, 'log').mockReturnValue();
  logIn(sandbox);
});
afterEach(async () => {
  phone.set({ isOffline: false });
  // Goes before the reset of the skipped minutes, since one test mocks `fetch` to add to them with
  // each request.
  jest.restoreAllMocks();
  phone.set({ skippedMinutes: 0 });
  await act(logout);
});

test.each([
  { name: 'an error', fault: { kind: 'error' } },
  { name: 'an HTTP failure', fault: { kind: 'status', status: 503 } },
  { name: 'a dropped connection', fault: { kind: 'drop' } },
  { name: 'a body that is not JSON', fault: { kind: 'garbage' } },
])('after $name the customer can try again', async ({ fault }) => {
  fail({ ...fault, times: 1 });
  open();
  expect(screen.getByText('Loading your account')).toBeTruthy();
  await screen.findByText('Sorry, something went wrong');
  // Held before the press, so that the second request stays open while the loader is checked.
  const letGo = sandbox.faults.hold('WhoAmI');
  press('Try again');
  // There is no data yet, so an empty page would be wrong.
  await screen.findByText('Loading your account');
  expect(screen.queryByRole('textbox')).toBeNull();
  letGo();
  await field();
});

test('the loader stays until a slow answer has come', async () => {
  const letGo = sandbox.faults.hold('WhoAmI');
  open();
  await settled();
  expect(screen.getByText('Loading your account')).toBeTruthy();
  letGo();
  await field();
  expect(screen.queryByText('Loading your account')).toBeNull();
});

test('what a customer has typed survives a refetch, also a failed one', async () => {
  open();
  fireEvent.change(await field(), { target: { value: '12.40' } });
  // The last fault is a refusal until a code is entered. Even that may not replace a body that is
  // already shown.
  for (const fault of [{ kind: 'drop' }, { kind: 'error' }, { kind: 'error', message: 'SCA is required' }]) {
    const before = sent();
    fail({ ...fault, times: 1 });
    press('Refresh');
    // Checked during the refetch and again after it has failed. A field that was mounted anew
    // would be empty.
    expect((await field()).value).toBe('12.40');
    await waitFor(() => expect(sent()).toBe(before + 1));
    await settled();
    expect((await field()).value).toBe('12.40');
  }
});

test('a skipped query counts as loaded', async () => {
  // A skipped query has no data, hence the "undefined" in the label, and yet the body shows.
  open({ skip: true });
  expect(screen.getByLabelText('Amount for undefined')).toBeTruthy();
  expect(sent()).toBe(0);
});

test('without a connection the customer is told so, and led to the settings', async () => {
  // Emptying `opened` makes the settings the only entry expected below.
  phone.set({ isOffline: true, opened: [] });
  fail({ kind: 'drop', times: 1 });
  open();
  await screen.findByText('Internet not reachable');
  press('Go to app settings');
  expect(phone.state.opened).toEqual(['settings']);
  // The fault was used up by the first request, so the one sent on reconnecting succeeds.
  act(() => phone.set({ isOffline: false }));
  await field();
});

test('a query that needs a one-time code waits for it', async () => {
  fail({ kind: 'error', message: 'SCA is required', times: 1 });
  open();
  await screen.findByText('Awaiting authorization...');
  // The code screen lies on top, but the page stays mounted beneath it, so its texts can still be
  // found and pressed.
  expect(navigationRef.getCurrentRoute()?.name).toBe('OTPRequest');
  press('Try again');
  await field();
});

test.each([
  ['a failure', undefined, 'Sorry, something went wrong'],
  ['a refusal', 'SCA is required', 'Awaiting authorization...'],
])('after %s one press repeats all queries of the page', async (_, message, text) => {
  const operations = ['WhoAmI', 'GetDashboardServices'];
  for (const operation of operations) sandbox.faults.add({ operation, kind: 'error', message, times: 1 });
  open({}, 'Two');
  await screen.findByText(text);
  press('Try again');
  await screen.findByText('Everything');
  // Two queries are sent twice each: once to fail and once after the single press, which makes 4.
  expect(sandbox.log.list().filter(({ name }) => operations.includes(name))).toHaveLength(4);
});

test('a failed query is sent again on the return to its screen, after a pause of three seconds', async () => {
  const leaveAndReturn = async () => {
    act(() => RootNavigation.open('Elsewhere'));
    act(() => RootNavigation.goBack());
    await settled();
  };
  fail({ kind: 'error' });
  open();
  await screen.findByText('Sorry, something went wrong');
  await leaveAndReturn();
  // No time has been skipped yet, so the pause still holds back a second request.
  expect(sent()).toBe(1);

  // 0.05 minutes are the three seconds of the pause.
  phone.set({ skippedMinutes: 0.05 });
  await leaveAndReturn();
  await waitFor(() => expect(sent()).toBe(2));
  await screen.findByText('Sorry, something went wrong');
  await leaveAndReturn();
  expect(sent()).toBe(2);

  sandbox.faults.clear();
  // The value is a total, not a step: 0.1 minutes are six seconds, three more than at the second
  // request.
  phone.set({ skippedMinutes: 0.1 });
  await leaveAndReturn();
  await field();
});

test('a server that fails slowly is not asked without end', async () => {
  fail({ kind: 'error' });
  // Kept before the spy replaces it, or the mock would call itself for ever.
  const answer = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation((...request) => {
    // Each request takes 0.1 minutes, or six seconds, so the pause is over before the failure
    // arrives and can't be what stops the repeats.
    phone.set({ skippedMinutes: phone.state.skippedMinutes + 0.1 });
    return answer(...request);
  });
  open();
  await waitFor(() => expect(sent()).toBe(2));
  await settled();
  expect(sent()).toBe(2);
  expect(screen.getByText('Sorry, something went wrong')).toBeTruthy();
});

test.each([
  ['a slow answer', true, false, ['Loading your account']],
  ['a quick answer', false, false, []],
  ['a slow answer behind another screen', true, true, []],
])('phones announce the loader of a slow answer only: %s', async (_, isSlow, isCovered, expected) => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const letGo = isSlow ? sandbox.faults.hold('WhoAmI') : undefined;
  open();
  // The loader is covered while its query still waits, so it must stay silent.
  if (isCovered) act(() => RootNavigation.open('Elsewhere'));
  if (isSlow) await settled();
  letGo?.();
  await field();
  // `flat` joins the arguments of all calls into one list of texts; an empty list means that
  // nothing was announced.
  expect(announce.mock.calls.flat()).toEqual(expected);
});
