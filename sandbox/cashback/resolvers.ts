import type { GraphQLContext, Resolvers } from '../core/service';
import { pushSettings } from '../settings/data';
import { cardAccount, type Wallet } from './data';
import type { Transaction } from './history';

const accountOf = ({ world, customer }: GraphQLContext) => cardAccount(world, customer);

const findWallet = (context: GraphQLContext, walletId: string) =>
  accountOf(context).wallets.find(({ id }) => id === walletId);

const findTransaction = (context: GraphQLContext, transactionId: string) =>
  accountOf(context)
    .wallets.flatMap(({ transactions }) => transactions)
    .find(({ id }) => id === transactionId);

const ukDay = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/London' });

function groupByDay(transactions: readonly Transaction[]) {
  const days = new Map<string, Transaction[]>();
  for (const transaction of transactions) {
    const date = ukDay.format(transaction.at);
    const day = days.get(date) ?? [];
    day.push(transaction);
    days.set(date, day);
  }
  return [...days].map(([date, ofDay]) => {
    const paid = ofDay.filter(({ status }) => status !== 'DECLINED');
    return {
      date,
      totalSpend: paid.reduce((sum, { amount }) => sum - amount, 0),
      cashbackEarned: paid.reduce((sum, { cashbackAmount }) => sum + cashbackAmount, 0),
      transactions: ofDay,
    };
  });
}

export const cashbackResolvers: Resolvers = {
  Query: {
    cbcWallets: (_, __, context) => accountOf(context).wallets,
    cbcWallet: (_, { walletId }, context) => findWallet(context, walletId),
    // Whoever has never ordered a card has no account for it.
    cbcAccount: (_, __, context) =>
      accountOf(context).wallets.length === 0
        ? null
        : {
            qvAccountId: context.customer.id,
            kycStatus: 'CDD',
            needsKycChecks: { needsKycChecks: false, neededCheck: 'UNKNOWN', reason: 'UNKNOWN' },
            isEnrolledForInAppChallenges: accountOf(context).isEnrolled,
            pushNotificationsPreferences: pushSettings(context.world, context.customer).preferences,
          },
    cbcListGroupedTransactions: (_, { options: { walletId, offset = 0, limit = 100 } }, context) => {
      const wallet = findWallet(context, walletId);
      return wallet && groupByDay(wallet.transactions.slice(offset, offset + limit));
    },
    cbcTransactions: (_, { options: { walletId, from, to } }, context) =>
      findWallet(context, walletId)?.transactions.filter(
        ({ at }) => at >= new Date(from) && at <= new Date(to),
      ),
    cbcTransactionDetails: (_, { id }, context) => {
      const transaction = findTransaction(context, id);
      if (!transaction) return null;
      const { firstName, lastName } = context.customer;
      return {
        ...transaction,
        amountInPence: transaction.amount,
        cardHolderName: `${firstName} ${lastName}`,
        cardUsageType: 'CONTACTLESS',
        cashbackEarnedInPence: transaction.cashbackAmount,
        declineReason: transaction.status === 'DECLINED' ? 'INSUFFICIENT_FUNDS' : null,
        location: {
          name: transaction.description,
          street: '4 Mill Lane',
          city: 'Bristol',
          country: 'United Kingdom',
          postcode: 'BS1 4DJ',
        },
        transactionDate: transaction.at.toISOString(),
      };
    },
    cbcTopupDetails: (_, { id }, context) => {
      const topUp = findTransaction(context, id);
      return (
        topUp && {
          id,
          amountInPence: topUp.amount,
          feeInPence: 50,
          transactionDate: topUp.at.toISOString(),
          type: 'ADHOC_TOPUP',
          paymentDetails: {
            __typename: 'CbcTopupCardPayment',
            cardType: 'DEBIT',
            cardScheme: 'VISA',
            cardLastFourDigits: '1234',
          },
        }
      );
    },
    cbcLimits: () => ({
      contactless: 10_000,
      contactlessApplePay: 0,
      contactlessGooglePayLocked: 10_000,
      conctactlessGooglePayUnlocked: 0,
    }),
  },
  Mutation: {
    cbcEnrollForInAppChallenges: (_, __, context) => {
      accountOf(context).isEnrolled = true;
      return true;
    },
  },
  CbcWallet: {
    balance: ({ balance }: Wallet) => ({ available: balance }),
    monthlyCashback: ({ transactions }: Wallet, _, { world }) => {
      const monthStart = new Date(`${ukDay.format(world.now()).slice(0, 7)}-01`);
      return transactions
        .filter(({ at }) => at >= monthStart)
        .reduce((sum, { cashbackAmount }) => sum + cashbackAmount, 0);
    },
    transactionChallenges: () => [],
    canAddCard: ({ cards }: Wallet) => ({ canAddCard: cards.length === 1 }),
  },
  CbcCard: {
    validity: ({ status }) => (status === 'ACTIVE' ? 'LIVE' : 'PROCESSING'),
    providerId: ({ id }) => id,
  },
  CbcTransaction: {
    declineReasonDescription: ({ status }: Transaction) =>
      status === 'DECLINED' ? 'Insufficient funds' : null,
  },
};
