/*
 * Tests the Apple Wallet extension against the sandbox's services and a simulated phone. The first
 * group calls the handler directly and renders `NonUIExtension` to see when it is registered, and
 * the second goes through the screen of `UIExtension`. Before each test the phone is reset and a
 * customer's tokens and account are stored as the app would share them, while the app itself stays
 * logged out.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { setFlags } from '@sandbox/flags/service';
import { sessions } from '@sandbox/identity/sessions';
import { crashReports } from '@tests/support/crashReports';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { initSentry } from '@/core/crash';
import { phone } from '@/core/platform/phone-panel/phone';
import { appleWallet } from '@/core/platform/phone-wallets';
import { sharedStore } from '@/core/platform/shared-storage';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { resetGroupTokens, setGroupTokens } from '@/core/session/tokens/identity';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';
import { IssuerExtensionHandler as handler } from './IssuerExtensionHandler';
import { NonUIExtension } from './NonUIExtension';
import { beforeSend, FeatureFlagsProvider, SentryProvider } from './providers';
import { UIExtension } from './UIExtension';

const sandbox = testSandbox();
// Reports pass through the extension's own `beforeSend`, which is what adds the `hasAccessToken`
// that the failure test looks for.
beforeAll(() => void initSentry(beforeSend));

/** The customer whose wallet has two cardholders. */
const jack = () => sandbox.world.customers.find(({ firstName }) => firstName === 'Jack')!;
const cards = () => cardAccount(sandbox.world, jack()).wallets[0]!.cards;
/**
 * The last four digits of the card at this index, which is how the handler asks Apple Wallet
 * whether it has a card.
 */
const suffix = (place: number) => cards()[place]!.number.slice(-4);

/** Stores what the app shares with the extension: the tokens and the account. */
async function share() {
  const tokens = sessions(sandbox.world).logIn(jack());
  await setGroupTokens({ accessToken: tokens.access_token, refreshToken: tokens.refresh_token });
  const account = { accountId: jack().id, accountNumber: jack().accountNumber };
  sharedStore().write('account', JSON.stringify(account));
}

beforeEach(async () => {
  phone.reset();
  phone.set({ os: 'ios', deviceLock: 'face' });
  await share();
  // The tests depend on the shared tokens alone, so this makes sure that no session of the app is
  // left over from an earlier test.
  expect(store.get(isLoggedInAtom)).toBe(false);
});
afterEach(() => {
  jest.restoreAllMocks();
  // The promise is returned so that Jest waits for the logout before the next test stores its
  // tokens.
  return act(logout);
});

describe('When Apple Wallet asks for cards', () => {
  test('they are available while a customer is logged in', async () => {
    const all = (answer: boolean) => ({
      requiresAuthentication: answer,
      passEntriesAvailable: answer,
      remotePassEntriesAvailable: answer,
    });
    // The status depends only on whether there is a refresh token, so resetting the tokens turns
    // all three answers to false.
    expect(await handler.status()).toEqual(all(true));
    await resetGroupTokens();
    expect(await handler.status()).toEqual(all(false));
  });

  test('the phone and the watch are offered the cards that they don’t have yet', async () => {
    // Card 0 is on the phone and card 1 is on the watch. The phone should therefore be offered
    // only card 1, and the watch only card 0.
    phone.set({
      appleWallet: [
        { serialNumber: '1', primaryAccountNumberSuffix: suffix(0) },
        { serialNumber: '2', primaryAccountNumberSuffix: suffix(1), isRemote: true },
      ],
    });
    expect(await handler.passEntries()).toEqual([
      {
        identifier: `receipt-${cards()[1]!.id}`,
        title: 'Noor Doyle',
        art: expect.anything(),
        addRequestConfiguration: {
          style: 'payment',
          cardholderName: 'Noor Doyle',
          primaryAccountSuffix: suffix(1),
          primaryAccountIdentifier: '',
          paymentNetwork: 'MasterCard',
          cardDetails: [],
          productIdentifiers: [],
          requiresFelicaSecureElement: false,
        },
      },
    ]);
    expect((await handler.remotePassEntries()).map(({ title }) => title)).toEqual(['Jack Doyle']);
  });

  test('one failed card empties the list, and its report names the step but not the secret', async () => {
    // The fault hits one request only. That is enough, since `Promise.all` rejects as soon as one
    // card fails.
    sandbox.faults.add({ path: '/phone/wallet-cards', kind: 'status', times: 1 });
    expect(await handler.passEntries()).toEqual([]);
    // One failure gives two reports: the card's step reports it and throws a new error, which the
    // step around it, `getPassEntries`, then reports too. The inner step comes first.
    await waitFor(() => expect(crashReports(sandbox)).toHaveLength(2));
    const [ofCard, ofList] = crashReports(sandbox);
    expect(ofCard!.tags).toMatchObject({ action: 'getCardTokenisationData', namespace: 'cashback' });
    // The message has to end with the ellipsis that stands in place of the secret.
    expect(ofCard!.exception?.values?.[0]?.value).toMatch(/by the secret …$/);
    expect(ofCard!.extra).toMatchObject({ hasAccessToken: true });
    expect(ofList!.tags).toMatchObject({ action: 'getPassEntries' });
  });

  test('the extension answers only if the flag is on for the customer', async () => {
    const answer = jest.spyOn(appleWallet, 'answerIssuerExtension');
    const open = () =>
      render(
        <SentryProvider>
          <FeatureFlagsProvider>
            <NonUIExtension />
          </FeatureFlagsProvider>
        </SentryProvider>,
      );
    // The requests for flags so far. Waiting for the first one keeps the check that nothing was
    // registered from passing before the provider has even asked.
    const asked = () => sandbox.log.list().filter(({ service }) => service === 'flags');
    setFlags(sandbox.world, { cashback_apple_wallet: false });
    const first = open();
    await waitFor(() => expect(asked()).toHaveLength(1));
    expect(answer).not.toHaveBeenCalled();
    // The first view is removed before the flag changes, so the call that follows can only come
    // from the second one.
    first.unmount();
    setFlags(sandbox.world, { cashback_apple_wallet: true });
    open();
    await waitFor(() => expect(answer).toHaveBeenCalledWith(handler));
  });
});

describe('Before the cards are listed', () => {
  const authorise = () => jest.spyOn(appleWallet, 'authoriseIssuerExtension');
  const tryPassword = async (password: string) => {
    fireEvent.change(await screen.findByLabelText('Account password'), { target: { value: password } });
    // The asynchronous `act` lets the state updates that follow the click run before the test goes
    // on.
    await act(async () => fireEvent.click(screen.getByText('Confirm')));
  };
  const seeError = () => screen.findByText('The password you entered is incorrect.');

  test("the phone's unlock prompt is enough", async () => {
    const answer = authorise();
    phone.set({ devicePrompt: 'accepted' });
    render(<UIExtension />);
    // Comparing the whole list of calls also proves that there was just one answer, since Apple
    // Wallet takes no second one.
    await waitFor(() => expect(answer.mock.calls).toEqual([[true]]));
    await screen.findByLabelText('Loading');
  });

  test('after a cancelled prompt the password is accepted, and the app keeps its session', async () => {
    const answer = authorise();
    phone.set({ devicePrompt: 'cancelled' });
    // The app is running too, with its tokens from before.
    const tokens = logIn(sandbox, jack());
    // These tokens replace the ones from `share`, so the app and the extension now start from the
    // same refresh token.
    await setGroupTokens({ accessToken: tokens.access_token, refreshToken: tokens.refresh_token });
    render(<UIExtension />);
    await tryPassword('wrong');
    await seeError();
    await tryPassword('sandbox');
    await waitFor(() => expect(answer.mock.calls).toEqual([[true]]));
    // Each password attempt renews the tokens first, so the refresh token from the start of the
    // test has been used up. The app can renew again only because the extension stored the new
    // tokens for both.
    expect(await refreshTokens()).toBeDefined();
  });

  test('the third wrong password is the last attempt', async () => {
    const answer = authorise();
    phone.set({ devicePrompt: 'refused' });
    render(<UIExtension />);
    for (const password of ['one', 'two', 'three']) {
      // Each attempt waits for the one before.
      // oxlint-disable-next-line no-await-in-loop
      await tryPassword(password);
    }
    await screen.findByText('Password attempts exceeded');
    // Running out of attempts isn't an answer yet. Apple Wallet is told false only when the
    // customer closes the message.
    expect(answer).not.toHaveBeenCalled();
    fireEvent.click(screen.getByText('OK'));
    expect(answer.mock.calls).toEqual([[false]]);
  });

  test('without a session, neither the unlock prompt nor the password is accepted', async () => {
    const answer = authorise();
    phone.set({ devicePrompt: 'accepted' });
    // Without a refresh token `getAccessToken` throws before it sends a request. The accepted
    // prompt therefore falls back to the password form, and there even the right password is shown
    // as incorrect.
    await resetGroupTokens();
    render(<UIExtension />);
    await tryPassword('sandbox');
    await seeError();
    expect(answer).not.toHaveBeenCalled();
  });
});
