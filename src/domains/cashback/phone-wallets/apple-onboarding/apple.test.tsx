/*
 * Runs the app against a sandbox API and a simulated phone, and follows a card from the offer or a
 * link to its place in Apple Wallet. A test prepares the phone's passes and its answer to wallet
 * requests, moves through the screens, then checks the route, the text or the phone's state. The
 * phone and the store are shared by the tests, so both are reset before each one. The order of the
 * steps matters, because prompts depend on what the store remembers when a wallet opens.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { cardAccount, type Wallet } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { phone, type PhoneState } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { WalletRoutes } from '../../wallet/routeNames';
import { Test } from '../apple-activation/AppleWalletActivation';
import { SuccessTest } from '../apple-activation/AppleWalletSuccess';
import { cashbackAppleWalletOnboarding, cashbackAppleWalletVerification } from '../phoneWalletPreferences';
import { PhoneWalletsRoutes } from '../routeNames';
import { TEST } from './AppleOnboarding';
import { AppleVerificationScreenTest } from './AppleVerification';

const app = testApp();
// An empty offer date and an empty list of known passes make the prompts due again. Without this,
// a test that has seen a prompt would suppress it in the next one.
beforeEach(() => {
  phone.set({ os: 'ios', walletAnswer: 'accepted' });
  store.set(cashbackAppleWalletOnboarding, null);
  store.set(cashbackAppleWalletVerification, []);
});

const walletOf = (name: string): Wallet => {
  const { world } = app.sandbox;
  return cardAccount(
    world,
    world.customers.find(({ firstName }) => firstName === name)!,
  ).wallets[0]!;
};
/**
 * The last four digits link a pass to a card: the number 5500100000000000 would give 0000.
 */
const suffix = (name = 'Alex') => walletOf(name).cards[0]!.number.slice(-4);
type Pass = PhoneState['appleWallet'][number];
/**
 * Builds a pass that waits for activation and belongs to Alex's first card. An explicit undefined
 * in the changes replaces the default, which is how the ticket below loses its state and its
 * number.
 */
const pass = (changes: Partial<Pass> = {}): Pass => ({
  serialNumber: 'P-1',
  passActivationState: 'requiresActivation',
  primaryAccountNumberSuffix: suffix(),
  ...changes,
});
const follow = (serialNumber = 'P-1') =>
  app.follow(`qv://cashback/add-to-wallet/apple?serialNumber=${serialNumber}`);

test('opening a wallet on an iPhone offers Apple Pay once, and the card can be added', async () => {
  await app.open();
  await app.go(WalletRoutes.WalletDetails, { walletId: walletOf('Alex').id });
  await screen.findByText('Add your card today.');
  // The first attempt fails, which has to leave the offer open so that the same button can be
  // pressed again.
  phone.set({ walletAnswer: 'refused' });
  await app.press(TEST.ADD);
  await screen.findByText(/There was a problem adding your cashback card/);
  await app.pressText('Ok');
  phone.set({ walletAnswer: 'accepted' });
  await app.press(TEST.ADD);
  await screen.findByTestId(SuccessTest.screen);
  // The array must match in length too, so the refused attempt may not have left a pass behind.
  expect(phone.state.appleWallet).toMatchObject([{ primaryAccountNumberSuffix: suffix() }]);
  await app.pressText('Okay');
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));

  // The app's memory of this session ends with the log-out. The phone remembers the offer.
  phone.set({ appleWallet: [] });
  // The phone's passes were emptied just before, so the card could be added again. What keeps the
  // offer away after the new log-in is the remembered date.
  await act(logout);
  act(() => void logIn(app.sandbox));
  await screen.findByTestId('dashboard-screen');
  await app.go(WalletRoutes.WalletDetails, { walletId: walletOf('Alex').id });
  // The absence of a prompt proves something only after the checks that could open it have ended.
  await settled();
  expect(app.route()).toBe(WalletRoutes.WalletDetails);
});

test('the selected one of several cards is added', async () => {
  // Builds the cards in the shape that the route expects. The provider ID has to be filled, since
  // withCardData throws without one.
  const cards = walletOf('Jack').cards.map(({ id, number, holderDetails }) => ({
    ...{ id, providerId: id, last4Digits: number.slice(-4) },
    holderDetails: { firstName: holderDetails.firstName, lastName: holderDetails.lastName },
  }));
  await app.open({ customer: 'Jack' });
  await app.go(PhoneWalletsRoutes.AddToAppleOnboarding, { walletId: walletOf('Jack').id, cards });
  await screen.findByText('Choose a card to add to your Apple Wallet.');
  await app.pressText(/^Noor/);
  await app.press(TEST.ADD);
  await screen.findByTestId(SuccessTest.screen);
  // The first card was not pressed, so finding the second one's digits shows that the selection
  // reached the wallet.
  expect(phone.state.appleWallet).toMatchObject([{ primaryAccountNumberSuffix: cards[1]!.last4Digits }]);
});

test('the app reminds once of a card that has to be verified, and a double press activates it once', async () => {
  // With the offer marked as made, opening the wallet leads to the reminder and not to the
  // onboarding.
  store.set(cashbackAppleWalletOnboarding, new Date());
  phone.set({ appleWallet: [pass({ isRemote: true })] });
  await app.open();
  await app.go(WalletRoutes.WalletDetails, { walletId: walletOf('Alex').id });
  await screen.findByText('Apple Watch');
  await app.press(AppleVerificationScreenTest.Verify);
  const accept = await screen.findByTestId(Test.confirmation.accept);
  // No wait separates the clicks, so the second one arrives while the first activation is still
  // under way.
  await act(async () => {
    fireEvent.click(accept);
    fireEvent.click(accept);
  });
  await screen.findByTestId(SuccessTest.screen);
  expect(phone.state.appleWallet[0]?.passActivationState).toBe('activated');
  // An activation fetches a secret from the API, so a single logged request shows that the second
  // click started nothing.
  const secrets = app.sandbox.log.list().filter(({ name }) => name === 'CbcGenerateTimeBasedSecret');
  expect(secrets).toHaveLength(1);
  expect(store.get(cashbackAppleWalletVerification)).toEqual(['P-1']);
});

const ready = 'Activate card in Apple Wallet?';
const nothing = "There's nothing to activate";

// The rows cover how passes are told apart. Serial numbers are compared exactly, so p-1 doesn't
// match the link's P-1. If phone and watch share a serial number, one waiting pass is enough to
// offer the activation. The suffix none belongs to no card, which gives an error and not the empty
// page.
test.each<[string, Partial<Pass>[], string]>([
  ['a pass that waits', [{}], ready],
  [
    'a pass on the phone that is active, and one on the watch that waits',
    [{ passActivationState: 'activated' }, { isRemote: true }],
    ready,
  ],
  ['an active pass', [{ passActivationState: 'activated' }], 'Card already added'],
  ['a pass of another number', [{ serialNumber: 'p-1' }], nothing],
  ['a ticket', [{ passActivationState: undefined, primaryAccountNumberSuffix: undefined }], nothing],
  ['a card that is not ours', [{ primaryAccountNumberSuffix: 'none' }], 'Could not add card'],
])('%s leads to its own page', async (_, passes, title) => {
  await app.open();
  phone.set({ appleWallet: passes.map(pass) });
  await follow();
  await screen.findByText(title);
});

test('a card that the API didn’t return yet is found at the next attempt', async () => {
  const { cards } = walletOf('Alex');
  await app.open();
  // The pass must be built before the cards are swapped, because its suffix is read from the
  // wallet's first card at that moment.
  phone.set({ appleWallet: [pass()] });
  // Takes the cards out of the wallet in place. The old card that follows ends in 0000, so the
  // pass finds no match until the real card is put back.
  const [card] = cards.splice(0);
  cards.push({ ...card!, id: 'old', number: '5500100000000000' });
  await follow();
  await screen.findByText('Could not add card');
  cards.push(card!);
  await follow();
  await screen.findByText(ready);
});

/** The dashboard redirects to the customer's only wallet. */
const seeWallet = () => waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));

test('a failed activation shows an error, and cancelling leaves the card as it was', async () => {
  await app.open();
  store.set(cashbackAppleWalletOnboarding, new Date());
  phone.set({ appleWallet: [pass()], walletAnswer: 'refused' });
  await follow();
  await app.press(Test.confirmation.accept);
  // The customer goes back to Apple Wallet and tries again, as the page says.
  await screen.findByTestId(Test.failure.screen);
  // The same link is followed a second time, so the page must start afresh and not stay on the
  // earlier failure.
  await follow();
  await app.press(Test.confirmation.accept);
  await app.press(Test.failure.finish);
  await seeWallet();
  await follow();
  await app.press(Test.confirmation.cancel);
  await app.press(Test.cancelled.finish);
  await seeWallet();
  // Compares the whole pass, which must still require activation after two refusals and one
  // cancellation.
  expect(phone.state.appleWallet).toEqual([pass()]);
});

test('the links lead to the wallet if there is no card to add or no Apple Wallet', async () => {
  const walletId = walletOf('Alex').id;
  store.set(cashbackAppleWalletOnboarding, new Date());
  await app.open();
  // Without a serial number there is no pass to look for, so this link ends at the wallet and not
  // at the empty page.
  await app.follow('qv://cashback/add-to-wallet/apple');
  await seeWallet();

  phone.set({ os: 'android' });
  await follow();
  await screen.findByText(nothing);
  await app.press(Test.notRequired.finish);
  // These links carry a wallet ID but no cards, and the phone is now an Android one.
  for (const page of ['onboarding', 'verification']) {
    await app.go('Dashboard');
    await app.follow(`qv://wallet/${walletId}/add-to-wallet/apple/${page}`);
    await seeWallet();
  }
});
