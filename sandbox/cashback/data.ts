import type { Customer } from '../customers';
import { customerData, type World } from '../core/world';
import { customerServices, inGroup } from '../services/data';
import { history, type Transaction, type Usage } from './history';

export type Holder = {
  id: string;
  title: string;
  firstName: string;
  lastName: string;
  email: string;
  /** Empty if none is known. */
  mobile: string;
  /** YYYY-MM-DD */
  dateOfBirth: string;
  optedInToMarketing?: boolean;
};

export type Card = {
  id: string;
  /** IN_PROVISIONING until the issuer has verified the customer's identity. */
  status: 'ACTIVE' | 'INACTIVE' | 'IN_PROVISIONING' | 'LOST' | 'CANCELLED';
  type: 'PHYSICAL' | 'VIRTUAL';
  isMainCardHolder: boolean;
  holderDetails: Holder;
  number: string;
  cvv: string;
  pin: string;
  expiresOn: Date;
  blocked: boolean;
  flags: { contactlessEnabled: boolean; atmWithdrawalsEnabled: boolean; magstripeEnabled: boolean };
};

/** An online payment that waits for the cardholder's approval. */
export type Challenge = {
  token: string;
  cardId: string;
  amount: number;
  merchant: string;
  usage: Usage;
  expiresAt: Date;
  status: 'PENDING' | 'ACCEPTED' | 'DECLINED';
};

export type Wallet = {
  id: string;
  status: 'ACTIVE' | 'CLOSED';
  /** Pence. */
  balance: number;
  cards: Card[];
  /** The latest first. */
  transactions: Transaction[];
  challenges: Challenge[];
};

/** The state of the issuer's identity check. */
export type Identity = {
  kycStatus: 'UNKNOWN' | 'SDD' | 'SDD_EXPIRED' | 'CDD' | 'MIGRATION_EXCEPTION';
  neededCheck: 'UNKNOWN' | 'ID_CHECK' | 'DOCUMENT_CHECK';
  reason:
    | 'UNKNOWN'
    | 'AWAITING_RESULT'
    | 'CHECK_FAILED'
    | 'CHECK_FAILED_NEEDS_REUPLOAD'
    | 'CHECK_FAILED_PERMANENTLY';
};

type CardAccount = {
  wallets: Wallet[];
  identity: Identity;
  /** Whether the customer approves online payments in the app. */
  isEnrolled: boolean;
  /** The delivery address for cards. */
  address: { lines: string[]; postcode: string };
};

type Choice = {
  id: string;
  payments: number;
  /** Pence. */
  balance?: number;
  perDay?: number;
  busySince?: number;
  cardStatus?: Card['status'];
  cardType?: Card['type'];
  /** The first name of a second cardholder, who has no mobile number. */
  secondHolder?: string;
};

/** Wallets for special cases. Other customers with a Cashback Card have one wallet with two years of payments. */
const chosen: Partial<Record<string, Choice[]>> = {
  'acc-1005': [
    { id: 'w-1005', payments: 40 },
    { id: 'w-2005', payments: 7, balance: 3210, cardType: 'VIRTUAL' },
  ],
  'acc-1009': [{ id: 'w-1009', payments: 20_000, perDay: 8 }],
  'acc-1010': [{ id: 'w-1010', payments: 0, cardStatus: 'INACTIVE' }],
  'acc-1014': [{ id: 'w-1014', payments: 60 }],
  'acc-1015': [{ id: 'w-1015', payments: 90, secondHolder: 'Noor' }],
};

const proven: Identity = { kycStatus: 'CDD', neededCheck: 'UNKNOWN', reason: 'UNKNOWN' };

/** Customers whose identity isn't verified yet. */
const identities: Partial<Record<string, Identity>> = {
  'acc-1014': { kycStatus: 'SDD', neededCheck: 'DOCUMENT_CHECK', reason: 'UNKNOWN' },
};

/** Makes a card number with a valid check digit from a number of at most ten digits. */
function cardNumber(seed: number) {
  const digits = `55001${String(seed).padStart(10, '0')}`;
  const sum = [...digits].reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 0 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

const hash = (text: string) =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9_999_999_967, 7);

type Holding = Pick<Card, 'id' | 'isMainCardHolder'> &
  Partial<Pick<Card, 'status' | 'type'>> & { holder: Holder; now: Date };

/** Creates a card. Its number, CVV and PIN follow from its id, so they stay the same after a reset. */
export function newCard({
  id,
  holder,
  isMainCardHolder,
  status = 'INACTIVE',
  type = 'PHYSICAL',
  now,
}: Holding): Card {
  const seed = hash(id);
  return {
    id,
    status,
    type,
    isMainCardHolder,
    holderDetails: holder,
    number: cardNumber(seed),
    cvv: String(100 + (seed % 900)),
    pin: String(1000 + (seed % 9000)),
    expiresOn: new Date(Date.UTC(now.getUTCFullYear() + 3, now.getUTCMonth() + 1, 0)),
    blocked: false,
    flags: { contactlessEnabled: true, atmWithdrawalsEnabled: true, magstripeEnabled: false },
  };
}

/** The customer's details as the card issuer has them. */
export const holderOf = ({ id, firstName, lastName, email, mobile }: Customer): Holder => ({
  id: `${id}-holder`,
  title: 'Mx',
  firstName,
  lastName,
  email,
  mobile,
  dateOfBirth: '1984-05-17',
});

function newWallet(customer: Customer, now: Date, choice: Choice): Wallet {
  const {
    id,
    payments,
    perDay = 3,
    busySince,
    cardStatus = 'ACTIVE',
    cardType,
    secondHolder,
    balance = 18_450,
  } = choice;
  const holder = holderOf(customer);
  const cards = [
    newCard({ id: `${id}-card`, holder, isMainCardHolder: true, status: cardStatus, type: cardType, now }),
  ];
  if (secondHolder) {
    const second = {
      ...holder,
      id: `${customer.id}-second`,
      firstName: secondHolder,
      email: `${secondHolder.toLowerCase()}.${customer.lastName.toLowerCase()}@example.com`,
      mobile: '',
      dateOfBirth: '1986-11-02',
    };
    cards.push(
      newCard({ id: `${id}-card-2`, holder: second, isMainCardHolder: false, status: 'ACTIVE', now }),
    );
  }
  return {
    id,
    status: 'ACTIVE',
    balance: payments ? balance : 0,
    cards,
    transactions: history(id, `${id}-card`, { payments, perDay, busySince }, now),
    challenges: [],
  };
}

export const cardAccount = customerData((customer, world): CardAccount => {
  const services = inGroup(customerServices(world, customer).services, 'cashback');
  const choices = chosen[customer.id] ?? services.map(({ id }) => ({ id, payments: 340, busySince: 200 }));
  const wallets = choices.map((choice) => newWallet(customer, world.startedAt, choice));
  for (const { id, status } of services) {
    const wallet = wallets.find((one) => one.id === id);
    if (wallet && status !== 'LIVE') wallet.status = 'CLOSED';
  }
  const house = Number(customer.id.slice(-2));
  return {
    wallets,
    identity: identities[customer.id] ?? proven,
    isEnrolled: false,
    address: { lines: [`${house + 11} Mill Lane`, 'Larkford'], postcode: `LK${house} 4QV` },
  };
});

export const findWallet = (world: World, customer: Customer, walletId: string) =>
  cardAccount(world, customer).wallets.find(({ id }) => id === walletId);

export const findCard = (world: World, customer: Customer, cardId: string) =>
  cardAccount(world, customer)
    .wallets.flatMap(({ cards }) => cards)
    .find(({ id }) => id === cardId);
