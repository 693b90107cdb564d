/*
 * Declares the analytics events of broadband and gives components the hooks that send them.
 * `events` and `entities` take a namespace and a map from names to versions, and their results are
 * merged into one object. The hooks are then picked from it by name.
 */
import { entities, events } from '@/core/analytics/events';

const SWITCHING = 'ro.zo.va.vorn.switching';

export const broadbandEvents = {
  ...events(SWITCHING, {
    broadband_onboarding_progress_displayed: '1-0-0',
    broadband_onboarding_router_dispatch_message_displayed: '1-0-0',
    broadband_onboarding_change_engineer_appointment_clicked: '1-0-0',
    broadband_onboarding_order_details_displayed: '1-0-0',
    onboarding_track_switch_rated_helpful: '1-0-0',
    broadband_onboarding_cancel_previous_provider_info_displayed: '1-0-0',
    broadband_onboarding_engineer_appointment_change_info_displayed: '1-0-0',
    onboarding_track_switch_no_feedback_now_clicked: '1-0-0',
    broadband_onboarding_engineer_appointment_status_displayed: '1-0-0',
    broadband_onboarding_eeros_dispatch_message_displayed: '1-0-0',
    onboarding_track_switch_rated_unhelpful: '1-0-0',
  }),
  ...entities(SWITCHING, { onboarding_progress: '1-0-0' }),
  ...events('ro.zo.va.vorn.support', {
    broadband_troubleshooting_support_button_clicked: '1-0-0',
    broadband_troubleshooting_support_displayed: '1-0-0',
  }),
};

/**
 * A hook's name follows from its event: `onboarding_track_switch_rated_helpful` becomes
 * `useTrackOnboardingTrackSwitchRatedHelpful`. Renaming an event therefore means renaming its hook
 * here and in the components. Events without a line here can still be reached through
 * `broadbandEvents`.
 */
export const {
  useTrackBroadbandOnboardingChangeEngineerAppointmentClicked,
  useTrackBroadbandOnboardingCancelPreviousProviderInfoDisplayed,
  useTrackBroadbandTroubleshootingSupportButtonClicked,
  useTrackBroadbandTroubleshootingSupportDisplayed,
  useTrackOnboardingTrackSwitchNoFeedbackNowClicked,
  useTrackOnboardingTrackSwitchRatedHelpful,
  useTrackOnboardingTrackSwitchRatedUnhelpful,
} = broadbandEvents;
