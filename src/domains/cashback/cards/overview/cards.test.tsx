/*
 * Runs the cards screen and the screens around it in the whole app against a sandbox server. A
 * test opens the screen through `openCards`, presses switches by test ID, and then compares what
 * is shown with the sandbox's own data or with the result of a charge. Faults added to the sandbox
 * make a named operation fail, lose its response or wait, which is how the tests fix the order of
 * late answers. A switch's test ID ends in its current state, so pressing `_OFF` turns it on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { cardAccount, type Card } from '@sandbox/cashback/data';
import { charge } from '@sandbox/cashback/payments';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { display } from '@tests/support/whatHappened';
import { settled } from '@tests/support/settled';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { TEST as BLOCK } from './BlockCard';
import { TEST } from './CardsScreen';
import { TEST as GOOGLE } from './GoogleWallet';
import { TEST as SECURITY } from './SecurityControls';

const app = testApp();
const { sandbox } = app;
/**
 * Looks into the sandbox's data and not at the screen. The objects are the live ones: a test can
 * change a card here before the app loads it, or read `blocked` again after a press.
 */
function walletOf(name: string) {
  const customer = sandbox.world.customers.find(({ firstName }) => firstName === name)!;
  return cardAccount(sandbox.world, customer).wallets[0]!;
}

/**
 * Returns once the screen is there, so a test can query it at once. A test that needs special card
 * data has to set it before this call.
 */
async function openCards(customer = 'Alex', flags = {}) {
  const { id: walletId } = walletOf(customer);
  await app.open({ customer, flags });
  await app.go(CardsRoutes.WalletCards, { walletId });
  await screen.findByTestId(TEST.SCREEN);
}

/**
 * Pays £10.00, as amounts are in pence. Whether the sandbox accepts the charge shows if a block
 * has really reached the server.
 */
const buy = ({ number }: Card) =>
  charge(sandbox.world, { cardNumber: number, amount: 1000, merchant: 'Marlow Books', usage: 'CONTACTLESS' });

test('A blocked card declines payments, is shown as blocked after a return, and can be unblocked', async () => {
  const card = walletOf('Alex').cards[0]!;
  await openCards();
  expect(buy(card).result).toBe('paid');
  await app.press(`${BLOCK.SWITCH}_OFF`);
  await screen.findByTestId(`${BLOCK.SWITCH}_ON`);
  expect(buy(card).result).toBe('declined');
  screen.getByLabelText('Blocked');
  expect(screen.getByTestId(`${SECURITY.CONTACTLESS}_ON`).getAttribute('aria-disabled')).toBe('true');

  // Leaving and returning gives the screen focus again, which fetches the cards anew. The switch
  // must still be on after that.
  await app.go(WalletRoutes.Settings, { walletId: walletOf('Alex').id });
  await app.goBack();
  await app.press(`${BLOCK.SWITCH}_ON`);
  await screen.findByTestId(`${BLOCK.SWITCH}_OFF`);
  expect(buy(card).result).toBe('paid');
});

test('A card can be blocked even if its limits can’t be loaded', async () => {
  sandbox.faults.add({ operation: 'CbcLimits', kind: 'error' });
  await openCards();
  // The text is matched in full, so this also proves that no limit is mentioned when none was
  // loaded.
  screen.getByText('Allow contactless payments with your physical card.');
  await app.press(`${BLOCK.SWITCH}_OFF`);
  await screen.findByTestId(`${BLOCK.SWITCH}_ON`);
  expect(buy(walletOf('Alex').cards[0]!).result).toBe('declined');
});

// The columns are the kind of fault, the state that the switch must end in, and whether the
// customer sees an error. With "lost" the change was made, so an error message would be wrong.
test.each([
  ['error', 'OFF', true],
  // The server has blocked the card, but its response is lost.
  ['lost', 'ON', false],
])(
  'After a request that ended in "%s", the switch shows what the server did',
  async (kind, state, isTold) => {
    await openCards();
    sandbox.faults.add({ operation: 'CbcBlockCard', kind, times: 1 });
    await app.press(`${BLOCK.SWITCH}_OFF`);
    await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
    await screen.findByTestId(`${BLOCK.SWITCH}_${state}`);
    // Ties the switch to the server's data: a switch that merely returned to its old position
    // would fail the "lost" case.
    expect(walletOf('Alex').cards[0]!.blocked).toBe(state === 'ON');
    expect(screen.queryByText('We couldn’t block your card. Please try again.') !== null).toBe(isTold);
  },
);

test('While a setting is saved, the keyboard can’t reach the others, and then returns to its switch', async () => {
  await openCards();
  // Keeps the request waiting until `release` is called, so the state during the save can be
  // examined.
  const release = sandbox.faults.hold('CbcDisableContactless');
  const toggle = screen.getByTestId(`${SECURITY.CONTACTLESS}_ON`);
  act(() => toggle.focus());
  await app.press(`${SECURITY.CONTACTLESS}_ON`);
  // Looks for an inert ancestor of another switch, because the attribute may be set on a container
  // and not on the row itself.
  const isInert = () => screen.getByTestId(`${SECURITY.ATM}_ON`).closest('[inert]') !== null;
  expect(isInert()).toBe(true);
  // A browser takes the focus away from what is inert.
  act(() => toggle.blur());
  release();
  await screen.findByTestId(`${SECURITY.CONTACTLESS}_OFF`);
  await waitFor(() => expect(isInert()).toBe(false));
  // Compares with the element found at the start. It must therefore stay mounted through the save,
  // although its test ID has changed from `_ON` to `_OFF`.
  expect(document.activeElement).toBe(toggle);
});

test('A blocked card stays blocked when an older response arrives late', async () => {
  await openCards();
  await app.go(WalletRoutes.Settings, { walletId: walletOf('Alex').id });
  // Set after the first load and before the return, so it is the repeated query that waits while
  // the card is being blocked.
  const letGo = sandbox.faults.hold('GetCbcWalletCardsWithFlags');
  await app.goBack();
  await app.press(`${BLOCK.SWITCH}_OFF`);
  await screen.findByTestId(`${BLOCK.SWITCH}_ON`);
  letGo();
  await settled();
  // The same check passed while the old response was held. Only this second one, after everything
  // has settled, shows that the response didn't undo the block.
  await screen.findByTestId(`${BLOCK.SWITCH}_ON`);
});

test('A change that a log-out has interrupted shows no error after the next login', async () => {
  await openCards();
  // The request gets no answer at all, so it is still running when the log-out comes.
  sandbox.faults.add({ operation: 'CbcBlockCard', kind: 'never' });
  await app.press(`${BLOCK.SWITCH}_OFF`);
  await act(logout);
  act(() => void logIn(sandbox));
  await screen.findByTestId('dashboard-screen');
  expect(screen.queryByText('We couldn’t block your card. Please try again.')).toBeNull();
});

// Each row gives a name, the changes to the customer's first card, the texts that must appear and
// those that must not. The empty change stands for the card as the sandbox has it.
test.each<[string, Partial<Card>, string[], string[]]>([
  ['an inactive card', { status: 'INACTIVE' }, ['Activate', 'Block card'], ['Card details', 'Contactless']],
  ['a virtual card', { type: 'VIRTUAL' }, ['VIRTUAL', 'Card details', 'Find out more'], ['Contactless']],
  ['a physical card', {}, ['Card details', 'Contactless', 'Higher-risk payments'], ['Find out more']],
])('The screen shows the rows for %s', async (_, card, there, missing) => {
  Object.assign(walletOf('Alex').cards[0]!, card);
  await openCards();
  for (const text of there) screen.getByText(text);
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test('A press on a dot selects another card, and the rows follow', async () => {
  await openCards('Jack', { cashback_google_wallet: false });
  // Taken before the press and read after it, which works because these are the sandbox's own
  // objects.
  const [jacks, noors] = walletOf('Jack').cards;
  await act(async () => fireEvent.click(screen.getByLabelText('Card 2 of 2')));
  // The click alone isn't enough here: the scroll event that follows the carousel's movement is
  // fired by hand.
  await act(async () => void fireEvent.scroll(screen.getByTestId(TEST.CAROUSEL)));
  await app.press(`${BLOCK.SWITCH}_OFF`);
  await screen.findByTestId(`${BLOCK.SWITCH}_ON`);
  // The first card must stay unblocked, so a switch that still acted on it would be noticed.
  expect([jacks!.blocked, noors!.blocked]).toEqual([false, true]);

  await app.pressText('Card details');
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.ViewCardDetails));
  await screen.findByText('View card number');
  expect(screen.getAllByText(new RegExp(`•••• ${noors!.number.slice(-4)}$`))).toHaveLength(2);
});

test('Swipe payments can be enabled for a day, in the card’s settings or after one was refused', async () => {
  const { id: walletId, cards } = walletOf('Alex');
  const card = cards[0]!;
  // A function, because the same payment is tried twice: refused at first, and paid once swipe
  // payments are enabled.
  const swipe = () =>
    charge(sandbox.world, {
      cardNumber: card.number,
      amount: 1234,
      merchant: 'Marlow Books',
      usage: 'MAGNETIC_STRIPE',
    });
  const refused = swipe();
  // Stops the test if the payment went through, and narrows the type so that `refused.transaction`
  // can be read below.
  if (refused.result !== 'declined') throw new Error('The payment was not refused');
  await openCards();

  await app.go(CardsRoutes.MagstripeEnable, { walletId, transactionId: refused.transaction.id });
  await screen.findByText('£12.34');
  // Only the first attempt fails, so the second press of the same button has to succeed.
  sandbox.faults.add({ operation: 'CashbackEnableMagstripe', kind: 'error', times: 1 });
  await app.pressText('Enable now');
  await screen.findByText('Something went wrong, please try again later.');
  await app.pressText('Enable now');
  await screen.findByText('Retry your payment');
  expect(swipe().result).toBe('paid');

  await app.pressText('Done');
  // Going back doesn't lead to the screen of the refused payment.
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.WalletCards));
  // Swipe payments are enabled by now. They are switched off first, so that the next press can
  // enable them from the card's settings.
  await app.press(`${SECURITY.MAGSTRIPE}_ON`);
  await app.press(`${SECURITY.MAGSTRIPE}_OFF`);
  await screen.findByText(/only be enabled for the next 24 hours/);
  await app.pressText('Ok');
});

test('Swipe payments that were enabled after the customer had left move no later screen', async () => {
  const { id: walletId, cards } = walletOf('Alex');
  const { number, flags } = cards[0]!;
  // Makes a new refused payment each time and opens its screen. It needs `magstripeEnabled` to be
  // off, or the charge would be paid and the helper would throw.
  const openRefused = async () => {
    const payment = { cardNumber: number, amount: 900, merchant: 'Books', usage: 'MAGNETIC_STRIPE' } as const;
    const refused = charge(sandbox.world, payment);
    if (refused.result !== 'declined') throw new Error('The payment was not refused');
    await app.go(CardsRoutes.MagstripeEnable, { walletId, transactionId: refused.transaction.id });
    await screen.findByText('Enable now');
  };
  await app.open();
  await openRefused();
  // The answer is held until the customer has gone back, so it arrives when the screen that asked
  // for it has been left.
  const letGo = sandbox.faults.hold('CashbackEnableMagstripe');
  await app.pressText('Enable now');
  await app.goBack();
  letGo();
  await screen.findByText('Swipe and manual entry payments are enabled.');
  await app.pressText('Ok');
  // Changes the sandbox's card directly, so that the next swipe is refused again.
  flags.magstripeEnabled = false;
  await openRefused();
  // Gives a late navigation the time to happen before the route is checked.
  await settled();
  expect(app.route()).toBe(CardsRoutes.MagstripeEnable);
});

test('A dismissed offer of the phone’s wallet stays dismissed at the next visit', async () => {
  await openCards();
  await app.press(GOOGLE.DISMISS);
  await screen.findByTestId(GOOGLE.DISMISSED);
  const texts = display().join('\n');
  // A dismissed offer is still on the screen, but below the switches.
  expect(texts.indexOf('Google Pay')).toBeGreaterThan(texts.indexOf('ATM withdrawals'));
  expect(screen.queryByTestId(GOOGLE.DISMISS)).toBeNull();

  // Opens the screen a second time, so the dismissal has to outlive the first visit.
  await app.goBack();
  await app.go(CardsRoutes.WalletCards, { walletId: walletOf('Alex').id });
  await screen.findByTestId(GOOGLE.DISMISSED);
});

test('The app asks for the second cardholder’s mobile number, and not again for a week', async () => {
  const { id: walletId } = walletOf('Jack');
  await app.open({ customer: 'Jack', flags: { cashback_magic: false } });
  await app.go(WalletRoutes.WalletDetails, { walletId });
  await screen.findByText('Noor, can we have your number?');
  phone.pressBack();
  await app.pressText('Add mobile number');
  await waitFor(() => expect(app.route()).toBe(OnboardingRoutes.EditCardholderMobile));

  await app.go(WalletRoutes.WalletDetails, { walletId });
  // Waits for the balance, as the absence of the prompt would prove nothing before the screen has
  // loaded.
  await screen.findByTestId('WALLET_BALANCE');
  expect(screen.queryByText('Noor, can we have your number?')).toBeNull();
});
