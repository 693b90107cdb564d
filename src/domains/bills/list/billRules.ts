import { now } from '@/core/platform/clock';
import { formatPenceToPounds, formatPoundStringToPenceWithNegative } from '@/components/formatters';
import { getMonthString, monthCount, ukDay } from '@/components/formatters';
import type { AccountBillFragment } from './bills.generated';

export type AccountBill = AccountBillFragment;

/** Converts an amount of the API, a text in pounds, to whole pence. Undefined if there is no amount. */
export function poundsToPence(pounds: string | null | undefined) {
  const pence = pounds ? formatPoundStringToPenceWithNegative(pounds) : NaN;
  return Number.isNaN(pence) ? undefined : pence;
}

export const getTotalPence = (bill?: AccountBill) => poundsToPence(bill?.total?.value);

/** A credit reads "+£12.34". */
export const formatBalance = (pence: number) =>
  pence < 0 ? `+${formatPenceToPounds(-pence)}` : formatPenceToPounds(pence);

/** The paid part of a bill. Undefined if nothing has been paid, or all of it. */
export function getPartialPaymentAmount(duePence: number, bill: AccountBill) {
  const paidPence = (getTotalPence(bill) ?? 0) - duePence;
  return duePence > 0 && paidPence > 0 ? paidPence : undefined;
}

/** The bill of a month, which has its number from `monthCount`. Of two bills, the one further down the list. */
export const getBillForSpecifiedMonth = (bills: readonly AccountBill[], month: number) =>
  bills.findLast(({ invoiceDate }) => invoiceDate?.seconds && monthCount(invoiceDate.seconds) === month);

export const getBillForCurrentMonth = (bills: readonly AccountBill[]) =>
  getBillForSpecifiedMonth(bills, monthCount());

/** Bills come out by this day of the month. */
const LAST_DAY_OF_ISSUE = 5;

export const getIsPreparingCurrentMonthBill = (duePence: number, hasCurrentMonthBill: boolean) =>
  duePence !== 0 && ukDay().day > LAST_DAY_OF_ISSUE && !hasCurrentMonthBill;

/** Placeholder in the list until this month's bill is out. */
const preparingBill = (): AccountBill => ({
  invoiceId: 'preparing',
  invoiceDate: null,
  total: null,
  url: '',
  bexBillAvailable: null,
});

export const appendPreparingNewBillListItem = (bills: readonly AccountBill[]) => [...bills, preparingBill()];

/** A bill without a date, such as the placeholder, counts as today's. */
const secondsOf = ({ invoiceDate }: AccountBill) => invoiceDate?.seconds ?? now() / 1000;

/** The newest year first, and in each year the newest bill. */
export function getBillsGroupedByYear(bills: readonly AccountBill[]) {
  const groups: { year: number; bills: AccountBill[] }[] = [];
  for (const bill of [...bills].sort((one, other) => secondsOf(other) - secondsOf(one))) {
    const { year } = ukDay(secondsOf(bill));
    if (groups.at(-1)?.year !== year) groups.push({ year, bills: [] });
    groups.at(-1)!.bills.push(bill);
  }
  return groups;
}

export function getBillListItemProps(bill: AccountBill) {
  const seconds = secondsOf(bill);
  const title = `${getMonthString(seconds)} ${ukDay(seconds).year}`;
  if (bill.invoiceId === 'preparing') return { title, note: 'Your bill will be ready soon' };
  const pence = getTotalPence(bill);
  return { title, amount: pence === undefined ? undefined : formatBalance(pence) };
}

export const generateBillListTestId = (groupIndex: number, billIndex: number) =>
  `group-${groupIndex}-bills-list-element-${billIndex}`;
