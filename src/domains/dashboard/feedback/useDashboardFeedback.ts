/*
 * Supplies what the survey's buttons do: leave the screen, send the answer as an analytics event,
 * and keep in stored atoms whether the survey may open again. Each way out through the buttons
 * makes the survey unavailable. Putting it off also sets the flag and the time from which a later
 * visit to Home works out when it is due again.
 */
import { useSetAtom } from 'jotai';
import { events, withData } from '@/core/analytics/events';
import { client } from '@/core/graphql/client';
import { now } from '@/core/platform/clock';
import type { FeedbackSubmission } from '@/components/feedback-modal';
import { useGoBack } from '@/components/hooks';
import { isDashboardFeedbackModalEnabledAtom, isMaybeLaterSelectedAtom, lastPutOffAtom } from './atoms';
import { TrackCustomerDocument } from './tracking.generated';
import { useSurveyTracking } from './useSurveyTracking';

/**
 * The names are sent as they stand here, so `submit` translates the dialog's own field names into
 * them.
 */
type Answer = { score: number; feedback_text: string; feedback_option?: string };

const { useTrackDashboardFeedbackSubmitted } = events('ro.zo.va.vorn.dashboard', {
  dashboard_feedback_submitted: withData<Answer>('1-0-0'),
});

export function useDashboardFeedback() {
  const { handleGoBack } = useGoBack();
  const trackAnswer = useTrackDashboardFeedbackSubmitted();
  const variables = useSurveyTracking();
  const setAvailable = useSetAtom(isDashboardFeedbackModalEnabledAtom);
  const setPutOff = useSetAtom(isMaybeLaterSelectedAtom);
  const setLastPutOff = useSetAtom(lastPutOffAtom);

  // Clears only the availability. The flag for "put off" stays false, so after a plain close no
  // later check makes the survey available again.
  const close = () => {
    handleGoBack();
    setAvailable(false);
  };
  return {
    close,
    putOff() {
      close();
      // The client reports a failure. The customer can't do anything about it.
      client.mutate({ mutation: TrackCustomerDocument, variables }).catch(() => {});
      // Set without waiting for the request, so the survey counts as put off on this phone even if
      // the API never gets the record.
      setPutOff(true);
      // Overwritten each time, so that a second "Maybe later" starts a new week, although the API
      // still returns the first record.
      setLastPutOff(new Date(now()).toISOString());
    },
    submit({ rating, feedbackText, feedbackOption }: FeedbackSubmission) {
      trackAnswer({ score: rating, feedback_text: feedbackText, feedback_option: feedbackOption });
      // Set here already, since `close` isn't called if the customer leaves by the back key.
      setAvailable(false);
    },
  };
}
