/*
 * Runs the whole app against a sandbox backend and follows an online payment from its link to its
 * result. Most tests begin with openPayment, which leaves the approval screen open and the phone
 * set to accept its unlock prompt; a test then changes the phone or adds a fault before it presses
 * a button. Assertions look at what the customer reads, the route, the challenge's status in the
 * sandbox and the requests in its log.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { charge, decide } from '@sandbox/cashback/payments';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { settled } from '@tests/support/settled';
import { initSentry } from '@/core/crash';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { beforeSend } from '@/shell/crash/beforeSend';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;
// Reports pass through the app's own beforeSend, so the test that searches them for a token sees
// what would really be sent.
beforeAll(() => void initSentry(beforeSend));
/**
 * A function, so that the account is looked up at each use and not once when the file loads.
 */
const account = () => cardAccount(sandbox.world, sandbox.world.customers[0]!);

/** Makes an online payment with the card. Returns its challenge and the link to it. */
function pay() {
  account().isEnrolled = true;
  const wallet = account().wallets[0]!;
  const payment = charge(sandbox.world, {
    cardNumber: wallet.cards[0]!.number,
    amount: 1240,
    merchant: 'Marlow Books',
    usage: 'ONLINE',
  });
  // Fails early if the sandbox settles the payment at once, and narrows the type so that the
  // challenge can be read below.
  if (payment.result !== 'waiting') throw new Error('The payment needs no approval');
  const { challenge } = payment;
  return { challenge, wallet, link: `larkspire://cashback/wallet/${wallet.id}/challenge/${challenge.token}` };
}

/**
 * The payment exists before the app opens, and the phone is set after that. Tests that need
 * another lock or prompt outcome override it once this returns.
 */
async function openPayment(flags = {}) {
  const payment = pay();
  await app.open({ flags });
  phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' });
  await app.follow(payment.link);
  await screen.findByText('This online payment needs your approval.');
  return payment;
}

/**
 * Counts the logged requests of one operation. A held request counts too, before its response is
 * let go.
 */
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;
const isRelaxed = () => screen.findByText('Relax...');

test.each([
  ['Approve payment', 'Payment approved', 'ACCEPTED'],
  ['Decline payment', 'Payment declined', 'DECLINED'],
])('"%s" ends in "%s", and going back doesn’t lead to the challenge', async (button, end, status) => {
  const { challenge } = await openPayment();
  await app.pressText(button);
  await screen.findByText(end);
  expect(challenge.status).toBe(status);
  // Searches the entire navigation state, since a challenge left beneath the result would still be
  // reachable by going back.
  expect(JSON.stringify(RootNavigation.getRootState())).not.toContain(challenge.token);
  await app.pressText('Finish');
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  expect(screen.queryByText('Approve payment')).toBeNull();
});

test('The next payment’s challenge replaces the result of the last one', async () => {
  await openPayment();
  await app.pressText('Approve payment');
  await screen.findByText('Payment approved');
  await app.follow(pay().link);
  await app.pressText('Decline payment');
  await screen.findByText('Payment declined');
  await app.pressText('Finish');
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
});

test.each([
  ['Payment approved', undefined],
  ["We couldn't approve your payment", { kind: 'error', code: 'FORBIDDEN' }],
])('A customer who has opened the next payment meanwhile reads "%s"', async (end, fault) => {
  await openPayment();
  if (fault) sandbox.faults.add({ operation: 'CbcApproveChallenge', ...fault });
  // The response stays away until letGo is called, which leaves time to open another payment.
  const letGo = sandbox.faults.hold('CbcApproveChallenge');
  await app.pressText('Approve payment');
  // The approval must be on its way before the link is followed, or the test wouldn't cover a
  // decision that is still running.
  await waitFor(() => expect(sent('CbcApproveChallenge')).toBe(1));
  await app.follow(pay().link);
  letGo();
  await screen.findByText(end);
  // Both payments have the same shop and amount (1240 pence is £12.40), so the selector makes sure
  // that the text is found in the dialog and not on the screen behind it.
  screen.getByText('£12.40 at Marlow Books', { selector: 'dialog p' });
  screen.getByText('This online payment needs your approval.');
});

test('When a bill is paid with the card, the approval opens in front of the bank’s page', async () => {
  const { link } = await openPayment();
  await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
  await app.press('PAYMENT_METHOD-card-1');
  await app.press('review-summary');
  await app.press('BillPaymentConfirmationScreenSubmit');
  await waitFor(() => expect(app.route()).toBe(BillsRoutes.PaymentThreeDSecure));
  await app.follow(link);
  await app.pressText('Approve payment');
  await screen.findByText('Payment approved');
  await app.pressText('Finish');
  // With the bank's page beneath, Finish must return to it. Opening the wallet's details here
  // would take the customer away from the bill.
  expect(app.route()).toBe(BillsRoutes.PaymentThreeDSecure);
  expect(document.querySelector('dialog')).toBeNull();
});

// A refusal raises an alert that has to be closed with Ok, whereas a cancelled prompt says
// nothing.
test.each([
  ['cancelled', undefined],
  ['refused', 'Please try again'],
] as const)(
  'After an unlock prompt that was %s, nothing is sent and the buttons work again',
  async (devicePrompt, says) => {
    const { challenge } = await openPayment();
    phone.set({ devicePrompt });
    await app.pressText('Approve payment');
    if (says) await app.pressText('Ok');
    // Pressing the other button proves that the first prompt has released both.
    await app.pressText('Decline payment');
    if (says) await app.pressText('Ok');
    await screen.findByText('Approve payment');
    expect(challenge.status).toBe('PENDING');
    expect(sent('CbcApproveChallenge') + sent('CbcRejectTransaction')).toBe(0);
  },
);

test('The phone’s prompt names the shop and the amount', async () => {
  await openPayment();
  // The prompt now stays open until it is answered, so that its text can be read.
  phone.set({ devicePrompt: 'ask' });
  await app.pressText('Approve payment');
  await screen.findByText(/£12\.40 at Marlow Books/);
  await app.pressText('Yes');
  await screen.findByText('Payment approved');
});

test('Without a screen lock, a payment is declined with the account password', async () => {
  const { challenge } = await openPayment();
  // Without a lock the unlock prompt can't be used, and the password form takes its place.
  phone.set({ deviceLock: 'none' });
  await app.pressText('Decline payment');
  await app.type('password-verification-input', 'wrong');
  await app.pressText('Confirm');
  await screen.findByText('The password you entered is incorrect.');
  // A wrong password must leave the payment undecided, so that the second attempt can still
  // decline it.
  expect(challenge.status).toBe('PENDING');
  await app.type('password-verification-input', 'sandbox');
  await app.pressText('Confirm');
  await screen.findByText('Payment declined');
  expect(challenge.status).toBe('DECLINED');
});

test('A payment that was settled elsewhere or has timed out needs no approval', async () => {
  const { challenge, wallet } = await openPayment();
  // Settles the payment in the sandbox behind the app's back. The screen still shows its buttons,
  // and the approval that follows finds out.
  decide(sandbox.world, challenge, true);
  await app.pressText('Approve payment');
  await isRelaxed();
  await app.pressText('View transactions');
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
  // Going back doesn't lead to the message.
  expect(screen.queryByText('Relax...')).toBeNull();

  const next = charge(sandbox.world, {
    cardNumber: wallet.cards[0]!.number,
    amount: 500,
    merchant: 'Corner Grocer',
    usage: 'ONLINE',
  });
  if (next.result !== 'waiting') throw new Error('The payment needs no approval');
  await app.go(CardsRoutes.AuthorisePayment, {
    walletId: wallet.id,
    challengeToken: next.challenge.token,
  });
  await screen.findByText('This online payment needs your approval.');
  // This payment runs out while the app is in the background, and the return has to reveal that
  // without a button being pressed.
  act(() => phone.set({ isAway: true }));
  act(() => phone.leaveFor(6));
  await isRelaxed();
});

test.each(['an error', 'nothing'])(
  'An approval whose response is lost isn’t shown as a failure (the next query returns %s)',
  async (says) => {
    const { challenge } = await openPayment();
    // The sandbox carries out the approval and only the response goes missing, as the ACCEPTED
    // status at the end confirms.
    sandbox.faults.add({ operation: 'CbcApproveChallenge', kind: 'lost', times: 1 });
    // Keeps the current fetch, because a call to globalThis.fetch inside the mock would call the
    // mock again.
    const { fetch } = globalThis;
    // A settled payment can show itself as an error or as a null challenge, and the app must read
    // both as settled. The parameter named sent holds fetch's arguments here and hides the counter
    // above.
    const request = jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async (...sent) =>
        says === 'nothing' && String(sent[0]).endsWith('=GetChallenge')
          ? Response.json({ data: { challenge: null } })
          : fetch(...sent),
      );
    await app.pressText('Approve payment');
    await isRelaxed();
    // Lets outstanding work finish before the mock goes, so that a late query can't reach the real
    // response.
    await settled();
    request.mockRestore();
    expect(app.route()).toBe(CardsRoutes.AuthorisePayment);
    expect(challenge.status).toBe('ACCEPTED');
  },
);

test('An approval shows its success even if a refresh finds the payment settled before the response arrives', async () => {
  await openPayment();
  const letGo = sandbox.faults.hold('CbcApproveChallenge');
  await app.pressText('Approve payment');
  await screen.findByText('Authenticating...');
  // A return from another app refreshes the challenge.
  await act(async () => phone.set({ isAway: true }));
  // Coming back makes the screen query the challenge again while the approval is still held.
  await act(async () => phone.set({ isAway: false }));
  await isRelaxed();
  letGo();
  await screen.findByText('Payment approved');
});

test('A customer who changes tabs during an approval stays there, and sees the result on their return', async () => {
  const { challenge } = await openPayment();
  const letGo = sandbox.faults.hold('CbcApproveChallenge');
  await app.pressText('Approve payment');
  await screen.findByText('Authenticating...');
  await act(async () => RootNavigation.openTab('Home'));
  letGo();
  // The response has been handled once this text is gone. Checking the route earlier would pass
  // even if the app were about to leave the tab.
  await waitFor(() => expect(screen.queryByText('Authenticating...')).toBeNull());
  expect(challenge.status).toBe('ACCEPTED');
  expect(app.route()).toBe('Dashboard');
  await act(async () => RootNavigation.openTab('Cashback'));
  await screen.findByText('Payment approved');
});

test.each([
  ['error', "We couldn't approve your payment"],
  // The app can't tell what this response means.
  ['garbage', 'Something went wrong'],
])(
  'After the response "%s" the customer reads "%s", a report has no token, and a retry works',
  async (kind, message) => {
    const { challenge } = await openPayment();
    // The fault applies once, which lets the retry at the end succeed.
    sandbox.faults.add({ operation: 'CbcApproveChallenge', kind, code: 'FORBIDDEN', times: 1 });
    await app.pressText('Approve payment');
    await screen.findByText(message);
    await waitFor(() => expect(crashReports(sandbox)).not.toHaveLength(0));
    expect(JSON.stringify(crashReports(sandbox))).not.toContain(challenge.token);
    // Closes the error screen and uncovers the challenge, whose buttons must work again.
    await app.goBack();
    await app.pressText('Approve payment');
    await screen.findByText('Payment approved');
  },
);

test('A payment that can’t be loaded shows one error, and its screen can be left', async () => {
  // With no limit on its uses, the fault also hits the retry.
  sandbox.faults.add({ operation: 'GetChallenge', kind: 'error' });
  const walletId = account().wallets[0]!.id;
  await app.open();
  await app.go(CardsRoutes.AuthorisePayment, { walletId, challengeToken: 'abc' });
  await screen.findByText("We couldn't open this payment");
  await app.goBack();
  await app.pressText('Try again');
  await screen.findByText('Try again');
  // The failed retry must not open the error screen a second time.
  expect(app.route()).toBe(CardsRoutes.AuthorisePayment);
});

test('After an approval the shop opens in place of the result', async () => {
  await openPayment({ cashback_3ds_redirect: true });
  // Keeps the test from opening a real window.
  jest.spyOn(window, 'open').mockReturnValue(null);
  await app.pressText('Approve payment');
  await waitFor(() => expect(phone.state.opened).toHaveLength(1));
  // The shop takes the place of the success screen, which appears only if the shop can't be
  // opened.
  expect(screen.queryByText('Payment approved')).toBeNull();
});
