import { randomUUID } from 'node:crypto';
import { bookPayment, ukMonth } from '../bills/data';
import { customerData, sharedData, type World } from '../core/world';
import type { Customer } from '../customers';

export type Card = {
  id: string;
  /** The same for the same card, whoever holds it and however often it is added. */
  fingerprint: string;
  scheme: 'VISA' | 'MASTERCARD';
  lastFourDigits: string;
  month: number;
  year: number;
};

/** The debit cards that customers have stored. */
export const storedCards = customerData((customer, world): Card[] => {
  const { year } = ukMonth(world.startedAt);
  return ['acc-1001', 'acc-1016'].includes(customer.id)
    ? [
        {
          id: 'card-1',
          fingerprint: 'f-1',
          scheme: 'VISA',
          lastFourDigits: '0428',
          month: 3,
          year: year + 2,
        },
        {
          id: 'card-2',
          fingerprint: 'f-2',
          scheme: 'MASTERCARD',
          lastFourDigits: '7716',
          month: 11,
          year: year + 1,
        },
      ]
    : [];
});

/** What the card vendor's tokens stand for. */
export const vendorCards = sharedData(() => new Map<string, Card>());

export type Payment = {
  id: string;
  /** The same for each sending of the same request. */
  key: string | null;
  customer: Customer;
  card: Card;
  pence: number;
  returnURL: string;
  isCardStored: boolean;
  /** How it ended, as the app's return address says it. Nothing follows after that. */
  outcome?: Record<string, string>;
};

export const payments = sharedData(() => new Map<string, Payment>());

/** Starts a payment, unless this is a request for one that came before. */
export function startPayment(world: World, details: Omit<Payment, 'id' | 'outcome'>) {
  const { key } = details;
  const known = key && [...payments(world).values()].find((payment) => payment.key === key);
  if (known) return known;
  const payment: Payment = { ...details, id: randomUUID() };
  payments(world).set(payment.id, payment);
  return payment;
}

/** Ends a payment, once. Money moves only if nothing stands in the outcome. */
export function endPayment(world: World, payment: Payment, outcome: Record<string, string>) {
  if (payment.outcome) return;
  payment.outcome = outcome;
  if (Object.keys(outcome).length > 0) return;
  const { customer, card, pence, isCardStored } = payment;
  bookPayment(world, customer, pence);
  if (isCardStored) storedCards(world, customer).push(card);
}
