import { formatPenceToPounds, formatUkDate } from '@/components/formatters';
import type { ChartItem } from './chart/Column';

export type MonthRecord = {
  date: string;
  cashbackEarnedInPence?: number | null;
  magicCashbackEarnedInPence?: number | null;
};

/** The number of months that fit on a small phone. */
const PAGE = 4;

/** The latest months, the oldest first. */
export const latestMonths = (records: readonly MonthRecord[] | null | undefined) =>
  [...(records ?? [])].sort((a, b) => (a.date < b.date ? -1 : 1)).slice(-PAGE);

export const calculateTotal = ({ cashbackEarnedInPence, magicCashbackEarnedInPence }: MonthRecord) =>
  (cashbackEarnedInPence ?? 0) + (magicCashbackEarnedInPence ?? 0);

/** Whether there is nothing to show yet: no month, or only a first one without cashback. */
export const hasEmptyData = (months: readonly MonthRecord[]) =>
  months.length === 0 || (months.length === 1 && calculateTotal(months[0]!) === 0);

const inPounds = (pence: number | null | undefined) => (typeof pence === 'number' ? pence / 100 : null);

export const parseMonthlyCashback = (months: readonly MonthRecord[]): ChartItem[] =>
  months.map((month) => ({
    label: formatUkDate(month.date, 'MMM YY'),
    tooltip: formatPenceToPounds(calculateTotal(month)),
    value: [inPounds(month.magicCashbackEarnedInPence), inPounds(month.cashbackEarnedInPence)],
  }));
