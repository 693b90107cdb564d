/*
 * Tests the password check in two settings: the PasswordVerification component rendered alone with
 * mock callbacks, and the screen opened by navigation inside the whole app. A simulated phone
 * decides how the unlock prompt ends, and a sandbox answers the requests, logs them and can make
 * them fail or wait. Each test starts logged in and ends with a log-out, so no session carries
 * over to the next one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { sessions } from '@sandbox/identity/sessions';
import { loadWholeApp } from '@tests/support/loadWholeApp';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { Callbacks, RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { App } from '@/shell/App';
import { logout } from '@/core/session/logout';
import { PasswordVerification } from './PasswordVerification';

const sandbox = testSandbox();
loadWholeApp();

// The reset comes before the new setting, so a prompt outcome chosen by one test can't reach the
// next. The fingerprint lock is the default here; the second group replaces it.
beforeEach(() => {
  phone.reset();
  phone.set({ deviceLock: 'fingerprint' });
  logIn(sandbox);
});
afterEach(() => act(logout));

/**
 * Waits for the label to appear, then clicks inside an async act, so that updates started by the
 * click are applied before the test goes on.
 */
const press = async (label: string) => {
  const button = await screen.findByText(label);
  await act(async () => fireEvent.click(button));
};

describe('Inside a screen', () => {
  // Shared by the tests of this group, so the calls must be cleared before each one for the counts
  // to be right.
  const heard = { onCancel: jest.fn(), onFailed: jest.fn(), onSuccess: jest.fn() };
  // The component is rendered without the app, so the test itself has to supply the safe area
  // provider.
  const open = () =>
    render(<PasswordVerification message="Confirm your account password." {...heard} />, {
      wrapper: SafeAreaProvider,
    });
  const tryPassword = async (password: string) => {
    fireEvent.change(screen.getByLabelText('Account password'), { target: { value: password } });
    await press('Confirm');
  };
  const hasError = () => screen.queryByText('The password you entered is incorrect.') !== null;

  beforeEach(() => jest.clearAllMocks());

  test('A successful unlock prompt of the phone is enough', async () => {
    phone.set({ devicePrompt: 'accepted' });
    open();
    await waitFor(() => expect(heard.onSuccess).toHaveBeenCalledTimes(1));
    // An empty log shows that the prompt alone was enough and no password check was sent.
    expect(sandbox.log.list()).toEqual([]);
  });

  // The component treats just "accepted" as success. These three outcomes must all remove the
  // overlay and leave the form usable, without counting as a failed password.
  test.each(['refused', 'cancelled', 'broken'] as const)(
    'After an unlock prompt that was %s, the customer can enter the password',
    async (devicePrompt) => {
      phone.set({ devicePrompt });
      open();
      await act(async () => {});
      // An empty password isn't sent.
      await press('Confirm');
      expect(sandbox.log.list()).toEqual([]);
      await tryPassword('wrong');
      await waitFor(() => expect(hasError()).toBe(true));
      await tryPassword('sandbox');
      await waitFor(() => expect(heard.onSuccess).toHaveBeenCalledTimes(1));
      // The error of the first attempt must be gone after the right password.
      expect(hasError()).toBe(false);
    },
  );

  test('After the third failure, a message says so and the form closes', async () => {
    phone.set({ devicePrompt: 'cancelled' });
    open();
    await act(async () => {});
    // Makes the next check fail once, so even the right password counts as a failed attempt. The
    // count then runs 1 for "sandbox", 2 for "wrong" and 3 for "wrong again", which brings up the
    // message.
    sandbox.faults.add({ path: '/validate/credentials', kind: 'status', times: 1 });
    for (const password of ['sandbox', 'wrong']) {
      await tryPassword(password);
      await waitFor(() => expect(hasError()).toBe(true));
    }
    await tryPassword('wrong again');
    await screen.findByText('Password attempts exceeded');
    // The callback waits for the customer to close the message; using up the attempts isn't
    // enough.
    expect(heard.onFailed).not.toHaveBeenCalled();
    await press('OK');
    expect(heard.onFailed).toHaveBeenCalledTimes(1);
  });
});

describe('As a screen of its own', () => {
  const onVerified = jest.fn();
  const onError = jest.fn();

  async function open() {
    jest.clearAllMocks();
    phone.set({ deviceLock: 'none' });
    render(<App />);
    await screen.findByTestId('navigation-tab-Home');
    // Navigation gets ids instead of functions: Callbacks.store keeps each mock and returns the id
    // under which the screen finds it.
    act(() =>
      RootNavigation.open('PasswordVerification', {
        onVerified: Callbacks.store('Verification-callback', onVerified),
        onError: Callbacks.store('Error-callback', onError),
      }),
    );
  }
  const tryPassword = async (password: string) => {
    const field = await screen.findByLabelText('Your password');
    await act(async () => fireEvent.change(field, { target: { value: password } }));
    await press('Confirm');
  };

  test('After a wrong password the right one can be entered, and calls the screen’s callback', async () => {
    await open();
    await tryPassword('wrong');
    await screen.findByText('The password you entered is incorrect. Please try again.');
    await press('Ok');
    expect(onError).toHaveBeenCalledTimes(1);

    // The password is right this time but the service fails, so the text must be the general one,
    // not the one about a wrong password.
    sandbox.faults.add({ path: '/validate/credentials', kind: 'status', times: 1 });
    await tryPassword('sandbox');
    await screen.findByText('Some unexpected error occurred. Please try again later.');
    await press('Ok');

    await tryPassword('sandbox');
    await waitFor(() => expect(onVerified).toHaveBeenCalledTimes(1));
  });

  test('The right password is accepted with an expired access token', async () => {
    await open();
    // The expired token must not be mistaken for a wrong password: the check still succeeds and
    // onError stays silent.
    sessions(sandbox.world).expireAll();
    await tryPassword('sandbox');
    await waitFor(() => expect(onVerified).toHaveBeenCalledTimes(1));
    expect(onError).not.toHaveBeenCalled();
  });

  test('If the customer goes back before the answer comes, nothing is called', async () => {
    await open();
    // Holds back the answer until letGo is called, so that going back surely happens first.
    const letGo = sandbox.faults.hold('/validate/credentials');
    await tryPassword('sandbox');
    act(() => RootNavigation.goBack());
    letGo();
    await settled();
    const check = sandbox.log.list().find(({ name }) => name === '/validate/credentials');
    // Proves that the password was accepted. The callback is therefore silent because the customer
    // left, not because the check failed.
    expect(check!.status).toBe(200);
    expect(onVerified).not.toHaveBeenCalled();
  });
});
