import type { GetCbcPaymentsMethodsQuery } from './payment-card/paymentMethods.generated';
import type { CashbackWithdrawFundsComputeRefundQuery } from './withdraw/withdraw.generated';

/** A debit card that tops the wallet up. */
export type PaymentMethodType = NonNullable<
  NonNullable<GetCbcPaymentsMethodsQuery['paymentMethods']>['cards']
>[number];

/** The part of a withdrawal that goes back through one earlier top-up: to a card, or to a bank account. */
export type RefundType = NonNullable<
  NonNullable<CashbackWithdrawFundsComputeRefundQuery['cbcComputeRefund']>['refunds']
>[number];
