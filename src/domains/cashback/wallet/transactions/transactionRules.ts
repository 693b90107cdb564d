/*
 * Turns the API's days and transactions into what the screens show: a flat list with titles, a
 * count, icons, cashback labels and formatted amounts. The functions keep no state and leave their
 * input unchanged. Those for the icon and the cashback label return at the first check that
 * matches, so the order of their checks is part of the rules.
 */
import { CbcCashbackType, CbcTransactionStatus, CbcTransactionType } from '@/core/graphql/schema.generated';
import { buildSettings } from '@/core/buildSettings';
import { formatPenceToPounds } from '@/components/formatters';
import { DeclinedIcon, MoneyInIcon, PrizeIcon, TopUpIcon, WithdrawIcon } from '@/design-system/icons';
import type { CbcListGroupedTransactionsQuery } from './transactions.generated';

export type TransactionDay = NonNullable<CbcListGroupedTransactionsQuery['groupedTransactions']>[number];
export type ListedTransaction = TransactionDay['transactions'][number];

/**
 * A title or a row, told apart by whether the item has a `title`. The id serves as the list's key,
 * so it has to be unique across both kinds.
 */
export type ListItem =
  | { id: string; title: { date: string; amount: number; cashback: number } }
  | { id: string; transaction: ListedTransaction };

/** Puts the days' titles and transactions into one list, and returns the indices of the titles. */
export function prepareTransactionList(days: readonly TransactionDay[], hasAllTransactions: boolean) {
  const items: ListItem[] = [];
  const titleIndicies: number[] = [];
  for (const [place, { date, totalSpend, cashbackEarned, transactions }] of days.entries()) {
    // The earliest day may continue on the next page.
    const isWhole = hasAllTransactions || place < days.length - 1;
    // Read before the title is added, so it is the title's own index. Two days with 2 and 3
    // transactions give the titles 0 and 3 in a list of 7 items.
    titleIndicies.push(items.length);
    // Zeros replace totals that may still grow. Of three days without the full history, the first
    // two keep their totals and the third gets zeros.
    items.push({
      id: date,
      title: { date, amount: isWhole ? totalSpend : 0, cashback: isWhole ? cashbackEarned : 0 },
    });
    for (const transaction of transactions) items.push({ id: transaction.id, transaction });
  }
  return { items, titleIndicies };
}

/**
 * Counts transactions without the titles, so the result can serve as the offset of the next page.
 * Missing days count as 0.
 */
export const countTransactions = (days: readonly TransactionDay[] | null | undefined) =>
  (days ?? []).reduce((sum, { transactions }) => sum + transactions.length, 0);

/**
 * A declined top-up gets the declined icon, not that for a top-up. An ordinary payment, or an
 * amount of 0, ends with undefined.
 */
export function getTransactionIcon({ status, type, cashbackType, amount }: ListedTransaction) {
  if (status === CbcTransactionStatus.Declined) return DeclinedIcon;
  if (type === CbcTransactionType.Unload) return WithdrawIcon;
  if (type === CbcTransactionType.Load) return TopUpIcon;
  if (cashbackType === CbcCashbackType.Magic) return PrizeIcon;
  return amount > 0 ? MoneyInIcon : undefined;
}

export function getTransactionCashbackStatus({ status, cashbackAmount, cashbackType }: ListedTransaction) {
  if (status === CbcTransactionStatus.Declined) return undefined;
  // Null and 0 go on to the next checks. This comes before the check for settlement, so a negative
  // amount reads as reversed even while it is pending.
  if (cashbackAmount && cashbackAmount < 0) return 'Cashback reversed';
  if (status !== CbcTransactionStatus.Settled) return 'Estimated cashback';
  return cashbackType === CbcCashbackType.Magic ? `${buildSettings.prizeDrawName}!` : 'Cashback earned';
}

/**
 * Typed as unknown so that `includes` accepts a type that may be null, for which the answer is
 * false.
 */
const VIEWABLE: readonly unknown[] = [
  CbcTransactionType.Authorization,
  CbcTransactionType.Load,
  CbcTransactionType.Settlement,
];
/**
 * Differs from VIEWABLE in both directions: a fee can have cashback but no page, a top-up has a
 * page but no cashback.
 */
const WITH_CASHBACK: readonly unknown[] = [
  CbcTransactionType.Authorization,
  CbcTransactionType.Settlement,
  CbcTransactionType.Fee,
];

/** Whether the transaction has a page with its details. */
export const isViewable = ({ type }: Pick<ListedTransaction, 'type'>) => VIEWABLE.includes(type);

/**
 * False for a cashback of null or 0. A negative one passes, so reversed cashback counts as
 * calculated too.
 */
export const isTransactionCashbackCalculated = ({ cashbackAmount, type, status }: ListedTransaction) =>
  Boolean(cashbackAmount) && WITH_CASHBACK.includes(type) && status !== CbcTransactionStatus.Declined;

/** Incoming money has a plus, outgoing money no sign. */
export const formatTransactionAmount = (pence: number) =>
  `${pence > 0 ? '+ ' : ''}${formatPenceToPounds(Math.abs(pence))}`;

/** The day's spending. It has a plus if more money came in than went out. */
export const formatDailySpendAmount = (pence: number) =>
  `${pence < 0 ? '+ ' : ''}${formatPenceToPounds(Math.abs(pence))}`;
