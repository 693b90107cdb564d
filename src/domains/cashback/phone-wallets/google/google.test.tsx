/*
 * Tests how a card gets into Google Wallet from within the app: the offer, the button, the detour
 * to the phone's store and the check of a card's token. The real screens run on a simulated phone
 * with a sandbox for the API. A test sets the phone's answers with `phone.set` or makes requests
 * fail with `sandbox.faults`, and then looks at the route, the phone's wallet, the crash reports
 * or the log of requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { initSentry } from '@/core/crash';
import { phone } from '@/core/platform/phone-panel/phone';
import { googleWallet } from '@/core/platform/phone-wallets';
import { beforeSend } from '@/shell/crash/beforeSend';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { CardsRoutes } from '../../cards/routeNames';
import { WalletRoutes } from '../../wallet/routeNames';
import { cashbackGoogleWalletOnboarding } from '../phoneWalletPreferences';
import { PhoneWalletsRoutes } from '../routeNames';
import { TEST } from './AddToGoogleOnboarding';
import { checkGoogleWalletTokenStatus } from './tokenStatus';

const app = testApp();
beforeAll(() => void initSentry(beforeSend));
beforeEach(() => {
  // The memory of the offer outlasts a log-out, so without this reset, one test could suppress the
  // offer in the next.
  store.set(cashbackGoogleWalletOnboarding, null);
});

const alexWallet = () => cardAccount(app.sandbox.world, app.sandbox.world.customers[0]!).wallets[0]!;
/**
 * Turns the sandbox's card, which has its full number, into the form that the app's route takes,
 * with only the last four digits.
 */
const alexCard = () => {
  const { id, number, holderDetails } = alexWallet().cards[0]!;
  return { id, providerId: id, last4Digits: number.slice(-4), holderDetails };
};
/**
 * Counts the requests for one operation in the sandbox's log.
 */
const sent = (operation: string) => app.sandbox.log.list().filter(({ name }) => name === operation).length;
/**
 * Both clicks fall into one `act`, so React has no chance to render the disabled button between
 * them. The second click therefore tests the guard in the hook, not the button's `disabled`.
 */
const pressTwice = async (testId: string) => {
  const button = await screen.findByTestId(testId);
  await act(async () => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
};

test('opening a wallet offers Google Pay once, and a double press adds one card', async () => {
  await app.open();
  await app.go(WalletRoutes.WalletDetails, { walletId: alexWallet().id });
  await pressTwice(TEST.ADD);
  await waitFor(() => expect(screen.getAllByText('Add to Google Wallet')).toHaveLength(1));
  await app.pressText('Add card');
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  expect(phone.state.googleWallet).toEqual({ [alexCard().id]: 'TOKEN_STATE_ACTIVE' });

  // The app's memory of this session ends with the log-out. The phone remembers the offer.
  phone.set({ googleWallet: {} });
  // The phone's wallet is empty again, so if no offer appears now, the reason can't be that the
  // card has already been added.
  await act(logout);
  act(() => void logIn(app.sandbox));
  await screen.findByTestId('dashboard-screen');
  await app.go(WalletRoutes.WalletDetails, { walletId: alexWallet().id });
  // The route is right from the start, so the check would pass too early without waiting until an
  // offer would have opened.
  await settled();
  expect(app.route()).toBe(WalletRoutes.WalletDetails);
});

test('a card can be added again after a failure, and the reports don’t contain its secret', async () => {
  await app.open();
  await app.go(PhoneWalletsRoutes.AddToGoogleOnboarding, {
    walletId: alexWallet().id,
    card: alexCard(),
    isSingleCard: true,
  });
  // With this answer the push ends without an added card, which `pushCard` turns into the error
  // expected below.
  phone.set({ walletAnswer: 'refused' });
  await app.press(TEST.ADD);
  const reports = () => crashReports(app.sandbox).flatMap(({ exception }) => exception?.values ?? []);
  await waitFor(() => expect(reports()[0]?.value).toBe('Unable to push card to Google Pay'));

  // The first request checks the wallet, and the second one adds the card.
  app.sandbox.faults.add({ path: '/phone/wallet-cards', kind: 'status', after: 1, times: 1 });
  await app.press(TEST.ADD);
  // The ellipsis at the end of the message stands where the secret would be.
  await waitFor(() => expect(reports()[1]?.value).toMatch(/by the secret …$/));

  phone.set({ walletAnswer: 'accepted' });
  // The third press on the same button shows that neither failure has left it blocked.
  await app.press(TEST.ADD);
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  expect(crashReports(app.sandbox)[0]?.tags).toMatchObject({ namespace: 'cashback' });
});

test("without Google Wallet the phone's store opens, and no card is added", async () => {
  await app.open();
  await app.go(PhoneWalletsRoutes.AddToGoogleOnboarding, {
    walletId: alexWallet().id,
    card: alexCard(),
    isSingleCard: true,
  });
  // `add` now finds no Google Wallet and goes to the store instead of pushing the card.
  phone.set({ isGoogleWalletMissing: true });
  await app.press(TEST.ADD);
  await waitFor(() =>
    expect(phone.state.opened).toEqual(['market://details?id=com.google.android.apps.walletnfcrel']),
  );
  // Now opening the store fails too, and an alert has to tell the customer so.
  phone.set({ isStoreMissing: true });
  await app.press(TEST.ADD);
  await screen.findByText('Could not open google wallet app in the PlayStore.');
  expect(phone.state.googleWallet).toEqual({});
  await app.pressText('Ok');
});

test('the offer leads to the cards if a link has opened it, or if there are several cards', async () => {
  const walletId = alexWallet().id;
  await app.open();
  // The link carries the wallet's ID but no card, which is why the screen shows "Choose a card"
  // instead of the Google button.
  const link = `qv://wallet/${walletId}/add-to-wallet/google/onboarding`;
  await app.follow(link);
  await app.press(TEST.CLOSE);
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  await app.follow(link);
  await app.pressText('Choose a card');
  expect(app.route()).toBe(CardsRoutes.WalletCards);

  // Here the card is known, so the Google button is shown, but because of `isSingleCard: false` it
  // leads to the list and adds nothing.
  await app.go(PhoneWalletsRoutes.AddToGoogleOnboarding, { walletId, card: alexCard(), isSingleCard: false });
  await app.press(TEST.ADD);
  expect(app.route()).toBe(CardsRoutes.WalletCards);
  // The customer chooses the card there.
  await screen.findByText('Block card');
  expect(phone.state.googleWallet).toEqual({});
});

describe('The check whether Google Wallet has a card', () => {
  const check = (card: Partial<ReturnType<typeof alexCard>> = {}) =>
    checkGoogleWalletTokenStatus({ ...alexCard(), ...card });

  // An undefined state stands for a card that Google Wallet doesn't have. Of the others, only the
  // one that asks for verification is singled out, so a suspended card counts as verified.
  test.each([
    [undefined, 'tokenNotFound'],
    ['TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION', 'verificationNeeded'],
    ['TOKEN_STATE_ACTIVE', 'tokenVerified'],
    ['TOKEN_STATE_SUSPENDED', 'tokenVerified'],
  ] as const)('with the token state %s gives %s', async (tokenState, expected) => {
    await app.open();
    phone.set({ googleWallet: { [alexCard().id]: tokenState } });
    expect(await check()).toBe(expected);
    // Each check has a secret of its own.
    expect(await check()).toBe(expected);
    expect(sent('CbcGenerateTimeBasedSecret')).toBe(2);
  });

  test('gives a result for each failure', async () => {
    await app.open();
    // Without a provider ID the check has to fail before it requests a secret, as the count of 0
    // shows.
    expect(await check({ providerId: '' })).toBe('error');
    expect(sent('CbcGenerateTimeBasedSecret')).toBe(0);
    app.sandbox.faults.add({ operation: 'CbcGenerateTimeBasedSecret', kind: 'error', times: 1 });
    expect(await check()).toBe('error');

    // Google Wallet can also say by an error that it has no card. The code decides, not the
    // message, so this isn't treated as a failure.
    const error = Object.assign(new Error('No token'), { code: 'GOOGLE_PAY_TOKEN_NOT_FOUND' });
    const ask = jest.spyOn(googleWallet, 'checkGoogleWalletForCardToken').mockRejectedValue(error);
    expect(await check()).toBe('tokenNotFound');
    // Restored first, so that the last result comes from the platform check and not from the mock.
    ask.mockRestore();
    phone.set({ os: 'ios' });
    expect(await check()).toBe('invalidPlatform');
  });
});
