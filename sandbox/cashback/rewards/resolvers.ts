/*
 * Answers GraphQL queries about earned cashback, prize draws and retail partners. Most insights
 * start from earnings, which gathers the customer's payments across the wallets of the card
 * account, latest first; resolvers rely on that order to find the earliest payment. Months are
 * keyed by their first day in UK time, so the keys of byMonth and monthsBetween can be matched as
 * strings. The mutation changes the same set of favourites that show reads.
 */
import type { GraphQLContext, Resolvers } from '../../core/service';
import { cardAccount } from '../data';
import type { Transaction } from '../history';
import { transactionsOf } from '../payments';
import { draws, winsOf } from './draws';
import { favourites, findPartner, partners, type Partner } from './partners';

type Period = { from?: string | null; to?: string | null };

/** The payments that earned cashback, the latest first. */
const earnings = ({ world, customer }: GraphQLContext, { from, to }: Period = {}) =>
  cardAccount(world, customer)
    .wallets.flatMap((wallet) => transactionsOf(world, wallet))
    .filter(
      ({ at, cashbackAmount, status }) =>
        cashbackAmount > 0 &&
        status !== 'DECLINED' &&
        (!from || at >= new Date(from)) &&
        (!to || at <= new Date(to)),
    )
    .toSorted((a, b) => b.at.getTime() - a.at.getTime());

const total = (payments: readonly Transaction[]) =>
  payments.reduce((sum, { cashbackAmount }) => sum + cashbackAmount, 0);

/**
 * The en-CA locale writes dates as YYYY-MM-DD, so the first seven characters are the year and
 * month.
 */
const ukDay = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/London' });
/**
 * A payment at 23:30 UTC on 30 June falls on 1 July in London, so it counts towards July.
 */
const monthOf = (moment: Date) => `${ukDay.format(moment).slice(0, 7)}-01`;

/** The first day of each month in a period, by the calendar in the UK. */
function monthsBetween(from: Date, to: Date) {
  const months: string[] = [];
  // Both end months are included: 15 January to 2 March gives three entries. If from lies in a
  // later month than to, the list is empty.
  for (const month = new Date(monthOf(from)); month <= new Date(monthOf(to));) {
    months.push(month.toISOString().slice(0, 10));
    // The date is always the first of a month, so adding a month cannot skip a short one, and
    // December moves on to January of the next year.
    month.setUTCMonth(month.getUTCMonth() + 1);
  }
  return months;
}

/**
 * The map keeps keys in the order of their first payment, and each group keeps the order of its
 * payments. Input sorted latest first therefore gives the latest month first.
 */
function groupBy(payments: readonly Transaction[], keyOf: (payment: Transaction) => string) {
  const groups = new Map<string, Transaction[]>();
  for (const payment of payments) {
    const key = keyOf(payment);
    const group = groups.get(key);
    if (group) group.push(payment);
    else groups.set(key, [payment]);
  }
  return groups;
}

const byMonth = (payments: Transaction[]) => groupBy(payments, ({ at }) => monthOf(at));

/** A partner in the form of the API. */
function show({ hasLogo, hasWebsite, ...partner }: Partner, { world, customer, request }: GraphQLContext) {
  return {
    ...partner,
    logo: hasLogo ? new URL(`retail-partners/${partner.id}.png`, request.url).href : null,
    // All partners share the sandbox's one shop.
    website: hasWebsite ? new URL('shop', request.url).href : null,
    favourite: favourites(world, customer).has(partner.id),
  };
}

/**
 * The bound itself counts as inside, and a missing bound lets every date pass.
 */
const isSince = (date: Date | string, from?: string | null) => !from || new Date(date) >= new Date(from);

export const rewardsResolvers: Resolvers = {
  Query: {
    cbcInsightsTotalEarnedCashbackInPence: (_, period: Period, context) => {
      const payments = earnings(context, period);
      // The last payment is the earliest one. Without payments the amount is 0 and since stays
      // undefined.
      return { amountInPence: total(payments), since: payments.at(-1)?.at.toISOString() };
    },
    cbcInsightsHighestEarningMonth: (_, __, context) => {
      const months = [...byMonth(earnings(context))].map(([date, payments]) => ({
        date,
        cashbackEarnedInPence: total(payments),
      }));
      // The sort is stable and months arrive latest first, so the later of two equal months wins.
      // Without earnings the result is null.
      return months.toSorted((a, b) => b.cashbackEarnedInPence - a.cashbackEarnedInPence)[0] ?? null;
    },
    cbcInsightsAverageMonthlyCashbackInPence: (_, { from, to }, context) => {
      // Counts the steps from month to month: January to March lists three months and divides by
      // 2. Within a single month this is 0, which the maximum below raises to 1 to avoid dividing
      // by zero.
      const months = monthsBetween(new Date(from), new Date(to)).length - 1;
      return Math.round(total(earnings(context, { from, to })) / Math.max(1, months));
    },
    cbcInsightsMonthlyCashback: (_, { from, to }, context) => {
      // Read without the period, because the filter below needs the customer's first earning ever,
      // which may lie before from.
      const payments = earnings(context);
      const months = byMonth(payments);
      const first = payments.at(-1)?.at;
      // Months before the first earning are dropped, while later months without payments stay in
      // as zeros. With no earnings at all the list is empty. The YYYY-MM-DD strings compare in the
      // order of time.
      return monthsBetween(new Date(from), new Date(to))
        .filter((date) => first && date >= monthOf(first))
        .map((date) => {
          const ofMonth = months.get(date) ?? [];
          const won = total(ofMonth.filter(({ cashbackType }) => cashbackType === 'MAGIC'));
          return {
            date,
            cashbackEarnedInPence: total(ofMonth) - won,
            magicCashbackEarnedInPence: won,
          };
        });
    },
    // Groups by description, which holds the shop's name, and drops shops that are not partners.
    // Amounts are subtracted from the sum, so a payment stored as -1240 counts as 1240 pence
    // spent.
    cbcInsightsTopRetailPartners: (_, period: Period, context) =>
      [...groupBy(earnings(context, period), ({ description }) => description)]
        .flatMap(([name, payments]) => {
          const partner = findPartner(context.world, name);
          if (!partner) return [];
          return {
            retailPartnerId: partner.id,
            retailPartnerName: name,
            cashbackRate: Number(partner.percentage),
            amountSpentInPence: payments.reduce((sum, { amount }) => sum - amount, 0),
            cashbackEarnedInPence: total(payments),
          };
        })
        .toSorted((a, b) => b.cashbackEarnedInPence - a.cashbackEarnedInPence)
        .slice(0, 5),
    cbcInsightsTotalMagicCashbackBetweenDates: (_, { accountId, fromDate }, context) => {
      // Giving an accountId narrows the result from all winners of the draws to the wins of the
      // context's customer.
      const wins = accountId
        ? winsOf(context.world, context.customer)
        : draws(context.world, context.customer).flatMap(({ winners }) => winners);
      const counted = wins.filter(({ drawDate }) => isSince(drawDate, fromDate));
      return { count: counted.length, amount: counted.reduce((sum, { amount }) => sum + amount, 0) };
    },
    cbcInsightsTopMagicWinnersBetweenDates: (_, { fromDate, toDate }, { world, customer }) =>
      draws(world, customer)
        .filter(({ at }) => isSince(at, fromDate) && (!toDate || at <= new Date(toDate)))
        .flatMap(({ winners }) => winners)
        .toSorted((a, b) => b.amount - a.amount)
        .slice(0, 5),
    cbcInsightsMagicWinners: (_, __, { world, customer }) => {
      const [latest] = draws(world, customer);
      return latest && { drawDate: latest.at.toISOString(), winners: latest.winners };
    },
    // 303 partners would give 61 * 5 = 305, and 302 would give 300.
    cbcGetRetailerCountNearestFive: (_, __, { world }) => Math.round(partners(world).length / 5) * 5,
    cbcListRetailers: (_, __, context) => partners(context.world).map((partner) => show(partner, context)),
    cbcGetRetailer: (_, { id }, context) => {
      const partner = partners(context.world).find((one) => one.id === id);
      return partner ? show(partner, context) : null;
    },
  },
  Mutation: {
    cbcSetRetailerFavourite: (_, { id, favourite }, { world, customer }) => {
      // An unknown id leaves the favourites as they are and returns false. Setting a state that
      // already holds still returns true, so a repeated request does no harm.
      if (!partners(world).some((partner) => partner.id === id)) return false;
      const chosen = favourites(world, customer);
      if (favourite) chosen.add(id);
      else chosen.delete(id);
      return true;
    },
  },
  CbcTransactionDetails: {
    retailPartner: ({ description }: Transaction, _, context) => {
      const partner = findPartner(context.world, description);
      return partner ? show(partner, context) : null;
    },
  },
};
