import { TrackingEventName, TrackingEventOrigin } from '@/app/graphql/schema.generated';
import { useAccount } from '@/auth/session/state/account';

/** What the supplier records of the customer's first look at the survey. */
export const useSurveyTracking = () => ({
  accountNumber: useAccount().accountNumber,
  name: TrackingEventName.FeedbackModalViewed,
  origin: TrackingEventOrigin.MyAccount,
});
