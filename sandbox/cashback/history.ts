import { latestDraw } from './rewards/drawTimes';

export type Transaction = {
  id: string;
  at: Date;
  type: 'AUTHORIZATION' | 'SETTLEMENT' | 'FEE' | 'LOAD' | 'UNLOAD';
  status: 'PENDING' | 'DECLINED' | 'SETTLED';
  /** In pence. Money in is positive. */
  amount: number;
  cashbackAmount: number;
  cashbackType: 'INVALID' | 'GENERAL' | 'RETAIL' | 'MAGIC';
  description: string;
  /** The card that paid. */
  cardId?: string;
  /** How the card was used. Unset for top-ups. */
  usage?: Usage;
  declineReason?: DeclineReason;
  /** The source of a top-up. Top-ups in the initial data have none, and are shown with a debit card. */
  topUp?: TopUp;
};

export type Usage = 'ONLINE' | 'CHIP_AND_PIN' | 'CONTACTLESS' | 'MAGNETIC_STRIPE' | 'MANUALLY_ENTERED';

/** Reasons for declined payments, with the texts that the wallet shows. */
export const declineReasons = {
  INSUFFICIENT_FUNDS: 'Insufficient funds',
  CARD_BLOCKED: 'Your card is blocked',
  CARD_INACTIVE: 'Your card isn’t activated yet',
  CONTACTLESS_OFF: 'Contactless payments are switched off',
  CONTACTLESS_LIMIT: 'Over the contactless limit',
  MAGSTRIPE_OFF: 'Magnetic stripe payments are switched off',
  ATM_OFF: 'Cash withdrawals are switched off',
  NOT_APPROVED: 'You didn’t approve this payment',
} as const;
export type DeclineReason = keyof typeof declineReasons;

export type TopUp = {
  type: 'ADHOC_TOPUP' | 'LOW_BALANCE_TOPUP' | 'SCHEDULED_TOPUP';
  /** Unset until it has been calculated. */
  fee?: number;
  /** A card's expiry is MM/YYYY. */
  from:
    | { cardScheme: string; last4Digits: string; expiry?: string }
    | { bankName: string; accountLastDigits: string };
};

const DAY = 86_400_000;
const HOUR = 3_600_000;

/**
 * Merchants with a typical price in pence, their cashback in per cent and the company behind them. Only retail partners
 * give more than 1 %.
 */
export const merchants = [
  ['Fern & Fable', 1240, 3, 'Fable Homeware Ltd'],
  ['Corner Grocer', 865, 1, 'Corner Stores Ltd'],
  ['Northline Trains', 2350, 0, 'Northline Rail Ltd'],
  ['Hillside Garden Centre', 4299, 4, 'Hillside Nurseries Ltd'],
  ['Bean Street Coffee', 385, 1, 'Bean Street Roasters Ltd'],
  ['Castle Pharmacy', 1199, 1, 'Castle Healthcare Ltd'],
  ['Marlow Books', 1599, 3, 'Marlow Booksellers Ltd'],
] as const;

/** The cashback for a payment. `paid` is in pence. */
export function cashbackOf(
  merchant: string,
  paid: number,
): Pick<Transaction, 'cashbackAmount' | 'cashbackType'> {
  const percent = merchants.find(([name]) => name === merchant)?.[2] ?? 1;
  return {
    cashbackAmount: Math.round((paid * percent) / 100),
    cashbackType: percent > 1 ? 'RETAIL' : percent > 0 ? 'GENERAL' : 'INVALID',
  };
}

type Habits = {
  payments: number;
  perDay: number;
  /** The number of latest payments that came `perDay`. Older ones came every fourth day. */
  busySince?: number;
};

/** Creates payments, the latest first. The first three are pending, one has won the prize draw, some were declined. */
export const history = (
  walletId: string,
  cardId: string,
  { payments, perDay, busySince = payments }: Habits,
  now: Date,
) => {
  const drawBeforeLatest = latestDraw(new Date(latestDraw(now).getTime() - 1));
  return Array.from({ length: payments }, (_, place): Transaction => {
    const daysAgo = Math.floor(Math.min(place, busySince) / perDay) + 4 * Math.max(0, place - busySince);
    const [description, price] = merchants[(place * 5) % merchants.length]!;
    const paid = price + ((place * 37) % 400);
    const transaction = {
      id: `${walletId}-${payments - place}`,
      at: new Date(now.getTime() - daysAgo * DAY - (place % perDay) * HOUR),
      description,
      amount: -paid,
      cashbackAmount: 0,
      cashbackType: 'INVALID' as const,
      cardId,
      usage: (['CONTACTLESS', 'CHIP_AND_PIN', 'ONLINE'] as const)[place % 3]!,
    };
    if (place % 17 === 9) {
      return {
        ...transaction,
        type: 'LOAD',
        status: 'SETTLED',
        amount: 10_000,
        description: 'Top-up',
        cardId: undefined,
        usage: undefined,
      };
    }
    if (place % 31 === 12) {
      return {
        ...transaction,
        type: 'AUTHORIZATION',
        status: 'DECLINED',
        declineReason: 'INSUFFICIENT_FUNDS',
      };
    }
    const isPending = place < 3;
    return {
      ...transaction,
      type: isPending ? 'AUTHORIZATION' : 'SETTLEMENT',
      status: isPending ? 'PENDING' : 'SETTLED',
      ...cashbackOf(description, paid),
      ...(place === 4 && {
        // Takes part in the latest draw, also just after that draw.
        at: new Date(Math.max(transaction.at.getTime(), drawBeforeLatest.getTime())),
        cashbackAmount: paid,
        cashbackType: 'MAGIC',
      }),
    };
  });
};
