export const BillsRoutes = {
  Bills: 'List',
  Details: 'BillDetails',
  Payments: 'BillPayments',
  PaymentForm: 'BillPaymentForm',
  AddPaymentCard: 'BillAddPaymentCard',
  PaymentThreeDSecure: 'BillPaymentThreeDSecure',
  PaymentConfirmation: 'BillPaymentConfirmation',
  BillFeedback: 'BillFeedback',
  BillBreakdown: 'BillBreakdown',
} as const;

export default BillsRoutes;
