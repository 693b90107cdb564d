import type { RefundType } from '../types';

/** In pence. */
export const MIN_AMOUNT = 100;

/** The API's reasons for refusing a withdrawal. */
export const WithdrawalFailureReason = {
  RecentWalletLoad: 'RECENT_WALLET_LOAD',
  RefundAlreadyInProgress: 'REFUND_ALREADY_IN_PROGRESS',
} as const;

export const WithdrawalError = {
  /** The customer has to call the supplier. */
  Fatal: 'FATAL',
  Unknown: 'UNKNOWN',
} as const;

export const isWithdrawalFailureReason = (reason?: string) =>
  Object.values<string | undefined>(WithdrawalFailureReason).includes(reason);

/** Merges the refunds to the same card or bank account, which the customer sees as one row. */
export function getGroupedRefunds(refunds: readonly RefundType[]): RefundType[] {
  const rows = new Map<string, RefundType>();
  for (const refund of refunds) {
    const { topupId, amountInPence, ...place } = refund;
    const key = JSON.stringify(Object.entries(place).sort());
    const row = rows.get(key);
    rows.set(key, { topupId, ...row, ...place, amountInPence: (row?.amountInPence ?? 0) + amountInPence });
  }
  return [...rows.values()];
}
