import type { GetCbcPaymentsMethodsQuery } from './payment-card/paymentMethods.generated';
import type { CashbackWithdrawFundsComputeRefundQuery } from './withdraw/withdraw.generated';

/** A debit card for top-ups. */
export type PaymentMethodType = NonNullable<
  NonNullable<GetCbcPaymentsMethodsQuery['paymentMethods']>['cards']
>[number];

/** The part of a withdrawal that refunds one earlier top-up, to its card or bank account. */
export type RefundType = NonNullable<
  NonNullable<CashbackWithdrawFundsComputeRefundQuery['cbcComputeRefund']>['refunds']
>[number];
