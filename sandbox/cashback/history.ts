export type Transaction = {
  id: string;
  at: Date;
  type: 'AUTHORIZATION' | 'SETTLEMENT' | 'LOAD';
  status: 'PENDING' | 'DECLINED' | 'SETTLED';
  /** Pence; above 0 is money in. */
  amount: number;
  cashbackAmount: number;
  cashbackType: 'INVALID' | 'GENERAL' | 'RETAIL' | 'MAGIC';
  description: string;
};

const DAY = 86_400_000;
const HOUR = 3_600_000;

/** Where people shop, for how much, and the percentage that comes back. */
const merchants = [
  ['Fern & Fable', 1240, 3],
  ['Corner Grocer', 865, 1],
  ['Northline Trains', 2350, 0],
  ['Hillside Garden Centre', 4299, 4],
  ['Bean Street Coffee', 385, 1],
  ['Castle Pharmacy', 1199, 1],
  ['Marlow Books', 1599, 3],
] as const;

/** Years of payments, the latest first: the last ones are pending, one has won the prize draw, some were declined. */
export const history = (walletId: string, count: number, perDay: number, now: Date) =>
  Array.from({ length: count }, (_, place): Transaction => {
    const [description, price, percent] = merchants[(place * 5) % merchants.length]!;
    const paid = price + ((place * 37) % 400);
    const transaction = {
      id: `${walletId}-${count - place}`,
      at: new Date(now.getTime() - Math.floor(place / perDay) * DAY - (place % perDay) * HOUR),
      description,
      amount: -paid,
      cashbackAmount: 0,
      cashbackType: 'INVALID' as const,
    };
    if (place % 17 === 9) {
      return { ...transaction, type: 'LOAD', status: 'SETTLED', amount: 10_000, description: 'Top-up' };
    }
    if (place % 31 === 12) return { ...transaction, type: 'AUTHORIZATION', status: 'DECLINED' };
    const isPending = place < 3;
    const isWin = place === 4;
    return {
      ...transaction,
      type: isPending ? 'AUTHORIZATION' : 'SETTLEMENT',
      status: isPending ? 'PENDING' : 'SETTLED',
      cashbackAmount: isWin ? paid : Math.round((paid * percent) / 100),
      cashbackType: isWin ? 'MAGIC' : percent > 1 ? 'RETAIL' : 'GENERAL',
    };
  });
