import { TrackingEventName, TrackingEventOrigin } from '@/core/graphql/schema.generated';
import { useAccount } from '@/core/session/state/account';

/** What the supplier records of the customer's first look at the survey. */
export const useSurveyTracking = () => ({
  accountNumber: useAccount().accountNumber,
  name: TrackingEventName.FeedbackModalViewed,
  origin: TrackingEventOrigin.MyAccount,
});
