/*
 * Simulates card payments on the wallets in the world. A charge finds the card's owner, looks for
 * a reason to refuse, and is then declined, paid at once or left as a challenge, which is decided
 * later with the same refusal check. Paid and declined payments both go through book, the one
 * place here that changes a balance, and then send a push message with a link. No timer settles
 * payments: that happens when transactionsOf reads them.
 */
import { randomBytes } from 'node:crypto';
import type { Customer } from '../customers';
import type { World } from '../core/world';
import { pushTo } from '../phone/messages';
import { cardAccount, type Card, type Challenge, type Wallet } from './data';
import { cashbackOf, declineReasons, type DeclineReason, type Transaction, type Usage } from './history';

/** The largest contactless payment with a physical card, in pence. */
export const CONTACTLESS_LIMIT = 10_000;
/** How long a shop waits for the customer's approval. */
const APPROVAL_TIME = 5 * 60_000;
/** Time until a pending payment is settled. */
const SETTLING_TIME = 60_000;

/**
 * The amount is in pence and positive. It becomes negative when it is booked.
 */
export type Purchase = { cardNumber: string; amount: number; merchant: string; usage: Usage };
export type Outcome =
  | { result: 'paid' | 'declined'; transaction: Transaction }
  | { result: 'waiting'; challenge: Challenge }
  | { result: 'unknown' };

type Owner = { customer: Customer; wallet: Wallet; card: Card };

const pounds = (pence: number) => `£${(pence / 100).toFixed(2)}`;
const linkTo = (walletId: string, rest: string) => `larkspire://cashback/wallet/${walletId}/${rest}`;

/**
 * Searches the wallets of all customers, because a purchase names a card but not its owner. The
 * first match wins.
 */
function findOwner(world: World, isCard: (card: Card) => boolean): Owner | undefined {
  for (const customer of world.customers) {
    for (const wallet of cardAccount(world, customer).wallets) {
      const card = wallet.cards.find(isCard);
      if (card) return { customer, wallet, card };
    }
  }
  return undefined;
}

/** Callbacks that run after each card payment. */
export const afterSpending: ((world: World, wallet: Wallet) => void)[] = [];

/** Adds a transaction to a wallet and changes the balance by it. */
export function book(
  world: World,
  wallet: Wallet,
  entry: Omit<Transaction, 'id' | 'at' | 'cashbackAmount' | 'cashbackType'> & Partial<Transaction>,
): Transaction {
  // The entry is spread last, so its fields replace the defaults. This is how a payment brings its
  // own cashback, and a caller can also set the id or time.
  const transaction: Transaction = {
    id: `${wallet.id}-${randomBytes(4).toString('hex')}`,
    at: world.now(),
    cashbackAmount: 0,
    cashbackType: 'INVALID',
    ...entry,
  };
  // The newest transaction goes first. transactionsOf relies on this order when it checks only the
  // start of the list.
  wallet.transactions.unshift(transaction);
  // Amounts are signed: a payment of £12.50 is booked as -1250, so adding it lowers the balance.
  // Declined payments stay in the history without touching the balance.
  if (transaction.status !== 'DECLINED') wallet.balance += transaction.amount;
  // The callbacks run last, so they see the new transaction and balance. Declined payments have
  // this type too and also trigger them.
  if (transaction.type === 'AUTHORIZATION') for (const follow of afterSpending) follow(world, wallet);
  return transaction;
}

/**
 * The first reason that applies is the only one reported: a blocked card with too little money
 * gives CARD_BLOCKED. Both limits are inclusive, so a contactless payment of exactly 10,000 pence
 * passes, and the whole balance can be spent.
 */
function refusalOf({ wallet, card }: Owner, { amount, usage }: Purchase): DeclineReason | undefined {
  if (card.status !== 'ACTIVE') return 'CARD_INACTIVE';
  if (card.blocked) return 'CARD_BLOCKED';
  if (usage === 'CONTACTLESS' && !card.flags.contactlessEnabled) return 'CONTACTLESS_OFF';
  if (usage === 'CONTACTLESS' && amount > CONTACTLESS_LIMIT) return 'CONTACTLESS_LIMIT';
  if (usage === 'MAGNETIC_STRIPE' && !card.flags.magstripeEnabled) return 'MAGSTRIPE_OFF';
  if (amount > wallet.balance) return 'INSUFFICIENT_FUNDS';
  return undefined;
}

function decline(
  world: World,
  { customer, wallet, card }: Owner,
  purchase: Purchase,
  reason: DeclineReason,
): Outcome {
  const { amount, merchant, usage } = purchase;
  const transaction = book(world, wallet, {
    type: 'AUTHORIZATION',
    status: 'DECLINED',
    amount: -amount,
    description: merchant,
    cardId: card.id,
    usage,
    declineReason: reason,
  });
  const place = `transaction/${transaction.id}`;
  pushTo(world, customer, {
    notification: {
      title: `Payment of ${pounds(amount)} declined`,
      body: `${declineReasons[reason]}: ${merchant}`,
    },
    // This link opens the screen that enables the magnetic stripe.
    data: { link: linkTo(wallet.id, reason === 'MAGSTRIPE_OFF' ? `${place}/action/magstripe` : place) },
  });
  return { result: 'declined', transaction };
}

function settle(
  world: World,
  { customer, wallet, card }: Owner,
  { amount, merchant, usage }: Purchase,
): Outcome {
  const cashback = cashbackOf(merchant, amount);
  const transaction = book(world, wallet, {
    type: 'AUTHORIZATION',
    status: 'PENDING',
    amount: -amount,
    description: merchant,
    cardId: card.id,
    usage,
    ...cashback,
  });
  pushTo(world, customer, {
    notification: {
      title: `You spent ${pounds(amount)} at ${merchant}`,
      body: cashback.cashbackAmount
        ? `You earned ${pounds(cashback.cashbackAmount)} cashback.`
        : 'Tap to see the payment.',
    },
    data: { link: linkTo(wallet.id, `transaction/${transaction.id}`) },
  });
  return { result: 'paid', transaction };
}

/** Charges a card. An online payment waits for approval in the app if the customer is enrolled for that. */
export function charge(world: World, purchase: Purchase): Outcome {
  // Spaces are removed from the given number only, so stored card numbers must have none to match.
  const owner = findOwner(world, ({ number }) => number === purchase.cardNumber.replaceAll(/\s/g, ''));
  if (!owner) return { result: 'unknown' };
  const refusal = refusalOf(owner, purchase);
  if (refusal) return decline(world, owner, purchase, refusal);
  const { customer, wallet, card } = owner;
  const { amount, merchant, usage } = purchase;
  if (usage !== 'ONLINE' || !cardAccount(world, customer).isEnrolled) return settle(world, owner, purchase);

  // A challenge reserves no money and books no transaction. The balance can therefore change
  // before the customer answers.
  const challenge: Challenge = {
    token: randomBytes(12).toString('hex'),
    cardId: card.id,
    amount,
    merchant,
    usage,
    expiresAt: new Date(world.now().getTime() + APPROVAL_TIME),
    status: 'PENDING',
  };
  wallet.challenges.unshift(challenge);
  pushTo(world, customer, {
    notification: {
      title: `Approve ${pounds(amount)} at ${merchant}?`,
      body: 'Tap to approve or decline this payment.',
    },
    data: { link: linkTo(wallet.id, `challenge/${challenge.token}`) },
  });
  return { result: 'waiting', challenge };
}

/**
 * Nothing changes the status when the time runs out, so an expired challenge is still PENDING and
 * the time must be checked as well.
 */
export const isOpen = (world: World, { status, expiresAt }: Challenge) =>
  status === 'PENDING' && expiresAt > world.now();

/** Completes or declines a payment that waits for approval. Does nothing if it has expired or was decided before. */
export function decide(world: World, challenge: Challenge, isAccepted: boolean): Outcome | undefined {
  const owner = findOwner(world, ({ id }) => id === challenge.cardId);
  if (!owner || !isOpen(world, challenge)) return undefined;
  // The status changes before anything is booked, so a second call finds the challenge closed and
  // cannot charge twice.
  challenge.status = isAccepted ? 'ACCEPTED' : 'DECLINED';
  // The challenge stores only the card's id, so the number is added to make it a full purchase.
  const purchase = { ...challenge, cardNumber: owner.card.number };
  // An accepted payment is checked again, because the card may have been blocked or the money
  // spent meanwhile. It can thus end as declined although the challenge says ACCEPTED.
  const refusal = isAccepted ? refusalOf(owner, purchase) : 'NOT_APPROVED';
  return refusal ? decline(world, owner, purchase, refusal) : settle(world, owner, purchase);
}

/** A wallet's transactions. Pending payments are settled here once they are due. */
export function transactionsOf(world: World, { transactions }: Wallet): readonly Transaction[] {
  for (const transaction of transactions.slice(0, 50)) {
    // A payment is due after more than 60,000 ms: at exactly one minute it is still pending.
    const isDue = world.now().getTime() - transaction.at.getTime() > SETTLING_TIME;
    // Pending payments in the initial data stay pending.
    if (transaction.status === 'PENDING' && transaction.at > world.startedAt && isDue) {
      // Changes the stored transaction itself. The balance stays as it is, because book has
      // already subtracted the amount.
      transaction.status = 'SETTLED';
      transaction.type = 'SETTLEMENT';
    }
  }
  return transactions;
}
