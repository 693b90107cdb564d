import { randomUUID } from 'node:crypto';
import type { Customer } from '../../customers';
import { customerData, sharedData, type World } from '../../core/world';
import { storedCards, vendorCards, type Card } from '../../payments/data';
import { pushTo } from '../../phone/messages';
import { cardAccount, type Wallet } from '../data';
import type { TopUp } from '../history';
import { afterSpending, book } from '../payments';

const LEAST = 100;
/** In pence, for customers with a full and with a simple identity check. */
const limits = { full: { daily: 1_000_000, balance: 2_000_000 }, simple: { daily: 40_000, balance: 80_000 } };
const DAY = 86_400_000;

/** The smallest and the largest top-up that a wallet's limits allow now. */
export function allowanceOf(world: World, customer: Customer, { balance, transactions }: Wallet) {
  const { kycStatus } = cardAccount(world, customer).identity;
  const limit = limits[kycStatus === 'CDD' ? 'full' : 'simple'];
  const loaded = transactions
    // Top-ups in the initial data don't count.
    .filter(
      ({ type, at }) => type === 'LOAD' && at > world.startedAt && world.now().getTime() - at.getTime() < DAY,
    )
    .reduce((sum, { amount }) => sum + amount, 0);
  const left = Math.min(limit.daily - loaded, limit.balance - balance);
  return { minAmount: LEAST, maxAmount: left < LEAST ? 0 : left };
}

/** Tops up a wallet. A push message tells the customer, unless they have just paid with a card in the app. */
export function load(world: World, customer: Customer, wallet: Wallet, amount: number, topUp: TopUp) {
  book(world, wallet, { type: 'LOAD', status: 'SETTLED', amount, description: 'Top-up', topUp });
  if (topUp.type === 'ADHOC_TOPUP' && 'last4Digits' in topUp.from) return;
  pushTo(world, customer, {
    notification: {
      title: `£${(amount / 100).toFixed(2)} has arrived`,
      body: 'Your wallet has been topped up.',
    },
    data: { link: `larkspire://cashback/wallet/${wallet.id}` },
  });
}

export type AutoTopUp = {
  id: string;
  walletId: string;
  /** Unset for a top-up that runs when the balance is low. */
  type?: 'WEEKLY' | 'MONTHLY';
  dayNumber?: number;
  threshold?: number;
  amountInPence: number;
  status: 'ENABLED' | 'DISABLED' | 'INVALID' | 'CANCELLED';
  paymentMethodToken: string;
};

export const autoTopUps = customerData((customer, world): AutoTopUp[] => {
  const [wallet] = cardAccount(world, customer).wallets;
  if (customer.id !== 'acc-1001' || !wallet) return [];
  const shared = { walletId: wallet.id, paymentMethodToken: 'card-1' };
  return [
    {
      ...shared,
      id: 'auto-1',
      type: 'WEEKLY',
      dayNumber: 5,
      amountInPence: 2500,
      status: 'ENABLED',
    },
    { ...shared, id: 'auto-2', threshold: 2000, amountInPence: 5000, status: 'DISABLED' },
  ];
});

/** Fingerprints of cards that can be charged without asking their bank again. */
export const verifiedCards = customerData(() => new Set(['f-2']));

/** Stores a card for later payments, unless it is stored already. */
function keepCard(world: World, customer: Customer, card: Card) {
  const cards = storedCards(world, customer);
  const known = cards.find(({ fingerprint }) => fingerprint === card.fingerprint);
  if (!known) cards.push(card);
  return known ?? card;
}

const findStoredCard = (world: World, customer: Customer, id: string) =>
  storedCards(world, customer).find((card) => card.id === id);

/** Finds a stored card, or a new card by the card vendor's token. */
export const findCard = (world: World, customer: Customer, token: string) =>
  findStoredCard(world, customer, token) ?? vendorCards(world).get(token);

const sourceOf = ({ scheme, lastFourDigits, month, year }: Card) => ({
  cardScheme: scheme,
  last4Digits: lastFourDigits,
  expiry: `${String(month).padStart(2, '0')}/${year}`,
});

/** Runs the low-balance top-up when a payment takes the balance below the customer's threshold. */
afterSpending.push((world, wallet) => {
  for (const customer of world.customers) {
    const low = autoTopUps(world, customer).find(
      ({ walletId, status, threshold }) =>
        walletId === wallet.id &&
        status === 'ENABLED' &&
        threshold !== undefined &&
        wallet.balance < threshold,
    );
    const card = low && findStoredCard(world, customer, low.paymentMethodToken);
    if (!card) continue;
    load(world, customer, wallet, low.amountInPence, {
      type: 'LOW_BALANCE_TOPUP',
      fee: 0,
      from: sourceOf(card),
    });
  }
});

/** A card payment, or the check of a card, that needs the bank's approval. */
export type CardTransaction = {
  token: string;
  /** The idempotency key of the request that started it. */
  key: string | null;
  customer: Customer;
  card: Card;
  wallet: Wallet;
  /** 0 for the check of a card. */
  pence: number;
  isCardStored: boolean;
  /** The address to which the bank redirects after an approval on its own page. */
  redirectURL: string;
  state: 'new' | 'known' | 'approved' | 'refused' | 'done';
};

export const cardTransactions = sharedData(() => new Map<string, CardTransaction>());

/** Completes an approved transaction. Later calls do nothing. */
export function finish(world: World, transaction: CardTransaction) {
  if (transaction.state === 'done') return;
  transaction.state = 'done';
  const { customer, card, wallet, pence, isCardStored } = transaction;
  if (isCardStored) keepCard(world, customer, card);
  if (pence === 0) verifiedCards(world, customer).add(card.fingerprint);
  else load(world, customer, wallet, pence, { type: 'ADHOC_TOPUP', fee: 0, from: sourceOf(card) });
}

export type BankAccount = { token: string; bankName: string; lastDigits: string };

/** The bank accounts that customers have paid from. */
export const bankAccounts = customerData((customer): BankAccount[] =>
  customer.id === 'acc-1001' ? [{ token: 'bank-1', bankName: 'Starling Bank', lastDigits: '4821' }] : [],
);

export type BankPayment = {
  token: string;
  customer: Customer;
  wallet: Wallet;
  pence: number;
  account?: BankAccount;
  links?: { returnToAppUrl: string; successUrl: string; failUrl: string };
  state: 'open' | 'paid' | 'failed';
};

export const bankPayments = sharedData(() => new Map<string, BankPayment>());

export function openBankPayment(world: World, details: Pick<BankPayment, 'customer' | 'wallet' | 'pence'>) {
  const payment: BankPayment = { ...details, token: randomUUID(), state: 'open' };
  bankPayments(world).set(payment.token, payment);
  return payment;
}

/** Records the bank's decision. Later calls do nothing. */
export function endBankPayment(world: World, payment: BankPayment, isPaid: boolean) {
  if (payment.state !== 'open') return;
  payment.state = isPaid ? 'paid' : 'failed';
  if (!isPaid) return;
  const { customer, wallet, pence, account } = payment;
  const { bankName, lastDigits } = account!;
  const accounts = bankAccounts(world, customer);
  if (!accounts.includes(account!)) accounts.push(account!);
  load(world, customer, wallet, pence, {
    type: 'ADHOC_TOPUP',
    fee: 0,
    from: { bankName, accountLastDigits: lastDigits },
  });
}
