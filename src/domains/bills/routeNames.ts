import type { BillChangeReason } from '@/core/graphql/schema.generated';
import { route } from '@/core/navigation/route';
import type { BillFeedbackCardVariant } from './feedback/survey';
import type { AccountBill } from './list/billRules';
import type { PaymentOrder } from './make-payment/paymentTypes';

export const BillsRoutes = {
  Bills: route('List'),
  Details: route<{ bill?: AccountBill }>('BillDetails'),
  Payments: route('BillPayments'),
  PaymentForm: route<{ amountInPence?: number; navigateToHomeOnSuccess?: boolean }>('BillPaymentForm'),
  PaymentThreeDSecure: route<PaymentOrder>('BillPaymentThreeDSecure'),
  PaymentConfirmation: route<PaymentOrder>('BillPaymentConfirmation'),
  BillFeedback: route<{ variant: BillFeedbackCardVariant }>('BillFeedback'),
  BillBreakdown: route<{ changeReasons: readonly BillChangeReason[] }>('BillBreakdown'),
};

export default BillsRoutes;
