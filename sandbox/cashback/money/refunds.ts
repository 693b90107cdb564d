/*
 * Turns a withdrawal into refunds of earlier top-ups and pays them out. `computeRefund` only
 * proposes a split and changes nothing, while `executeRefund` checks a split it is given against
 * the same list from `refundable`. Amounts paid out go into `returned`, which lowers what later
 * calls find left of each top-up.
 */
import { ApiError } from '../../core/graphql';
import { sharedData, type World } from '../../core/world';
import type { Wallet } from '../data';
import { book } from '../payments';

/** Older top-ups can't be refunded automatically. With a week, the initial data has top-ups of both kinds. */
const AGE_LIMIT = 7 * 86_400_000;

/** Pence refunded so far, by the id of the top-up. */
const returned = sharedData(() => new Map<string, number>());
/** Idempotency keys of completed refunds. */
const executed = sharedData(() => new Set<string>());

const demoSource = { cardScheme: 'VISA', last4Digits: '1234', expiry: '08/2029' };

type Refund = { topupId: string; amountInPence: number };

/**
 * A load of 5000 pence with 2000 refunded has 3000 left. Without open banking, loads from a bank
 * drop out, but loads without details stay and count as paid by the demo card.
 */
function refundable(world: World, { transactions }: Wallet, useOpenBanking: boolean) {
  return transactions
    .filter(
      ({ type, at, topUp }) =>
        type === 'LOAD' &&
        world.now().getTime() - at.getTime() < AGE_LIMIT &&
        (useOpenBanking || !topUp || !('bankName' in topUp.from)),
    )
    .map(({ id, amount, topUp }) => ({
      topupId: id,
      left: amount - (returned(world).get(id) ?? 0),
      from: topUp?.from ?? demoSource,
    }))
    .filter(({ left }) => left > 0);
}

/** Splits a withdrawal into refunds of earlier top-ups, the latest first. */
export function computeRefund(world: World, wallet: Wallet, pence: number, useOpenBanking: boolean) {
  // Asked for 5000 with a balance of 4000, and top-ups with 3000 and 2500 left, the loop yields
  // 3000 and 1000.
  let missing = Math.min(pence, wallet.balance);
  const refunds = [];
  for (const { topupId, left, from } of refundable(world, wallet, useOpenBanking)) {
    const amountInPence = Math.min(left, missing);
    // `refundable` lists no top-up with nothing left, so zero means that nothing is missing any
    // more.
    if (amountInPence === 0) break;
    missing -= amountInPence;
    refunds.push({
      topupId,
      amountInPence,
      ...('bankName' in from
        ? { method: 'OPEN_BANKING', bankName: from.bankName, bankAccountLastDigits: from.accountLastDigits }
        : {
            method: 'CARD',
            cardScheme: from.cardScheme,
            cardLast4Digits: from.last4Digits,
            cardExpiry: from.expiry ?? demoSource.expiry,
          }),
    });
  }
  // The total can be lower than the amount asked for, if the balance or the refundable top-ups
  // don't reach that far.
  return { amountInPence: refunds.reduce((sum, refund) => sum + refund.amountInPence, 0), refunds };
}

/** Pays out refunds. A repeated request with the same key does nothing. */
export function executeRefund(
  world: World,
  wallet: Wallet,
  { amountInPence, refunds }: { amountInPence: number; refunds: Refund[] },
  key: string | null,
) {
  // Requests without a key are carried out each time.
  if (key && executed(world).has(key)) return;
  const sum = refunds.reduce((total, refund) => total + refund.amountInPence, 0);
  // Includes bank top-ups, because the input doesn't say which setting the split was computed
  // with.
  const known = refundable(world, wallet, true);
  const isCovered = refunds.every(({ topupId, amountInPence: part }) =>
    known.some((topUp) => topUp.topupId === topupId && part > 0 && part <= topUp.left),
  );
  // Everything is checked before the first change, so a refused request books nothing and its key
  // stays free for another try.
  if (sum !== amountInPence || sum > wallet.balance || !isCovered) {
    throw new ApiError('These refunds are not possible', 'BAD_USER_INPUT');
  }
  if (key) executed(world).add(key);
  for (const { topupId, amountInPence: part } of refunds) {
    returned(world).set(topupId, (returned(world).get(topupId) ?? 0) + part);
  }
  // Booked as one negative transaction, however many top-ups it draws on.
  book(world, wallet, {
    type: 'UNLOAD',
    status: 'SETTLED',
    amount: -amountInPence,
    description: 'Withdrawal',
  });
}
