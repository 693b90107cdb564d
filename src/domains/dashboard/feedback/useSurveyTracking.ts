import { TrackingEventName, TrackingEventOrigin } from '@/core/graphql/schema.generated';
import { useAccount } from '@/core/session/state/account';

/** The variables of the API's record that the customer has seen the survey. */
export const useSurveyTracking = () => ({
  accountNumber: useAccount().accountNumber,
  name: TrackingEventName.FeedbackModalViewed,
  origin: TrackingEventOrigin.MyAccount,
});
