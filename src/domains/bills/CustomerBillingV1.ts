import { Category, Channel, Identity, names, payloads, Stage } from '@/core/analytics/events/payloads';

const Schema = { name: 'customer-billing', id: 'customer-billing/v1', version: '1' };
const build = payloads(Schema);
const payload = <const Field extends string = never>(
  eventName: string,
  defaults: Readonly<Record<string, string>>,
  ...fields: Field[]
) => build<Field | 'event_owner'>(eventName, defaults, 'event_owner', ...fields);

const owner = { event_owner: 'Mirandel' };
const journey = { category: Category.Journey, ...owner };
const mobileJourney = { ...journey, channel: Channel.Mobile };
const webJourney = { ...journey, channel: Channel.Web };
const payment = { ...owner, category: Category.Payment, channel: Channel.Web };
const billPayment = { ...payment, subject: 'bill' };

const BILL = ['month', 'year', 'ageInMonths', 'billType'] as const;
const AMOUNTS = ['required_amount', 'paid_amount', 'partial_amount'] as const;

/** Payloads of the event schema customer-billing/v1. The app uses `LinkType`. No screen sends the payloads yet. */
export const CustomerBillingV1 = {
  Schema,
  Identity,
  Channel,
  Category,
  Stage,
  CommsMethod: names('Email', 'Letter'),
  BudgetPlanCommsEvent: payload('budget-plan-comms', {}, 'comms_method'),
  DebtPaymentEvent: payload('debt-payment', journey),
  BillPaymentEvent: payload('bill-payment', journey),
  SendingBillToEmailEvent: payload('sending-bill-to-email', journey),
  PreferenceType: names('Email', 'Post', 'None'),
  BillingPreferenceUpdateEvent: payload('billing-preference-update', journey, 'preference_type'),
  LinkType: names('NeedMoreHelp', 'UnderstandYourBill', 'NeedHelpPaying'),
  PaymentType: names('DirectDebit', 'Cash'),
  BillingHelpEvent: payload('billing-help', journey, 'link_type', 'payment_type'),
  PaymentDetailsUpdateEvent: payload('payment-details-update', journey),
  BillViewEvent: payload('bill-view', journey, ...BILL),
  BillDownloadEvent: payload('bill-download', journey, ...BILL),
  ViewedPaymentAmountPageEvent: payload('viewed_payment_amount_page', billPayment),
  ChoosePaymentAmountEvent: payload(
    'choose_payment_amount',
    billPayment,
    'required_amount',
    'chosen_amount',
    'partial_amount',
  ),
  ViewedPaymentSuccessPageEvent: payload('viewed_payment_success_page', billPayment, ...AMOUNTS),
  ViewedPaymentFailurePageEvent: payload('viewed_payment_failure_page', billPayment, ...AMOUNTS),
  ViewedAddCardPageEvent: payload('viewed_add_card_page', billPayment, ...AMOUNTS),
  ViewedStoredPaymentCardPageEvent: payload('viewed_stored_payment_card_page', billPayment, ...AMOUNTS),
  ClickedAddNewCardEvent: payload('clicked_add_new_card', payment, ...AMOUNTS),
  ClickedSelectPaymentCardEvent: payload('clicked_select_payment_card', payment, ...AMOUNTS),
  ClickedSubmitPaymentEvent: payload('clicked_submit_payment', payment, ...AMOUNTS),
  ViewedPaymentSummaryPageEvent: payload('viewed_payment_summary_page', payment, ...AMOUNTS),
  ClickedNeedHelpPayingLinkEvent: payload('clicked_need_help_paying_link', payment, ...AMOUNTS),
  ClickedDirectDebitLinkEvent: payload('clicked_direct_debit_link', payment, ...AMOUNTS),
  ClickedOverdueBalancePaymentHelpEvent: payload('clicked-overdue-balance-payment-help', journey),
  ViewedOverdueBalancePageEvent: payload('viewed-overdue-balance-page', journey),
  ViewBillNotReadyCardEvent: payload('view-bill-not-ready-card', mobileJourney),
  ClickBillNotReadyHelpEvent: payload('click-bill-not-ready-help', mobileJourney),
  ViewedBillInteractionSurveyModalEvent: payload(
    'viewed-bill-interaction-survey-modal',
    webJourney,
    'invoice_id',
  ),
  ClickedBillInteractionSurveyModalCtaEvent: payload(
    'clicked-bill-interaction-survey-modal-cta',
    webJourney,
    'invoice_id',
  ),
  ViewFirstBillScreenEvent: payload('view-first-bill-screen', mobileJourney),
  ClickFirstBillSupportEvent: payload('click-first-bill-support', mobileJourney),
  ClickedPaymentHelpEvent: payload('clicked-payment-help', mobileJourney),
  ClickedPayBillEvent: payload('clicked-pay-bill', mobileJourney),
  ClickBillingFaqsEvent: payload('click-billing-faqs', mobileJourney, 'article_name'),
  BillFeedbackCardViewedEvent: payload('bill-feedback-card-viewed', mobileJourney, 'bill_type'),
  BillFeedbackCardClickedEvent: payload('bill-feedback-card-clicked', mobileJourney, 'bill_type'),
};
