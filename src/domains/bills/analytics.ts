import { entities, events, withData } from '@/core/analytics/events';

const BILLING = 'ro.zo.va.customer-billing';

export const billingEvents = {
  ...events(BILLING, {
    view_bill_pdf_clicked: '1-0-2',
    bill_pdf_downloaded: '1-0-0',
    billing_more_options_clicked: withData<{
      category: string;
      latest_bill_month?: number;
      latest_bill_year?: number;
    }>('1-0-0'),
    latest_bill_email_sent: '1-0-0',
    bill_pdf_viewed: '1-0-2',
    bill_pdf_shared: '1-0-0',
    bill_payment_confirmed: '1-0-0',
    bill_payment_failed: withData<{ reason: string }>('1-0-1'),
    /** The balance in pence. */
    bill_payment_started: withData<{ due_balance: number }>('1-0-0'),
    /** `truncated_pan` has the last four digits of the card. `payment_amount` is in pounds. */
    bill_payment_card_selected: withData<{ truncated_pan: string; payment_amount: number }>('1-0-0'),
    bill_payment_amount_selected: withData<{ payment_amount: number }>('1-0-0'),
    bill_payment_succeeded: '1-0-0',
    billing_feedback_submitted: withData<{
      score: number;
      feedback_text: string;
      feedback_option?: string;
      component_location: string;
    }>('1-0-1'),
    billing_preference_confirmed: withData<{
      delivery_method: 'BILLING_COMMUNICATION_PREFERENCE_EMAIL' | 'BILLING_COMMUNICATION_PREFERENCE_PRINT';
    }>('1-0-0'),
    billing_edit_email_link_clicked: '1-0-0',
  }),
  ...events(`${BILLING}.payment-journey`, {
    moved_back_to_app_home: '1-0-0',
    add_new_payment_card_clicked: '1-0-0',
    moved_back_to_billing_page: '1-0-0',
    moved_back_to_payment_card_selection: '1-0-0',
    new_payment_card_added: '1-0-0',
    moved_back_to_payment_amount_selection: '1-0-0',
  }),
  ...events(`${BILLING}.direct-debit`, {
    direct_debit_terms_accepted: '1-0-0',
    direct_debit_account_holder_confirmed: '1-0-0',
    direct_debit_details_confirmed: '1-0-0',
    direct_debit_account_holder_cancelled: '1-0-0',
    direct_debit_initial_details_submitted: '1-0-0',
    direct_debit_setup_succeeded: '1-0-1',
    direct_debit_setup_failed: '1-0-0',
    direct_debit_account_validation_checks_completed: withData<{ is_valid: boolean; failure_reason: string }>(
      '1-0-0',
    ),
    direct_debit_setup_started: withData<{ has_direct_debit: boolean }>('1-0-0'),
  }),
  ...events(`${BILLING}.bill-breakdown`, {
    bill_breakdown_message_clicked: '1-0-0',
    bill_breakdown_message_viewed: '1-0-0',
    bill_breakdown_feedback_submitted: withData<{ feedback_is_positive: boolean; feedback_text?: string }>(
      '1-0-0',
    ),
  }),
  ...entities(BILLING, {
    customer_bill: withData<{ month: number; year: number; age_in_months: number; bill_type: string }>(
      '1-0-0',
    ),
  }),
};

export const {
  customerBillEntity,
  useTrackAddNewPaymentCardClicked,
  useTrackBillBreakdownFeedbackSubmitted,
  useTrackBillBreakdownMessageClicked,
  useTrackBillBreakdownMessageViewed,
  useTrackBillingFeedbackSubmitted,
  useTrackBillingMoreOptionsClicked,
  useTrackBillPaymentAmountSelected,
  useTrackBillPaymentCardSelected,
  useTrackBillPaymentConfirmed,
  useTrackBillPaymentFailed,
  useTrackBillPaymentStarted,
  useTrackBillPaymentSucceeded,
  useTrackBillPdfShared,
  useTrackBillPdfViewed,
  useTrackDirectDebitAccountHolderCancelled,
  useTrackDirectDebitAccountHolderConfirmed,
  useTrackDirectDebitAccountValidationChecksCompleted,
  useTrackDirectDebitDetailsConfirmed,
  useTrackDirectDebitInitialDetailsSubmitted,
  useTrackDirectDebitSetupStarted,
  useTrackDirectDebitSetupSucceeded,
  useTrackDirectDebitTermsAccepted,
  useTrackMovedBackToAppHome,
  useTrackMovedBackToPaymentAmountSelection,
  useTrackNewPaymentCardAdded,
} = billingEvents;
