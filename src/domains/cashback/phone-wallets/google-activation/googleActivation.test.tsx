/*
 * Tests the activation that Google Wallet starts, by rendering `GoogleWalletApp` on a simulated
 * phone with a sandbox for the API. `ask` puts a launch into the phone's state, and the tests then
 * press buttons and check the messages, the phone's wallet, its launch and the crash reports. A
 * launch that has become undefined means that the customer was sent back. `ask` has to run before
 * the render, since `useGoogleWalletActivity` reads the launch once, on mounting. Calls of
 * `phone.set` after `ask` override single parts of its setup.
 */
import { act, render, screen, waitFor, within } from '@testing-library/react';
import { setFlags } from '@sandbox/flags/service';
import { cardAccount } from '@sandbox/cashback/data';
import { issuerTokenId } from '@sandbox/cashback/phone-wallets/data';
import { sessions } from '@sandbox/identity/sessions';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { logIn } from '@tests/support/sandbox';
import { initSentry } from '@/core/crash';
import { phone, type PhoneState } from '@/core/platform/phone-panel/phone';
import { googleWallet } from '@/core/platform/phone-wallets';
import record from '@/core/record.json';
import { beforeSend } from '@/shell/crash/beforeSend';
import { GoogleWalletApp } from '@/shell/GoogleWalletApp';
import { PhoneWalletsRoutes } from '../routeNames';

const app = testApp();
// Uses the shell's own `beforeSend`, so the reports that the tests read have passed through it.
// `void` makes the hook return nothing that Jest would wait for.
beforeAll(() => void initSentry(beforeSend));

/**
 * A function, because it has to read the sandbox's world as it is at the time of the call.
 */
const alexCard = () => cardAccount(app.sandbox.world, app.sandbox.world.customers[0]!).wallets[0]!.cards[0]!;
/**
 * The counterpart of `decodeTokenData`. For example, `{}` becomes the JSON text `{}` and then
 * `e30=`.
 */
const tokenOf = (data: unknown) => Buffer.from(JSON.stringify(data)).toString('base64');

/** Plays a start by Google Wallet, which has the card and wants the cardholder verified. */
function ask(launch: PhoneState['googleWalletLaunch'] = {}) {
  // `launch` is spread last, so a test can replace single fields. A field that is given as
  // undefined also replaces the default: `{ token: undefined }` makes a launch without a token.
  // The `ë` in the name takes two bytes in UTF-8, so the decoding also meets a character beyond
  // ASCII.
  phone.set({
    deviceLock: 'fingerprint',
    devicePrompt: 'accepted',
    googleWallet: { [alexCard().id]: 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION' },
    googleWalletLaunch: {
      action: `${record.bundleId}.ACTIVATE_TOKEN`,
      caller: 'com.google.android.gms',
      token: tokenOf({ tokenUniqueReference: issuerTokenId(alexCard()), name: 'Zoë' }),
      ...launch,
    },
  });
}

test('a logged-out customer logs in, activates the card and returns to Google Wallet', async () => {
  ask();
  render(<GoogleWalletApp />);
  await app.pressText('Log in with password');
  await screen.findByTestId('auth-oAuth-login-screen');
  // `act` lets React apply the updates that follow from the login before the next query.
  await act(async () => void logIn(app.sandbox));
  await screen.findByText('Alex Morgan');
  await screen.findByText(`**** ${alexCard().number.slice(-4)}`);
  await app.pressText('Add card');
  await screen.findByText("You've added your card");
  expect(phone.state.googleWallet).toEqual({ [alexCard().id]: 'TOKEN_STATE_ACTIVE' });
  await app.pressText('Finish');
  // The button doesn't wait for the call that leaves this root, so the test has to.
  await waitFor(() => expect(phone.state.googleWalletLaunch).toBeUndefined());
});

test('the activation opens in front of the running app, which stays as it was', async () => {
  await app.open();
  await app.go('BroadbandServices');
  ask();
  // With a screen lock, the app would offer its app lock.
  phone.set({ deviceLock: 'none' });
  // A second root beside the running app. The queries go through its container, so that they can't
  // match something in the app behind it.
  const inFront = render(<GoogleWalletApp />);
  await within(inFront.container).findByText('Add card to Google Pay?');
  // The phone's back button has to end the launch as the buttons on the screen do, and must not
  // reach the navigation of the app behind.
  await act(async () => phone.pressBack());
  expect(phone.state.googleWalletLaunch).toBeUndefined();
  expect(app.route()).toBe('BroadbandServices');
  inFront.unmount();
  await act(async () => phone.set({ isAway: false }));

  // The app's navigation and flags still work.
  await app.go(PhoneWalletsRoutes.AddToGoogleOnboarding, {
    walletId: 'w',
    card: { id: 'c', last4Digits: '1234', holderDetails: { firstName: 'Alex', lastName: 'Morgan' } },
  });
  // `AddToGoogleWalletButton` renders nothing while its flag is off, so finding its label proves
  // the flag as well as the route.
  await screen.findByLabelText('Add to Google Pay');
});

test('if the session has expired, the login opens in front of the app', async () => {
  await app.open();
  ask();
  phone.set({ deviceLock: 'none' });
  // Revoked only after the app has opened, so the activation meets a session that has ended, not a
  // customer who never logged in.
  sessions(app.sandbox.world).revokeAll();
  const inFront = render(<GoogleWalletApp />);
  await within(inFront.container).findByText('Log in with password');
  await act(async () => void logIn(app.sandbox));
  await within(inFront.container).findByText('Add card to Google Pay?');
});

const says = { failure: 'Could not add card', other: 'Nothing to see here' };

// Each row holds a name, the changes to the launch, the expected message and the expected crash
// report. An empty report means that reports aren't checked. The first three rows fail the check
// of action and caller; the others get as far as `findCard`. `%%` isn't Base64, so decoding gives
// null, while `tokenOf(null)` decodes properly to the value null. Both end with the same error as
// data without a reference.
test.each<[string, PhoneState['googleWalletLaunch'], string, string]>([
  ['another action', { action: 'android.intent.action.VIEW' }, says.other, ''],
  ['another app', { caller: 'com.example.thief' }, says.other, ''],
  ['nobody', { caller: undefined }, says.other, ''],
  ['no data', { token: undefined }, says.failure, 'No Google Wallet token'],
  ['broken data', { token: '%%' }, says.failure, 'Invalid issuer token identifier'],
  ['data without a card', { token: tokenOf({}) }, says.failure, 'Invalid issuer token identifier'],
  ['data that is nothing', { token: tokenOf(null) }, says.failure, 'Invalid issuer token identifier'],
  [
    'the card of somebody else',
    { token: tokenOf({ tokenUniqueReference: 'token-of-somebody' }) },
    says.failure,
    'Could not find card to provision',
  ],
])(
  'a start by or with %s shows a message, from which a button leads back',
  async (_, launch, message, report) => {
    ask(launch);
    logIn(app.sandbox);
    render(<GoogleWalletApp />);
    await screen.findByText(message);
    if (report) {
      // The report arrives some time after the message. Until then the optional chain gives
      // undefined, and `waitFor` tries again.
      await waitFor(() => expect(crashReports(app.sandbox)[0]?.exception?.values?.[0]?.value).toBe(report));
    }
    // The two kinds of message have differently labelled buttons, and the pattern accepts either.
    await app.pressText(/^(OK|Back to Google Wallet)$/);
    await waitFor(() => expect(phone.state.googleWalletLaunch).toBeUndefined());
  },
);

test('a card that the API didn’t return yet is found at the next attempt', async () => {
  const { cards } = cardAccount(app.sandbox.world, app.sandbox.world.customers[0]!).wallets[0]!;
  ask();
  // `splice(0)` empties the sandbox's own array, so the API no longer finds the card. `ask` has to
  // come first, since it reads that card to build the token.
  const [card] = cards.splice(0);
  logIn(app.sandbox);
  const first = render(<GoogleWalletApp />);
  await screen.findByText(says.failure);
  first.unmount();
  // The same object goes back, so the token from `ask` still matches it. The second render finds
  // it because `findCard` queries with `network-only` and doesn't take the earlier empty answer
  // from the cache.
  cards.push(card!);
  render(<GoogleWalletApp />);
  await screen.findByText('Add card to Google Pay?');
});

test('if the flag is off, the screen says that there is nothing to do', async () => {
  // The launch itself is a valid one, so the message can only be due to the flag.
  setFlags(app.sandbox.world, { cashback_google_wallet: false });
  ask();
  logIn(app.sandbox);
  render(<GoogleWalletApp />);
  await screen.findByText(says.other);
});

test('a card that is already active is shown as added', async () => {
  ask();
  // Replaces the token state that `ask` has set, and leaves its launch in place.
  phone.set({ googleWallet: { [alexCard().id]: 'TOKEN_STATE_ACTIVE' } });
  logIn(app.sandbox);
  render(<GoogleWalletApp />);
  await screen.findByText('Card already added');
});

test('the card is activated only after the unlock prompt, and a failed activation shows an error', async () => {
  ask();
  logIn(app.sandbox);
  render(<GoogleWalletApp />);
  // A refused prompt shows an alert and leads back to `Status.ready`, so the same screen can be
  // accepted again below.
  phone.set({ devicePrompt: 'refused' });
  await app.pressText('Add card');
  await screen.findByText('Could not authenticate. Please try again.');
  await app.pressText('Ok');

  phone.set({ devicePrompt: 'accepted' });
  // Fails the last step, after the prompt and the activation code have succeeded. The card must
  // then still be waiting for verification.
  const activate = jest.spyOn(googleWallet, 'activateGoogleWalletCard').mockRejectedValue(new Error('No'));
  await app.pressText('Add card');
  await screen.findByText(says.failure);
  activate.mockRestore();
  expect(phone.state.googleWallet).toEqual({ [alexCard().id]: 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION' });
});

test('after cancelling, the customer can call, and no card is added', async () => {
  ask();
  logIn(app.sandbox);
  render(<GoogleWalletApp />);
  // Unlike a refused prompt, a cancelled one ends the request with `Status.cancelled`.
  phone.set({ devicePrompt: 'cancelled' });
  await app.pressText('Add card');
  await screen.findByText('Google Pay cancelled');
  jest.spyOn(window, 'open').mockReturnValue(null);
  await app.pressText('Call us');
  await waitFor(() => expect(phone.state.opened.at(-1)).toMatch(/\/help\/article\//));
  // The call must not close the screen, so that the customer can still finish from there.
  await screen.findByText('Google Pay cancelled');
});
