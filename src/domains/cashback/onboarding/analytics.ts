/*
 * Declares the analytics events for the cardholder and new service pages, and exports the hooks
 * that track them. `events` derives the hooks from the keys: `cashback_new_service_started`
 * becomes `useTrackCashbackNewServiceStarted`, so renaming a key also renames its hook.
 */
import { events, withData } from '@/core/analytics/events';
import { CARD } from '../shared/analytics';

export const onboardingEvents = events(CARD, {
  cashback_card_cardholder_details_page_viewed: '1-0-1',
  cashback_card_cardholder_edit_email_page_viewed: '1-0-1',
  cashback_card_cardholder_edit_email_success: '1-0-1',
  cashback_card_cardholder_edit_mobile_page_viewed: '1-0-1',
  cashback_card_cardholder_edit_mobile_success: '1-0-1',
  cashback_card_additional_cardholder_add_clicked: '1-0-1',
  cashback_card_additional_cardholder_add_page_viewed: '1-0-1',
  cashback_card_additional_cardholder_add_success_page_viewed: '1-0-1',
  cashback_card_additional_cardholder_submit_clicked: '1-0-1',
  cashback_new_service_page_viewed: '1-0-1',
  cashback_new_service_started: '1-0-2',
  cashback_new_service_not_eligible_page_viewed: '1-0-1',
  cashback_new_service_main_cardholder_selected: '1-0-1',
  cashback_new_service_additional_cardholder_selected: '1-0-2',
  cashback_new_service_additional_cardholder_added: '1-0-1',
  cashback_new_service_review_page_viewed: '1-0-1',
  cashback_new_service_confirm_order_clicked: withData<{
    /**
     * The type given to `withData` describes what has to be passed along when this event is
     * tracked.
     */
    months_exempt_from_charges: number;
    number_of_cards: number;
  }>('1-0-1'),
  cashback_new_service_order_failed_message_viewed: withData<{ months_exempt_from_charges: number }>('1-0-1'),
  cashback_new_service_success_page_viewed: '1-0-0',
});

/**
 * Two of the page views are taken in their `Once` form, the others in the plain one. This list is
 * a selection: an event added above needs its hook named here before other modules can import it
 * directly.
 */
export const {
  useTrackCashbackCardCardholderDetailsPageViewedOnce,
  useTrackCashbackCardCardholderEditEmailPageViewed,
  useTrackCashbackCardCardholderEditMobilePageViewed,
  useTrackCashbackNewServiceAdditionalCardholderAdded,
  useTrackCashbackNewServiceAdditionalCardholderSelected,
  useTrackCashbackNewServiceMainCardholderSelected,
  useTrackCashbackNewServiceNotEligiblePageViewed,
  useTrackCashbackNewServicePageViewed,
  useTrackCashbackNewServiceReviewPageViewedOnce,
  useTrackCashbackNewServiceStarted,
  useTrackCashbackNewServiceSuccessPageViewed,
} = onboardingEvents;
