/*
 * Names the screens for bills, payments and Direct Debits, and ties each name to the parameters
 * its screen takes. Navigation calls, the route table and `useRouteParams` share these objects, so
 * a changed parameter type shows up wherever the route is used. Other features are imported as
 * types only, which keeps their code from being loaded along with the names.
 */
import type { BillChangeReason, DirectDebitInput } from '@/core/graphql/schema.generated';
import { route } from '@/core/navigation/route';
import type { PaymentCard } from '@/components/payments';
import type { BillFeedbackCardVariant } from './feedback/survey';
import type { AccountBill } from './list/billRules';

/** The parameters that each step of a payment passes to the next one. */
export type PaymentOrder = {
  /**
   * £25.50 travels as 2550.
   */
  amountInPence: number;
  card: PaymentCard;
  /**
   * The prefix is part of the value, as in "PAYMENT_TYPES/STORE".
   */
  paymentType: `PAYMENT_TYPES/${'ONE_OFF' | 'STORE' | 'SAVED'}`;
  /** Without it, a successful payment leads back to the screen that opened the form. */
  navigateToHomeOnSuccess?: boolean;
};

/**
 * The keys are for the code and the strings are the route names, and they can differ: `Bills` is
 * called "List".
 */
export const BillsRoutes = {
  Bills: route('List'),
  Details: route<{ bill?: AccountBill }>('BillDetails'),
  Payments: route('BillPayments'),
  PaymentForm: route<{ amountInPence?: number; navigateToHomeOnSuccess?: boolean }>('BillPaymentForm'),
  PaymentThreeDSecure: route<PaymentOrder & { isPressed?: boolean }>('BillPaymentThreeDSecure'),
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
