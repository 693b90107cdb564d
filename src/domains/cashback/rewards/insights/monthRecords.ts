import { formatPenceToPounds } from '@/components/formatters';
import { formatUkDate } from '../../formatUkDate';
import type { ChartItem } from './chart/Column';

export type MonthRecord = {
  date: string;
  cashbackEarnedInPence?: number | null;
  magicCashbackEarnedInPence?: number | null;
};

/** As many months as a small phone shows side by side. */
const PAGE = 4;

/** The latest months, the oldest first. */
export const latestMonths = (records: readonly MonthRecord[] | null | undefined) =>
  [...(records ?? [])].sort((a, b) => (a.date < b.date ? -1 : 1)).slice(-PAGE);

export const calculateTotal = ({ cashbackEarnedInPence, magicCashbackEarnedInPence }: MonthRecord) =>
  (cashbackEarnedInPence ?? 0) + (magicCashbackEarnedInPence ?? 0);

/** A first month without any cashback is no chart yet. */
export const hasEmptyData = (months: readonly MonthRecord[]) =>
  months.length === 0 || (months.length === 1 && calculateTotal(months[0]!) === 0);

const inPounds = (pence: number | null | undefined) => (typeof pence === 'number' ? pence / 100 : null);

export const parseMonthlyCashback = (months: readonly MonthRecord[]): ChartItem[] =>
  months.map((month) => ({
    label: formatUkDate(month.date, 'MMM YY'),
    tooltip: formatPenceToPounds(calculateTotal(month)),
    value: [inPounds(month.magicCashbackEarnedInPence), inPounds(month.cashbackEarnedInPence)],
  }));
