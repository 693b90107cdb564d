/*
 * Declares the insurance events and entities under one namespace, and turns them into tracking
 * hooks. The core helpers build the members from the keys of these tables, and a component calls a
 * hook to get the function that sends the event. Events that carry data state its type through
 * withData.
 */
import { entities, events, withData } from '@/core/analytics/events';

const INSURANCE = 'ro.zo.va.insurance';

/**
 * Both results are spread into one object, so if they ever shared a member name, the one from
 * entities would win.
 */
export const insuranceEvents = {
  ...events(INSURANCE, {
    boiler_cover_add_cover_cta_clicked: '1-0-0',
    boiler_cover_app_claims_hotline_number_clicked: '1-0-0',
    boiler_cover_app_policy_details_viewed: '1-0-0',
    boiler_cover_claims_link_clicked: '1-0-0',
    boiler_cover_document_opened: '1-0-0',
    boiler_cover_order_cancelled: '1-0-0',
    boiler_cover_order_confirmed: '1-0-0',
    boiler_cover_order_submitted: '1-0-0',
    boiler_cover_quote_date_changed: '1-0-0',
    boiler_cover_quote_details_submitted: '1-0-0',
    boiler_cover_signup_started: '1-0-0',
    boiler_cover_app_service_banner_clicked: '1-0-1',
    home_insurance_app_policy_details_viewed: '1-0-0',
    home_insurance_new_start_date_submitted_for_retrieved_quote: '1-0-0',
    home_insurance_previous_quotes_displayed: '1-0-0',
    home_insurance_renewal_capture_completed: withData<{ policy_end_date: string }>('1-0-0'),
    home_insurance_renewal_capture_started: '1-0-0',
    home_insurance_retrieved_quote_has_expired: '1-0-0',
    home_insurance_start_new_quote_clicked: '1-0-0',
    home_insurance_about_you_section_completed: '1-0-1',
    home_insurance_app_service_banner_clicked: '1-0-1',
    home_insurance_document_opened: '1-0-1',
    home_insurance_joint_proposer_info_submitted: '1-0-1',
    home_insurance_joint_proposer_relationship_selected: '1-0-1',
    home_insurance_moved_to_checkout: '1-0-1',
    home_insurance_order_confirmed: '1-0-1',
    home_insurance_order_submitted: '1-0-1',
    home_insurance_quote_generation_failed: '1-0-1',
    home_insurance_quote_save_and_exit_clicked: '1-0-1',
    home_insurance_signup_started: '1-0-1',
    home_insurance_specific_item_cover_added: '1-0-1',
    home_insurance_your_cover_section_completed: '1-0-1',
    home_insurance_your_home_section_completed: '1-0-1',
    home_insurance_quote_retrieved: '1-0-2',
    velmont_add_cover_cta_clicked: '1-0-0',
    velmont_app_policy_details_viewed: '1-0-0',
    velmont_app_service_banner_clicked: '1-0-0',
    velmont_document_opened: '1-0-0',
    velmont_order_cancelled: '1-0-0',
    velmont_order_confirmed: '1-0-0',
    velmont_order_submitted: '1-0-0',
    velmont_quote_summary_reviewed: '1-0-0',
    velmont_signup_started: '1-0-0',
    ostrana_app_policy_details_viewed: '1-0-0',
    existing_insurance_policy_document_opened: '1-0-0',
    insurance_auto_renew_preference_page_viewed: '1-0-0',
    insurance_auto_renew_preference_update_attempted: withData<{
      /**
       * This has to be a definite true or false, so a preference that may be unset must be
       * resolved before the event is sent.
       */
      auto_renew_is_selected: boolean;
      /**
       * The type accepts any string here, so the compiler won't catch a misspelt product.
       */
      insurance_product: string;
    }>('1-0-0'),
    insurance_product_summary_viewed: '1-0-0',
  }),
  ...entities(INSURANCE, {
    boiler_cover_signup: '1-0-0',
    home_insurance_signup: '1-0-2',
    velmont_signup: '1-0-0',
  }),
};

/**
 * The hook names follow from the event keys: home_insurance_renewal_capture_started becomes
 * useTrackHomeInsuranceRenewalCaptureStarted. Renaming a key therefore breaks the matching name
 * here and in the components that import it. The remaining members are reached through
 * insuranceEvents.
 */
export const {
  useTrackBoilerCoverAppClaimsHotlineNumberClicked,
  useTrackBoilerCoverAppServiceBannerClicked,
  useTrackHomeInsuranceAppServiceBannerClicked,
  useTrackHomeInsuranceRenewalCaptureStarted,
  useTrackInsuranceProductSummaryViewed,
  useTrackVelmontAppServiceBannerClicked,
} = insuranceEvents;
