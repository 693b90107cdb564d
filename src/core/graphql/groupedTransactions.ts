import { type FieldFunctionOptions, type Reference, type StoreObject } from '@apollo/client/cache';

type Transaction = Reference | StoreObject;
type Day = StoreObject;
type Options = Pick<FieldFunctionOptions, 'args' | 'readField'>;

/**
 * Merges a page of a wallet's transactions into the cached list: each transaction once, the latest day first. Pages
 * overlap when new transactions shift the older ones, and a transaction can change its day. The newer response wins.
 * The first page also shows which transactions no longer exist, such as a reservation that became a payment.
 */
export function mergeAndSortGroupedTransactions(
  existing: readonly Day[] | null | undefined,
  incoming: readonly Day[] | null,
  { args, readField }: Options,
): readonly Day[] | null {
  if (!incoming) return null;
  const dateOf = (day: Day) => readField<string>('date', day) ?? '';
  const transactionsOf = (day: Day) => readField<readonly Transaction[]>('transactions', day) ?? [];
  const arrived = new Set<unknown>();
  const hasArrived = (transaction: Transaction) => arrived.has(readField('id', transaction));

  const days = new Map<string, { day: Day; transactions: Transaction[] }>();
  for (const day of incoming) {
    const transactions = days.get(dateOf(day))?.transactions ?? [];
    days.set(dateOf(day), { day, transactions });
    for (const transaction of transactionsOf(day)) {
      if (!hasArrived(transaction)) transactions.push(transaction);
      arrived.add(readField('id', transaction));
    }
  }

  const merged = new Map<string, Day>();
  for (const [date, { day, transactions }] of days) merged.set(date, { ...day, transactions });

  const { offset = 0, limit = 0 } = args?.options ?? {};
  const earliest = [...days.keys()].reduce((least, date) => (date < least ? date : least), '9999');
  // The first page has all transactions down to its last day. If the page isn't full, there are no others at all.
  const isComplete = (date: string) => offset === 0 && (date > earliest || arrived.size < limit);
  for (const day of existing ?? []) {
    const date = dateOf(day);
    if (isComplete(date)) continue;
    const known = transactionsOf(day);
    const kept = known.filter((transaction) => !hasArrived(transaction));
    if (kept.length === 0) continue;
    const renewed = days.get(date);
    if (!renewed) {
      // An unchanged day stays the same object. Otherwise the cache would read thousands of days again.
      merged.set(date, kept.length === known.length ? day : withTotals(day, kept, readField));
      continue;
    }
    const overlap = known.findIndex(hasArrived);
    const place = overlap >= 0 ? overlap : offset === 0 ? 0 : kept.length;
    const transactions = [...kept.slice(0, place), ...renewed.transactions, ...kept.slice(place)];
    merged.set(date, withTotals(renewed.day, transactions, readField));
  }

  return [...merged]
    .sort(([left], [right]) => (left < right ? 1 : left > right ? -1 : 0))
    .map(([, day]) => day);
}

const NOT_PAID: unknown[] = ['DECLINED', 'REVERSED', 'VOIDED'];

/** The API's totals cover only the transactions in one response, so a day that spans two pages gets new totals. */
function withTotals(day: Day, transactions: Transaction[], readField: Options['readField']): Day {
  const paid = transactions.filter((transaction) => !NOT_PAID.includes(readField('status', transaction)));
  const sum = (field: string) =>
    paid.reduce((total, transaction) => total + (readField<number>(field, transaction) ?? 0), 0);
  return { ...day, transactions, totalSpend: 0 - sum('amount'), cashbackEarned: sum('cashbackAmount') };
}
