import type { BillChangeReason, DirectDebitInput } from '@/core/graphql/schema.generated';
import { route } from '@/core/navigation/route';
import type { BillFeedbackCardVariant } from './feedback/survey';
import type { AccountBill } from './list/billRules';
import type { PaymentOrder } from './make-payment/billPayment';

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

export const DirectDebitRoutes = {
  Modal: route('DashboardDirectDebitModal'),
  Setup: route('DashboardDirectDebitSetup'),
  LegalAgreements: route<{ directDebit?: DirectDebitInput }>('DashboardDirectDebitLegalAgreements'),
  Confirm: route<{ directDebit?: DirectDebitInput }>('DashboardDirectDebitConfirm'),
  Contact: route('DashboardDirectDebitContact'),
  Guarantee: route('DashboardDirectDebitGuarantee'),
  SetupSuccess: route('DashboardDirectDebitSetupSuccess'),
};
