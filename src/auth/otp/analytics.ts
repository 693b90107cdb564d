/*
 * Declares the events of the security check and the entity that carries their journey, then
 * exports the tracking hooks made from them.
 */
import { entities, events, withData } from '@/core/analytics/events';

const CODE_CHECK = 'ro.zo.va.auth.sca';

export const codeCheckEvents = {
  ...events(CODE_CHECK, {
    customer_sca_prompt_displayed: '1-0-0',
    customer_sca_attempt_started: '1-0-0',
    customer_sca_attempt_succeeded: '1-0-0',
    customer_sca_attempt_failed: '1-0-0',
    customer_sca_resend_code_clicked: '1-0-0',
    customer_sca_code_submitted: '1-0-0',
  }),
  ...entities(CODE_CHECK, { customer_sca_fields: withData<{ journey: string }>('1-0-0') }),
};

/**
 * The names follow from the keys above: customer_sca_prompt_displayed becomes
 * useTrackCustomerScaPromptDisplayed. Renaming a key therefore breaks this destructuring.
 */
export const {
  customerScaFieldsEntity,
  useTrackCustomerScaAttemptFailed,
  useTrackCustomerScaAttemptStarted,
  useTrackCustomerScaAttemptSucceeded,
  useTrackCustomerScaPromptDisplayed,
  useTrackCustomerScaResendCodeClicked,
} = codeCheckEvents;
