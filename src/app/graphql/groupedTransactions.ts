import { type FieldFunctionOptions, type Reference, type StoreObject } from '@apollo/client/cache';

type Transaction = Reference | StoreObject;
type Day = StoreObject;
type Options = Pick<FieldFunctionOptions, 'args' | 'readField'>;

/**
 * Puts a page of a wallet's transactions into the list that is there: each transaction once, the latest day
 * first. Pages overlap when new transactions push the older ones on, and a transaction can change its day.
 * What else a day says, such as its totals, comes with its latest answer.
 */
export function mergeAndSortGroupedTransactions(
  existing: readonly Day[] | undefined,
  incoming: readonly Day[],
  { args, readField }: Options,
): readonly Day[] {
  const dateOf = (day: Day) => readField<string>('date', day) ?? '';
  const transactionsOf = (day: Day) => readField<readonly Transaction[]>('transactions', day) ?? [];
  const idOf = (transaction: Transaction) => readField<string>('id', transaction);

  const arrived = new Set<unknown>();
  const days = new Map<string, { day: Day; transactions: Transaction[] }>();
  for (const day of incoming) {
    const transactions = days.get(dateOf(day))?.transactions ?? [];
    days.set(dateOf(day), { day, transactions });
    for (const transaction of transactionsOf(day)) {
      const id = idOf(transaction);
      if (!arrived.has(id)) transactions.push(transaction);
      arrived.add(id);
    }
  }

  const isFirstPage = !args?.options?.offset;
  for (const day of existing ?? []) {
    const known = transactionsOf(day);
    const kept = known.filter((transaction) => !arrived.has(idOf(transaction)));
    const renewed = days.get(dateOf(day));
    if (!renewed) {
      if (kept.length > 0) days.set(dateOf(day), { day, transactions: kept });
      continue;
    }
    const overlap = known.findIndex((transaction) => arrived.has(idOf(transaction)));
    const place = overlap >= 0 ? overlap : isFirstPage ? 0 : kept.length;
    renewed.transactions = [...kept.slice(0, place), ...renewed.transactions, ...kept.slice(place)];
  }

  return [...days]
    .sort(([left], [right]) => (left < right ? 1 : left > right ? -1 : 0))
    .map(([, { day, transactions }]) => ({ ...day, transactions }));
}
