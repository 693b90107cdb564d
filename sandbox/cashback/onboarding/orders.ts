/*
 * Decides whether a customer may order Cashback Cards, and carries out the order. `placeOrder`
 * asks `canOrderWallet` again, compares the first person with the people known on the account, and
 * checks everybody's details. All of this comes before the first change, so a refused order leaves
 * no traces. After that it adds the wallet, the identity check if one is needed, and the service,
 * and remembers the order for repeated requests.
 */
import { randomUUID } from 'node:crypto';
import { billing, overduePence } from '../../bills/data';
import type { Customer } from '../../customers';
import { ApiError } from '../../core/graphql';
import { customerData, type World } from '../../core/world';
import { customerServices } from '../../services/data';
import { cardAccount, newCard, type Wallet } from '../data';
import { accountHolders } from './household';

/**
 * One person in an order. The first has to be the main cardholder, and a second is optional.
 */
type Orderer = {
  /** An ISO date and time: midnight in the UK on the day of birth. */
  dateOfBirth: string;
  email: string;
  firstName: string;
  lastName: string;
  isMainCardHolder: boolean;
  mobile: string;
};

/** Customers who have to show an identity document before their cards are made. */
const unknownToIssuer = ['acc-1012'];

/** Months without the card's monthly fee, for new cardholders. */
const freeMonths: Partial<Record<string, number>> = { 'acc-1013': 6 };
export const freeMonthsOf = ({ id }: Customer) => freeMonths[id] ?? 0;

/**
 * One card that is active or cancelled is enough to make this false. The wallet then counts as one
 * the customer has.
 */
const isOnItsWay = ({ cards }: Wallet) =>
  cards.every(({ status }) => status === 'INACTIVE' || status === 'IN_PROVISIONING');

/** Whether a customer may order cards, and why not. */
export function canOrderWallet(world: World, customer: Customer) {
  const refuse = (reason: string) => ({ canOrderWallet: false, reason });
  const { wallets } = cardAccount(world, customer);
  // Tested before the number of wallets, since a pending order has a wallet too and would
  // otherwise be reported as `HasWallet`.
  if (wallets.some(isOnItsWay)) return refuse('PendingOrder');
  if (wallets.length > 0) return refuse('HasWallet');
  if (overduePence(billing(world, customer)) > 0) return refuse('OutstandingDebt');
  if (customerServices(world, customer).services.length === 0) return refuse('NoEligibleService');
  return { canOrderWallet: true, reason: null };
}

/** The card's issuer refuses typographic apostrophes, dashes and separate accents. */
const isPrintable = (name: string) => /^[\p{L} ',.-]+$/u.test(name);
/**
 * The account may have "O’Brien-Walsh" while an order has to use "O'Brien-Walsh", because
 * `isPrintable` refuses the curly apostrophe. Only the first name is converted, so pass the
 * account's spelling first.
 */
const sameName = (one: string, other: string | undefined) => one.replaceAll('’', "'") === other;

/**
 * This locale writes dates as year-month-day, which can be compared as text. The time zone
 * matters: 1991-07-03T23:00Z is already 4 July in the UK.
 */
const ukDay = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/London' });

function isAdult(dateOfBirth: string, now: Date) {
  const [year, ...rest] = ukDay.format(now).split('-');
  // On 2025-06-10 the limit is 2007-06-10, so an 18th birthday counts. On 29 February the limit
  // may be a day that doesn't exist, which does no harm in a comparison of text.
  return dateOfBirth <= [Number(year) - 18, ...rest].join('-');
}

type Order = { id: string; key: string | null };

/**
 * Holds the customer's latest order only.
 */
const placed = customerData((): { order?: Order } => ({}));

/**
 * Creates a wallet with its cards. The cards are sent at once, unless the issuer wants an identity document first.
 * Repeated requests with the same key are one order.
 */
export function placeOrder(world: World, customer: Customer, orderers: Orderer[], key: string | null) {
  const { order } = placed(world, customer);
  // Has to come before `canOrderWallet`, which would refuse the repeated request because of the
  // wallet that the first one created.
  if (order && key && order.key === key) return order;
  const { canOrderWallet: canOrder, reason } = canOrderWallet(world, customer);
  if (!canOrder) throw new ApiError(`There can be no order: ${reason}`, 'CONFLICT');
  // From here on birth dates are UK days, the form that both the account's dates and `isAdult`
  // use.
  const people = orderers.map((orderer) => ({
    ...orderer,
    dateOfBirth: ukDay.format(new Date(orderer.dateOfBirth)),
  }));
  const known = accountHolders(world, customer);
  const main = known.find(
    ({ firstName, lastName }) =>
      sameName(firstName, people[0]?.firstName) && sameName(lastName, people[0]?.lastName),
  );
  // The main cardholder has to be on the account with the same date of birth. A second person
  // needn't be, but has to be an adult with an email and a mobile number like the first.
  const isSound =
    main?.dateOfBirth === people[0]!.dateOfBirth &&
    people.length <= 2 &&
    people.every(({ isMainCardHolder }, place) => isMainCardHolder === (place === 0)) &&
    people.every(({ firstName, lastName }) => isPrintable(firstName) && isPrintable(lastName)) &&
    people.every(({ email, mobile, dateOfBirth }) => email && mobile && isAdult(dateOfBirth, world.now()));
  if (!isSound) throw new ApiError('The order is not complete', 'BAD_USER_INPUT');

  const account = cardAccount(world, customer);
  const needsDocument = unknownToIssuer.includes(customer.id);
  // For `acc-1012` the wallet is `w-1012`, with the cards `w-1012-card` and `w-1012-card-2`.
  const id = `w-${customer.id.replace('acc-', '')}`;
  const cards = people.map(({ isMainCardHolder, ...person }, place) =>
    newCard({
      id: place === 0 ? `${id}-card` : `${id}-card-${place + 1}`,
      holder: { ...person, id: place === 0 ? main!.id : `${customer.id}-second`, title: '' },
      isMainCardHolder,
      status: needsDocument ? 'IN_PROVISIONING' : 'INACTIVE',
      now: world.now(),
    }),
  );
  account.wallets.push({ id, status: 'ACTIVE', balance: 0, cards, transactions: [], challenges: [] });
  // The cards stay in provisioning until `judge` accepts or refuses the document.
  if (needsDocument) {
    account.identity = { kycStatus: 'SDD', neededCheck: 'DOCUMENT_CHECK', reason: 'UNKNOWN' };
  }
  customerServices(world, customer).services.push({
    id,
    name: 'CASHBACK',
    // A getter, so that the service follows its cards: it goes live when the first of them is
    // activated, without anyone updating it.
    get status() {
      return cards.some(({ status }) => status === 'ACTIVE') ? 'LIVE' : 'IN_PROGRESS';
    },
  });
  return (placed(world, customer).order = { id: randomUUID(), key });
}
