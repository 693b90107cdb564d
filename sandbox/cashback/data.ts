import type { Customer } from '../customers';
import { customerData } from '../core/world';
import { customerServices, inGroup } from '../services/data';
import { history, type Transaction } from './history';

export type Card = {
  id: string;
  status: 'ACTIVE' | 'INACTIVE';
  isMainCardHolder: boolean;
  holderDetails: { firstName: string; lastName: string; mobile: string };
};

export type Wallet = {
  id: string;
  status: 'ACTIVE' | 'CLOSED';
  /** Pence. */
  balance: number;
  cards: Card[];
  /** The latest first. */
  transactions: Transaction[];
};

export type CardAccount = {
  wallets: Wallet[];
  isEnrolled: boolean;
};

type Choice = { id: string; payments: number; perDay?: number; cardStatus?: Card['status'] };

/** Customers whose wallets show something special. Everybody else with the service has one of two hundred payments. */
const chosen: Partial<Record<string, Choice[]>> = {
  'acc-1005': [
    { id: 'w-1005', payments: 40 },
    { id: 'w-2005', payments: 7 },
  ],
  'acc-1009': [{ id: 'w-1009', payments: 20_000, perDay: 8 }],
  'acc-1010': [{ id: 'w-1010', payments: 0, cardStatus: 'INACTIVE' }],
};

function newWallet(customer: Customer, now: Date, choice: Choice): Wallet {
  const { id, payments, perDay = 3, cardStatus = 'ACTIVE' } = choice;
  const { firstName, lastName, mobile } = customer;
  return {
    id,
    status: 'ACTIVE',
    balance: payments ? 18_450 : 0,
    cards: [
      {
        id: `${id}-card`,
        status: cardStatus,
        isMainCardHolder: true,
        holderDetails: { firstName, lastName, mobile },
      },
    ],
    transactions: history(id, payments, perDay, now),
  };
}

export const cardAccount = customerData((customer, world): CardAccount => {
  const services = inGroup(customerServices(world, customer).services, 'cashback');
  const choices = chosen[customer.id] ?? services.map(({ id }) => ({ id, payments: 237 }));
  const wallets = choices.map((choice) => newWallet(customer, world.startedAt, choice));
  for (const { id, status } of services) {
    const wallet = wallets.find((one) => one.id === id);
    if (wallet && status !== 'LIVE') wallet.status = 'CLOSED';
  }
  return { wallets, isEnrolled: false };
});
