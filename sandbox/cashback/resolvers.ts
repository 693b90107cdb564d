/*
 * Answers the app's GraphQL queries about wallets, cards and transactions from the customer's card
 * account. The queries find stored objects, and the resolvers for wallets, cards and transactions
 * derive further fields from them. The transaction queries read through transactionsOf, so a query
 * can also settle payments that are due. monthlyCashback reads the wallet's list directly, which
 * gives the same sum because settling changes no cashback.
 */
import { firstOfMonth, ukMonth } from '../bills/data';
import type { GraphQLContext, Resolvers } from '../core/service';
import { pushSettings } from '../settings/data';
import { cardAccount, findCard, findWallet as walletOf, type Card, type Wallet } from './data';
import { declineReasons, merchants, type TopUp, type Transaction } from './history';
import { CONTACTLESS_LIMIT, isOpen, transactionsOf } from './payments';

const accountOf = ({ world, customer }: GraphQLContext) => cardAccount(world, customer);

const findWallet = ({ world, customer }: GraphQLContext, walletId: string) =>
  walletOf(world, customer, walletId);

/**
 * Looks through all of the customer's wallets, as the queries for details pass no wallet id.
 */
const findTransaction = (context: GraphQLContext, transactionId: string) =>
  accountOf(context)
    .wallets.flatMap((wallet) => transactionsOf(context.world, wallet))
    .find(({ id }) => id === transactionId);

/**
 * The Canadian format writes dates as 2027-07-01. The time zone decides the day: 23:30 UTC on 30
 * June 2027 belongs to 1 July.
 */
const ukDay = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/London' });

/**
 * A Map keeps the order in which keys were added, so with the newest transaction first, the newest
 * day also comes first.
 */
function groupByDay(transactions: readonly Transaction[]) {
  const days = new Map<string, Transaction[]>();
  for (const transaction of transactions) {
    const date = ukDay.format(transaction.at);
    const day = days.get(date) ?? [];
    day.push(transaction);
    days.set(date, day);
  }
  return [...days].map(([date, ofDay]) => {
    // Declined payments are listed under their day but count in neither total. Payments are
    // negative, so subtracting them gives a positive spend: -1250 and -300 make 1550. A positive
    // amount of 1000 on the same day would lower that to 550.
    const paid = ofDay.filter(({ status }) => status !== 'DECLINED');
    return {
      date,
      totalSpend: paid.reduce((sum, { amount }) => sum - amount, 0),
      cashbackEarned: paid.reduce((sum, { cashbackAmount }) => sum + cashbackAmount, 0),
      transactions: ofDay,
    };
  });
}

/** Details for the top-ups in the initial data. */
const demoTopUp: TopUp = {
  type: 'ADHOC_TOPUP',
  fee: 50,
  from: { cardScheme: 'VISA', last4Digits: '1234' },
};

export const cashbackResolvers: Resolvers = {
  Query: {
    cbcWallets: (_, __, context) => accountOf(context).wallets,
    cbcWallet: (_, { walletId }, context) => findWallet(context, walletId),
    cbcCard: (_, { cardId }, { world, customer }) => findCard(world, customer, cardId),
    // Null for customers who have never ordered a card.
    cbcAccount: (_, __, context) =>
      accountOf(context).wallets.length === 0
        ? null
        : {
            qvAccountId: context.customer.id,
            kycStatus: accountOf(context).identity.kycStatus,
            needsKycChecks: {
              needsKycChecks: accountOf(context).identity.neededCheck !== 'UNKNOWN',
              neededCheck: accountOf(context).identity.neededCheck,
              reason: accountOf(context).identity.reason,
              applicantName: `${context.customer.firstName} ${context.customer.lastName}`,
            },
            isEnrolledForInAppChallenges: accountOf(context).isEnrolled,
            pushNotificationsPreferences: pushSettings(context.world, context.customer).preferences,
          },
    cbcListGroupedTransactions: (_, { options: { walletId, offset = 0, limit = 100 } }, context) => {
      const wallet = findWallet(context, walletId);
      // The offset and limit count transactions and not days. Grouping comes afterwards, so a
      // day's totals cover just the transactions on this page.
      return wallet && groupByDay(transactionsOf(context.world, wallet).slice(offset, offset + limit));
    },
    // Both ends of the period are included. A date that cannot be parsed makes each comparison
    // false and gives an empty list.
    cbcTransactions: (_, { options: { walletId, from, to } }, context) => {
      const wallet = findWallet(context, walletId);
      return (
        wallet &&
        transactionsOf(context.world, wallet).filter(({ at }) => at >= new Date(from) && at <= new Date(to))
      );
    },
    cbcTransactionDetails: (_, { id }, context) => {
      const transaction = findTransaction(context, id);
      if (!transaction) return null;
      const { cardId, description, usage, declineReason } = transaction;
      const card = accountOf(context)
        .wallets.flatMap(({ cards }) => cards)
        .find((one) => one.id === cardId);
      // A transaction without a matching card, for example one with no card id, shows the
      // customer's own name.
      const { firstName, lastName } = card?.holderDetails ?? context.customer;
      // Payments are negative, so the percentage needs the absolute value: 25p back on £12.50 is
      // 2500 / 1250 = 2. For an amount of 0 the percentage below stays 0 instead of dividing by
      // zero.
      const paid = Math.abs(transaction.amount);
      // The fourth entry of a merchant's row is the company name. Shops that are not in the list
      // appear under their description.
      const company = merchants.find(([name]) => name === description)?.[3] ?? description;
      return {
        ...transaction,
        amountInPence: transaction.amount,
        cardHolderName: `${firstName} ${lastName}`,
        cardUsageType: usage ?? 'OTHER',
        cashbackEarnedInPence: transaction.cashbackAmount,
        cashbackEarnedPercent: paid && Math.round((transaction.cashbackAmount * 100) / paid),
        // The API has no other reasons than these two.
        declineReason: declineReason && (declineReason === 'INSUFFICIENT_FUNDS' ? declineReason : 'OTHER'),
        location:
          usage === 'ONLINE'
            ? { name: company }
            : {
                name: company,
                street: '4 Mill Lane',
                city: 'Bristol',
                country: 'United Kingdom',
                postcode: 'BS1 4DJ',
              },
        transactionDate: transaction.at.toISOString(),
      };
    },
    cbcTopupDetails: (_, { id }, context) => {
      const transaction = findTransaction(context, id);
      if (!transaction) return null;
      const { type, fee, from } = transaction.topUp ?? demoTopUp;
      // The two kinds of source are told apart by the bankName field, and __typename tells GraphQL
      // which type of payment details this is.
      return {
        id,
        amountInPence: transaction.amount,
        feeInPence: fee ?? null,
        transactionDate: transaction.at.toISOString(),
        type,
        paymentDetails:
          'bankName' in from
            ? {
                __typename: 'CbcTopupOpenBankingPayment',
                bankName: from.bankName,
                bankAccountLastDigits: from.accountLastDigits,
              }
            : {
                __typename: 'CbcTopupCardPayment',
                cardType: 'DEBIT',
                cardScheme: from.cardScheme,
                cardLastFourDigits: from.last4Digits,
              },
      };
    },
    // The contactless limit shown is the same constant that refuses larger payments in
    // payments.ts.
    cbcLimits: () => ({
      contactless: CONTACTLESS_LIMIT,
      contactlessApplePay: 0,
      contactlessGooglePayLocked: CONTACTLESS_LIMIT,
      conctactlessGooglePayUnlocked: 0,
    }),
  },
  Mutation: {
    cbcEnrollForInAppChallenges: (_, __, context) => {
      // From now on, charge lets the customer's online payments wait for approval.
      accountOf(context).isEnrolled = true;
      return true;
    },
  },
  CbcWallet: {
    balance: ({ balance }: Wallet) => ({ available: balance }),
    monthlyCashback: ({ transactions }: Wallet, _, { world }) => {
      const { year, month } = ukMonth(world.now());
      const monthStart = firstOfMonth(year, month);
      // Pending payments count as well, since only declined ones are left out.
      return transactions
        .filter(({ at, status }) => at >= monthStart && status !== 'DECLINED')
        .reduce((sum, { cashbackAmount }) => sum + cashbackAmount, 0);
    },
    // Expired challenges remain in the wallet as PENDING, so they are filtered out here by time.
    transactionChallenges: ({ challenges }: Wallet, _, { world }) =>
      challenges
        .filter((challenge) => isOpen(world, challenge))
        .map(({ token, amount, merchant, expiresAt, status }) => ({
          token,
          amount: `£${(amount / 100).toFixed(2)}`,
          merchantName: merchant,
          expiresAt: expiresAt.toISOString(),
          status,
        })),
    // Exactly one card is required, so a wallet without cards gives false, as does one with two.
    canAddCard: ({ cards }: Wallet) => ({ canAddCard: cards.length === 1 }),
  },
  CbcCard: {
    // A block is a separate flag on the card and does not show here: a blocked card with status
    // ACTIVE is still LIVE.
    validity: ({ status }: Card) => (status === 'ACTIVE' ? 'LIVE' : 'PROCESSING'),
    providerId: ({ id }: Card) => id,
    last4Digits: ({ number }: Card) => number.slice(-4),
    expiryDate: ({ expiresOn }: Card) => expiresOn.toISOString(),
  },
  CbcTransaction: {
    declineReasonDescription: ({ declineReason }: Transaction) =>
      declineReason ? declineReasons[declineReason] : null,
  },
};
