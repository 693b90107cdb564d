/*
 * Runs the whole app against a sandbox of the services and drives the security check as a customer
 * would, by labels and visible texts. The home screen shows two cards whose query may need a code,
 * so logging in is enough to open the check. Tests then compare the screen, the navigation state
 * and the sandbox's log of requests. Faults make a request fail, or hold its answer back until the
 * test lets it go, which fixes the order of events in the races with a log-out. One table at the
 * end of the file's middle part tests the input field alone.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { showOnHome } from '@tests/support/homeScreen';
import { loadWholeApp } from '@tests/support/loadWholeApp';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { contactData } from '@sandbox/identity/contact';
import { oneTimeCodes } from '@sandbox/identity/oneTimeCodes';
import { sessions } from '@sandbox/identity/sessions';
import { useGetAccountDetailsQuery } from '@/shell/account/getAccountDetails.generated';
import { client } from '@/core/graphql/client';
import { Callbacks, RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { App } from '@/shell/App';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { accessTokenAtom } from '@/core/session/state/auth';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';
import { ResponseHandler } from '@/components/response-handler';
import { OTPInput } from './OTPInput';

const sandbox = testSandbox();
loadWholeApp();
/**
 * GraphQL requests are found by operation name and the others by path, such as '/otp/issue'.
 */
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name);
/**
 * Relies on the newest message coming first, as tests enter this code after a resend. Throws if no
 * message has been sent.
 */
const latestCode = () => /\d{6}/.exec(oneTimeCodes(sandbox.world).textMessages[0]!.text)![0];
const customer = (firstName: string) => sandbox.world.customers.find((one) => one.firstName === firstName)!;

const press = async (label: string) => {
  // The front screen's button comes last in the page.
  const button = (await screen.findAllByText(label)).at(-1)!;
  await act(async () => fireEvent.click(button));
};
/**
 * Sets the whole code in one change, then presses the button, which is enabled only with six
 * digits.
 */
const enter = async (code: string) => {
  const input = await screen.findByLabelText('Security code');
  fireEvent.change(input, { target: { value: code } });
  await press('Submit code');
};
const isAsked = () => RootNavigation.getCurrentRoute()?.name === 'OTPRequest';
/**
 * Counts the root's own routes, so a second check stacked on the first would give 2. The current
 * route, in contrast, can be a nested one.
 */
const timesAsked = () =>
  RootNavigation.getRootState()!.routes.filter(({ name }) => name === 'OTPRequest').length;

/**
 * Asks the network even if the cache has the account, so that each test's cards can meet a
 * refusal.
 */
function Card() {
  const account = useGetAccountDetailsQuery({ fetchPolicy: 'network-only' });
  return (
    <>
      <ResponseHandler data={account}>
        <p>Account {account.data?.account.accountNumber}</p>
      </ResponseHandler>
    </>
  );
}

/**
 * Two users of the same query show that one check serves both, and that both get their data
 * afterwards.
 */
function Cards() {
  return (
    <>
      <Card />
      <Card />
      <button onClick={() => void client.refetchQueries({ include: ['GetAccountDetails'] })}>Refresh</button>
    </>
  );
}

/**
 * Logs in before the app is rendered, so the cards' first queries already belong to this customer.
 */
async function start(firstName = 'Sam') {
  logIn(sandbox, customer(firstName));
  render(<App />);
}

beforeAll(() => showOnHome(Cards));
beforeEach(() => phone.set({ deviceLock: 'none' }));
// Ends the session, so the next test can log in as somebody else.
afterEach(() => act(logout));

/**
 * Avoids a chance hit: if the code sent is 123456, it gives 654321.
 */
const wrongCode = () => (latestCode() === '123456' ? '654321' : '123456');

test('One code answers all queries that need one, and after a wrong code another can be entered', async () => {
  await start();
  await press('Get code');
  expect(timesAsked()).toBe(1);

  await enter(wrongCode());
  await screen.findByText('Submitted code is incorrect.');
  await press('Ok');
  expect(isAsked()).toBe(true);

  await enter(latestCode());
  await waitFor(() => expect(screen.getAllByText('Account 40076118')).toHaveLength(2));
  expect(isAsked()).toBe(false);
});

test('The right code is accepted with an expired access token, and the session goes on', async () => {
  await start();
  await press('Get code');
  // Comes after the code was sent, so submitting it is the first request to meet the expired
  // token.
  sessions(sandbox.world).expireAll();
  await enter(latestCode());
  await waitFor(() => expect(screen.getAllByText('Account 40076118')).toHaveLength(2));
  // Shows that the tokens received for the code can themselves be refreshed; throwErrors lets a
  // failure fail the test.
  await act(() => refreshTokens({ throwErrors: true }));
});

test('After the customer has closed the security check, it opens again only when they press "Try again"', async () => {
  await start();
  await screen.findByText('Get code');
  phone.set({ skippedMinutes: 1 });
  // Counted before the check is closed, so a query repeated by closing it would show up as a
  // difference.
  const before = sent('GetAccountDetails').length;
  await act(async () => fireEvent.click(screen.getByLabelText('Close')));
  expect(isAsked()).toBe(false);
  await settled();
  expect(sent('GetAccountDetails')).toHaveLength(before);
  await press('Try again');
  await waitFor(() => expect(isAsked()).toBe(true));
});

test('A refetch that needs a code keeps the old data on screen, and is repeated after the code', async () => {
  await start('Alex');
  await screen.findAllByText('Account 40071234');
  const onInitialised = jest.fn();
  const params = {
    title: 'Update mobile',
    journey: 'mobile update',
    onInitialised: Callbacks.store('Code-callback', onInitialised),
  };
  act(() => RootNavigation.open('OTPRequest', params));
  // Has no `times`, so every such query is refused until the faults are cleared below.
  sandbox.faults.add({ operation: 'GetAccountDetails', kind: 'error', message: 'SCA is required' });
  await press('Refresh');
  // The refusal is a GraphQL error inside a response with status 200, not a failed request.
  await waitFor(() => expect(sent('GetAccountDetails').at(-1)!.status).toBe(200));
  // The security check that is already open keeps its parameters.
  expect(timesAsked()).toBe(1);
  expect(RootNavigation.getCurrentRoute()!.params).toEqual(params);

  await press('Get code');
  await press('Resend code');
  await waitFor(() => expect(oneTimeCodes(sandbox.world).textMessages).toHaveLength(2));
  // Once for "Get code" and once for "Resend code", although the stored callback can be fetched
  // from the store only once.
  expect(onInitialised).toHaveBeenCalledTimes(2);
  sandbox.faults.clear();
  const before = sent('GetAccountDetails').length;
  await enter(latestCode());
  await waitFor(() => expect(isAsked()).toBe(false));
  expect(sent('GetAccountDetails').length).toBeGreaterThan(before);
  expect(screen.getAllByText('Account 40071234')).toHaveLength(2);
});

test('After too many wrong codes the right one no longer works, but a new one does', async () => {
  await start();
  await press('Get code');
  const wrong = wrongCode();
  // Five wrong codes use up the sent one. The sixth entry is right but gets the general message,
  // which means that its error isn't the one isWrongCode recognises.
  for (let tries = 0; tries < 5; tries += 1) {
    await enter(wrong);
    await screen.findByText('Submitted code is incorrect.');
    await press('Ok');
  }
  await enter(latestCode());
  await screen.findByText('Some unexpected error occurred. Please try again later.');
  await press('Ok');
  await press('Resend code');
  await waitFor(() => expect(sent('/otp/issue')).toHaveLength(2));
  await enter(latestCode());
  await screen.findAllByText('Account 40076118');
});

test('A failed look-up of the mobile number can be repeated, and a code that can’t be sent shows an error', async () => {
  // Fails only the first look-up, so that "Try again" succeeds.
  sandbox.faults.add({ operation: 'GetObfuscatedCustomerMobile', kind: 'error', times: 1 });
  await start();
  await screen.findByText("We couldn't look up your mobile number.");
  await press('Try again');
  // Either fault must end in the alert and leave the first step open, which is why "Get code" can
  // be pressed again each time.
  for (const kind of ['status', 'garbage']) {
    sandbox.faults.add({ path: '/otp/issue', kind, times: 1 });
    await press('Get code');
    await screen.findByText('Oops');
    await press('Ok');
  }
  await press('Get code');
  await screen.findByLabelText('Security code');
});

test('A customer without a mobile number is asked for one first, and can go back without it', async () => {
  await start('Priya');
  await screen.findByText(/We don't have your mobile number yet/);
  await press('Update mobile & get code');
  expect(RootNavigation.getCurrentRoute()!.name).toBe('SettingsMobileUpdate');
  // Leaves without a number. The check must still be there, and its button must start the update
  // again.
  act(() => RootNavigation.goBack());
  expect(isAsked()).toBe(true);

  await press('Update mobile & get code');
  // Changes the number at the service directly, in place of filling in the form.
  contactData(sandbox.world, customer('Priya')).mobile = '07700 900321';
  // The parameter is a key to a stored callback. Executing it plays the part of a finished update.
  const { onUpdated } = RootNavigation.getCurrentRoute()!.params as { onUpdated: string };
  act(() => RootNavigation.open('ProcessingMobileUpdate'));
  // Holds the second look-up back, so the code is sent while the app doesn't know the number yet.
  // The text first says "your mobile", then ********321: eight of the eleven digits are masked.
  const letGo = sandbox.faults.hold('GetObfuscatedCustomerMobile');
  await act(async () => Callbacks.execute(onUpdated)());
  await screen.findByText('A text message with your secure code has just been sent to your mobile.');
  letGo();
  await screen.findByText('A text message with your secure code has just been sent to ********321.');
  await press('Resend code');
  // One message was sent after the update and one by the resend.
  await waitFor(() => expect(oneTimeCodes(sandbox.world).textMessages).toHaveLength(2));
  await enter(latestCode());
  await screen.findAllByText('Account 40078225');
});

test('A mobile number that is saved after the customer left the security check moves them nowhere', async () => {
  await start('Priya');
  await press('Update mobile & get code');
  const { onUpdated } = RootNavigation.getCurrentRoute()!.params as { onUpdated: string };
  act(() => RootNavigation.open('ProcessingMobileUpdate', { isLoading: true }));
  await screen.findByText('Updating mobile number');
  await act(async () => fireEvent.click(screen.getAllByLabelText('Close').at(-1)!));
  // Reports the saved number only after the customer has closed the screens. It must neither open
  // a screen nor request a code.
  await act(async () => Callbacks.execute(onUpdated)());
  expect(RootNavigation.getRootState()!.routes.map(({ name }) => name)).toEqual(['Root']);
  expect(RootNavigation.getCurrentRoute()!.name).toBe('Settings');
  expect(sent('/otp/issue')).toHaveLength(0);
});

test('The answer to a code that comes after the log-out only ends its session', async () => {
  await start();
  await press('Get code');
  const letGo = sandbox.faults.hold('/otp/verify');
  // The log-out fails at the service, so it still accepts the code.
  sandbox.faults.add({ path: '/logout', kind: 'status', times: 1 });
  await enter(latestCode());
  await act(logout);
  const next = await act(async () => logIn(sandbox, customer('Alex')));
  letGo();
  await settled();
  // The service did accept the code, so the app received tokens for Sam while Alex was logged in.
  // submitOneTimePassword must end that session instead of keeping its tokens.
  expect(sent('/otp/verify')[0]!.status).toBe(200);
  expect(store.get(accessTokenAtom)).toBe(next.access_token);
  expect(new Set(sessions(sandbox.world).customers())).toEqual(new Set([customer('Alex')]));
});

test('A request that is refused after the log-out isn’t sent again for the next customer', async () => {
  await start();
  await screen.findByText('Get code');
  // Makes the service refuse the held request with 401. Sending it again with the next customer's
  // tokens would text a code to Alex.
  sessions(sandbox.world).expireAll();
  const letGo = sandbox.faults.hold('/otp/issue');
  await press('Get code');
  await waitFor(() => expect(sent('/otp/issue')).toHaveLength(1));
  await act(logout);
  await act(async () => logIn(sandbox, customer('Alex')));
  letGo();
  await settled();
  // Exactly one entry: the refused request, with no repeat after it.
  expect(sent('/otp/issue')).toMatchObject([{ status: 401 }]);
  expect(oneTimeCodes(sandbox.world).textMessages).toEqual([]);
});

// Columns: name, current value, new text and expected call. Undefined means that onChangeText
// isn't called, while '' is a real call that empties the field. In a paste over a whole code,
// 123456654321 keeps its last six digits.
test.each([
  ['typed', '12', '123', '123'],
  ['pasted', '', '123456', '123456'],
  ['pasted over a whole code', '123456', '123456654321', '654321'],
  ['one digit too many', '123456', '1234567', undefined],
  ['no digit', '12', '12a', undefined],
  ['deleted', '1', '', ''],
])('The field takes a code that is %s', (_, value, text, expected) => {
  const onChangeText = jest.fn();
  render(<OTPInput value={value} onChangeText={onChangeText} />);
  fireEvent.change(screen.getByTestId('otp-input'), { target: { value: text } });
  expect(onChangeText.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
});

test('A hasty second press on "Resend code" requests no second code, even if the first has been sent', async () => {
  await start();
  await press('Get code');
  // Drops the first code's request, so the counts below start with the resend.
  sandbox.log.clear();
  await press('Resend code');
  await waitFor(() => expect(sent('/otp/issue')).toHaveLength(1));
  // The request is already logged, but issue stays pending for another 900 ms after its answer. A
  // press in that time must send nothing; once the label is back, a press counts again.
  await press('Resending code...');
  await act(settled);
  expect(sent('/otp/issue')).toHaveLength(1);
  await press('Resend code');
  await waitFor(() => expect(sent('/otp/issue')).toHaveLength(2));
});
