/*
 * Lists a customer's stored debit cards and starts payments. The three mutations differ in where
 * the card comes from and whether it is to be stored; all go through `pay`, which checks the
 * order, records it and returns the address of the bank's page. Money moves later, in
 * `endPayment`.
 */
import { ApiError } from '../core/graphql';
import type { GraphQLContext, Resolvers } from '../core/service';
import { startPayment, storedCards, vendorCards, type Card } from './data';

/** The app's own address, the only one to which the bank's page may redirect. */
const RETURN_URL = 'larkspire://top-up';

type Order = { amount: { value: number }; returnURL: string };

/** Starts a payment and returns the address of the bank's page. */
function pay(
  { world, customer, request }: GraphQLContext,
  card: Card | undefined,
  { amount, returnURL }: Order,
  isCardStored = false,
) {
  if (!card) throw new ApiError('There is no such card', 'NOT_FOUND');
  if (returnURL !== RETURN_URL) throw new ApiError('Unknown return address', 'BAD_USER_INPUT');
  // The value is in pence, so £5 and £2,000 are both still allowed.
  if (amount.value < 500 || amount.value > 200_000)
    throw new ApiError('The amount is out of range', 'BAD_USER_INPUT');
  // A repeated key makes `startPayment` return the earlier payment, so a retry gets the same bank
  // page. Without the header the key is null, and each request starts a new payment.
  const key = request.headers.get('idempotency-key');
  const pence = amount.value;
  const { id } = startPayment(world, { key, customer, card, pence, returnURL, isCardStored });
  return new URL(`bank/${id}`, request.url).href;
}

const newCard = ({ world }: GraphQLContext, token: string) => vendorCards(world).get(token);

/**
 * Months count from 0 in `Date.UTC`, and day 0 is the day before the first. Month 3 of 2027 thus
 * means "0 April", which is 2027-03-31.
 */
const lastDayOf = ({ month, year }: Card) => new Date(Date.UTC(year, month, 0)).toISOString().slice(0, 10);

export const paymentsResolvers: Resolvers = {
  Query: {
    bills: () => ({}),
    cbcPaymentsMethods: (_, __, { world, customer }) => ({
      cards: storedCards(world, customer).map((card) => ({
        ...card,
        last4Digits: card.lastFourDigits,
        scheme: card.scheme.toLowerCase(),
        expiryDate: lastDayOf(card),
      })),
    }),
  },
  BillsPayments: {
    paymentMethods: (_, __, { world, customer }) =>
      storedCards(world, customer).map(({ month, year, ...card }) => ({ ...card, expiry: { month, year } })),
    makePayment: (_, { paymentMethod, ...order }, context) => {
      const cards = storedCards(context.world, context.customer);
      return pay(
        context,
        cards.find(({ id }) => id === paymentMethod),
        order,
      );
    },
    makePaymentAndStore: (_, { externalPaymentMethod, ...order }, context) =>
      pay(context, newCard(context, externalPaymentMethod), order, true),
    makePaymentOneOff: (_, { externalPaymentMethod, ...order }, context) =>
      pay(context, newCard(context, externalPaymentMethod), order),
  },
};
