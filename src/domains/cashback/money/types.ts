import type { CashbackWithdrawFundsComputeRefundQuery } from './withdraw/withdraw.generated';

/** The part of a withdrawal that refunds one earlier top-up, to its card or bank account. */
export type RefundType = NonNullable<
  NonNullable<CashbackWithdrawFundsComputeRefundQuery['cbcComputeRefund']>['refunds']
>[number];
