/*
 * Runs payments against a real ledger and a pretend wallet, to check when a payment counts as
 * done, failed or unconfirmed. The answer passed to `pay` decides how the request ends, and
 * `wallet.shown` is the balance that the ledger then loads. A lost payment is confirmed only when
 * that balance equals the starting £100 plus all open changes. The open payments live in a shared
 * atom, so it is emptied before each test.
 */
import { Refusal } from '@/core/graphql/isRefused';
import { askForMissing } from '@/core/recovery';
import { runLogoutResets } from '@/core/session/onLogout';
import { store } from '@/core/state/store';
import { defineLedger, definePayment, openPaymentsAtom } from '.';

const confirm = async () => {};
const refuse = () => Promise.reject(new Refusal());
/**
 * An ordinary error proves nothing either way, so the outcome stays unknown unless the balance
 * settles it.
 */
const lose = () => Promise.reject(new Error('The connection was lost'));

/** A wallet that holds £100. The test says what becomes of each payment, and what balance the server shows. */
function newWallet() {
  const wallet = { shown: 100, sayMade: jest.fn(), fetches: 0 };
  const ledger = defineLedger({
    name: 'test',
    // The ledger notes this as the balance before the first open payment. It stays at 100 even
    // after a payment has been confirmed.
    readBalance: () => 100,
    async fetchBalance() {
      wallet.fetches += 1;
      return wallet.shown;
    },
    sayMade: wallet.sayMade,
  });
  const define = (sign: 1 | -1, isReported = false) => {
    const send = ({ answer }: { pence: number; answer: () => Promise<void> }) => answer();
    const payment = definePayment({ ledger, sign, isReported, send, amountOf: ({ pence }) => pence });
    return {
      payment,
      isAsked: () => payment.isUnconfirmed('gold'),
      async pay(pence: number, answer: () => Promise<void>) {
        await payment.run('gold', { pence, answer });
        return store.get(payment.stateOf('gold')).status;
      },
    };
  };
  return { wallet, ledger, topUp: define(1), transfer: define(1, true), withdrawal: define(-1) };
}

beforeEach(() => store.set(openPaymentsAtom, {}));
afterEach(() => {
  // Stops the ledger's timers, which could otherwise load a balance during a later test.
  runLogoutResets();
  jest.restoreAllMocks();
});

test('a refused payment has failed, although an earlier one of the same amount arrives', async () => {
  const { wallet, topUp } = newWallet();
  await topUp.pay(25, confirm);
  wallet.shown = 125;
  wallet.fetches = 0;
  expect(await topUp.pay(25, refuse)).toBe('refused');
  // A refusal is a definite answer, so the balance isn't asked. It shows 125 because of the first
  // payment.
  expect(wallet.fetches).toBe(0);
  expect(topUp.isAsked()).toBe(false);
});

// Two payments of 25 on top of 100 make 150. At 125 either of them could have arrived, so the lost
// one stays unknown.
test.each([
  ['both payments', 150, 'done'],
  ['one of them', 125, 'unknown'],
  ['none', 100, 'unknown'],
])('after a lost answer, a balance that shows %s', async (_, shown, status) => {
  const { wallet, topUp } = newWallet();
  await topUp.pay(25, confirm);
  wallet.shown = shown;
  expect(await topUp.pay(25, lose)).toBe(status);
  expect(topUp.isAsked()).toBe(status === 'unknown');
});

test('a balance says nothing about payments that cancel each other out', async () => {
  const { topUp, withdrawal } = newWallet();
  await topUp.pay(25, confirm);
  // The expected balance is 100 + 25 - 25 = 100, which is what the wallet shows. It would show the
  // same if neither had happened, so it confirms nothing.
  expect(await withdrawal.pay(25, lose)).toBe('unknown');
  // The customer is asked about another withdrawal, not about a top-up.
  expect([withdrawal.isAsked(), topUp.isAsked()]).toEqual([true, false]);
});

test('a payment counts from the request that moves money, not from the check before it', async () => {
  const { ledger } = newWallet();
  let pass = () => {};
  const payment = definePayment({
    ledger,
    sign: 1,
    amountOf: () => 25,
    prepare: (input: string) => new Promise<string>((resolve) => (pass = () => resolve(`checked ${input}`))),
    send: lose,
  });
  const running = payment.run('gold', 'card');
  // The app may be closed here.
  expect(payment.isUnconfirmed('gold')).toBe(false);
  // Lets the check finish. Only now is the payment sent, and its answer lost.
  pass();
  await running;
  expect(payment.isUnconfirmed('gold')).toBe(true);
});

test('a payment that only the bank reports is unconfirmed until the balance shows it', async () => {
  const { wallet, transfer } = newWallet();
  expect(await transfer.pay(25, confirm)).toBe('done');
  await transfer.payment.settle('gold');
  expect(transfer.isAsked()).toBe(true);
  wallet.shown = 125;
  await transfer.payment.settle('gold');
  expect(transfer.isAsked()).toBe(false);
  // The payment began in this run, so a screen tells the customer about it and the ledger stays
  // silent.
  expect(wallet.sayMade).not.toHaveBeenCalled();
});

test('the balance is looked at again by itself, and when the connection returns', async () => {
  jest.useFakeTimers();
  const { wallet, topUp } = newWallet();
  await topUp.pay(25, lose);
  wallet.shown = 125;
  // The ledger's first wait is 5000 ms. The balance it then loads, 125, matches 100 + 25.
  await jest.advanceTimersByTimeAsync(5000);
  expect(topUp.isAsked()).toBe(false);
  await topUp.pay(30, lose);
  wallet.shown = 130;
  askForMissing();
  // No time passes, so it is the recovery, not the timer, that loads the balance.
  await jest.advanceTimersByTimeAsync(0);
  expect(topUp.isAsked()).toBe(false);
  jest.useRealTimers();
});

test('after a log-out an unconfirmed payment still counts, and the customer hears when it was made', async () => {
  const { wallet, topUp } = newWallet();
  await topUp.pay(25, lose);
  runLogoutResets();
  expect(topUp.isAsked()).toBe(true);
  expect(topUp.payment.isUnconfirmed('silver')).toBe(false);
  wallet.shown = 125;
  // The log-out has stopped the timers, so the test asks for the balance itself. It has also
  // cleared the note that a screen would tell the customer, hence the message.
  await topUp.payment.settle('gold');
  expect(wallet.sayMade).toHaveBeenCalledWith(25);
  expect(topUp.isAsked()).toBe(false);
});

test('an answer after the log-out still tells what became of the payment', async () => {
  const { topUp } = newWallet();
  let answer = () => {};
  const running = topUp.pay(25, () => new Promise<void>((resolve) => (answer = resolve)));
  runLogoutResets();
  expect(topUp.isAsked()).toBe(true);
  answer();
  await running;
  expect(topUp.isAsked()).toBe(false);
});

test('after a day an unconfirmed payment no longer counts, but the next balance could still be its doing', async () => {
  const { wallet, topUp, transfer } = newWallet();
  const clock = jest.spyOn(Date, 'now');
  const start = Date.now();
  await topUp.pay(25, lose);
  clock.mockReturnValue(start + 23 * 3_600_000);
  await transfer.pay(25, lose);
  clock.mockReturnValue(start + 25 * 3_600_000);
  wallet.shown = 125;
  // The top-up is now 25 hours old and dropped, so the balance before the transfer is no longer
  // known. The 125 may come from either payment, and the transfer, 2 hours old, stays open.
  // `topUp.isAsked` finds it because both add to the balance.
  await topUp.payment.settle('gold');
  expect(topUp.isAsked()).toBe(true);
  // The transfer was made at hour 23, so it is 25 hours old here and is dropped too.
  clock.mockReturnValue(start + 48 * 3_600_000);
  expect(topUp.isAsked()).toBe(false);
});
