/*
 * Defines which messages each demo customer gets, and keeps what the app reports about them. A
 * customer's entry lists fixed messages and functions such as `billDue`, which make a message from
 * the current billing or none at all. `customerMessages` works the list out anew on each call, so
 * the bill message goes away once nothing is owed. Impressions, clicks and dismissals are stored
 * beside it and refer to messages by id.
 */
import type { Customer } from '../customers';
import { billing, type Billing } from '../bills/data';
import { customerData } from '../core/world';

/** A message. The service adds its id and the full addresses of pictures. */
type Message = {
  type: 'pop-up' | 'notification' | 'notification-centre' | 'suggested-action';
  title: string;
  text: string;
  link?: string;
  /** The name of a file in `pictures/`. Its version for dark mode ends in "-dark". */
  picture?: string;
  /**
   * The service spreads these last into the card's own extras, so a key named `type` or `priority`
   * here would replace the computed one.
   */
  extras?: Record<string, string>;
};

/** The newest bill, until it is paid. */
function billDue({ bills, balancePence }: Billing): Message | undefined {
  // A negative balance is credit and gives no message either.
  if (balancePence <= 0) return undefined;
  // Takes the last bill as the newest, so `bills` must run from old to new and can't be empty
  // while money is owed. The zone decides the month near midnight: a bill issued on 30 June at
  // 23:30 UTC is a July bill in London.
  const month = bills
    .at(-1)!
    .issuedAt.toLocaleDateString('en-GB', { month: 'long', timeZone: 'Europe/London' });
  // The balance is in whole pence, so 4250 becomes £42.50.
  const amount = (balancePence / 100).toLocaleString('en-GB', { style: 'currency', currency: 'GBP' });
  return {
    type: 'notification',
    title: `${amount} is due`,
    text: `See your ${month} bill`,
    link: 'qv://bills',
    extras: { status: 'INFO' },
  };
}
/**
 * Shared by two customers. One of them gets a spread copy with another title, and its `extras`
 * replace these as a whole rather than merge with them.
 */
const readingDue: Message = {
  type: 'notification',
  title: 'Time for a meter reading',
  text: 'Send it for an exact bill',
  link: 'qv://services/energy/submit-a-reading',
  extras: { status: 'NONE' },
};
/**
 * The picture needs two files, `refer.png` and `refer-dark.png`.
 */
const referral: Message = {
  type: 'suggested-action',
  title: 'Bring a friend',
  text: 'You both get £50 off your bills.',
  link: 'qv://home/incentives/refer-a-friend',
  picture: 'refer',
};
const card: Message = {
  type: 'suggested-action',
  title: 'Shop with your Cashback Card',
  text: 'What you earn comes off your next bill.',
  link: 'qv://cashback/wallets',
  picture: 'card',
};
const welcome: Message = {
  type: 'notification-centre',
  title: 'Welcome to QV',
  text: 'Your broadband is on its way. We write to you before the engineer comes.',
  link: 'qv://services/broadband',
};
const news: Message[] = [
  {
    type: 'notification-centre',
    title: 'Your latest bill is ready',
    text: 'See what you used, and what it cost.',
    link: 'qv://bills',
  },
  {
    type: 'notification-centre',
    title: 'Is it really us?',
    text: 'We never ask for your password or a code on the phone. If somebody does, hang up.',
  },
  {
    type: 'notification-centre',
    title: 'Moving soon?',
    text: 'Tell us four weeks ahead, and your services move with you.',
    link: 'qv://support/home',
  },
];

/** Messages by customer id. Other customers get none. */
const messages: Partial<Record<string, (Message | typeof billDue)[]>> = {
  'acc-1001': [billDue, readingDue, referral, card, ...news],
  'acc-1005': [
    {
      type: 'pop-up',
      title: 'You both get £50',
      text: 'Bring a friend with two services over to us, and we take £50 off your bill and off theirs.',
      link: 'qv://home/incentives/refer-a-friend',
      picture: 'refer',
      extras: { callToActionText: 'Invite a friend' },
    },
    {
      type: 'pop-up',
      title: 'Your mobile belongs here too',
      text: 'Bring your number over, and the bill for it comes with all the others.',
      link: 'qv://services/mobile',
      picture: 'services',
    },
    {
      type: 'notification',
      title: "Your last payment didn't go through",
      text: 'Pay by card today, and nothing else changes.',
      link: 'qv://bill-payment-form',
      extras: { status: 'ERROR' },
    },
    { ...readingDue, title: 'Your meter reading is late', extras: { status: 'WARNING' } },
    {
      type: 'notification',
      title: 'Our phone lines close early on Friday',
      text: 'You can reach us in the app until midnight.',
    },
  ],
  'acc-1006': [welcome],
  'acc-1007': [referral],
};

/** A customer's messages, and the events that the app has sent about them. */
export const customerMessages = customerData((customer: Customer, world) => ({
  messages: () =>
    (messages[customer.id] ?? []).flatMap((entry, index) => {
      const message = typeof entry === 'function' ? entry(billing(world, customer)) : entry;
      // The id comes from the place in the full list, before missing messages drop out. For
      // acc-1001 the meter reading is `acc-1001-2` whether or not a bill is due, so a stored
      // dismissal keeps pointing to the same message. An entry added in the middle shifts the ids
      // after it.
      return message ? [{ ...message, id: `${customer.id}-${index + 1}` }] : [];
    }),
  impressions: new Set<string>(),
  clicks: [] as string[],
  dismissals: new Set<string>(),
}));
