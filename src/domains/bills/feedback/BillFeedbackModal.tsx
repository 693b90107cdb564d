/*
 * Asks for a star rating of the bill, with texts that depend on the variant in the route. A
 * submitted rating marks the survey as completed in shared state and goes to analytics together
 * with the variant.
 */
import { useSetAtom } from 'jotai';
import { useRouteParams } from '@/core/navigation';
import {
  FeedbackFeatureType,
  FeedbackModal,
  FeedbackSections,
  StarNumber,
  type FeedbackOption,
} from '@/components/feedback-modal';
import { useGoBack } from '@/components/hooks';
import { useTrackBillingFeedbackSubmitted } from '../analytics';
import { BillsRoutes } from '../routeNames';
import { completedNewBillFeedbackForm, type BillFeedbackCardVariant } from './survey';

/**
 * The entry is spread into the modal's props, so "New", which has no subtitle, passes none.
 */
const texts: Record<BillFeedbackCardVariant, { title: string; subtitle?: string }> = {
  New: { title: 'What do you think of the new bill design?' },
  Old: {
    title: 'What do you think of the bill?',
    subtitle: "We're gathering feedback to make improvements to the bill design",
  },
};

/**
 * Only the last option asks for a text, since it says nothing by itself.
 */
const BILL_FEEDBACK_OPTIONS: FeedbackOption[] = [
  { id: 'wrong-information', text: 'Wrong information' },
  { id: 'harder-to-understand', text: 'It was harder to understand' },
  { id: 'not-working', text: "Something wasn't working" },
  { id: 'something-else', text: 'Something else', feedbackInputRequired: true },
];

/**
 * Keyed by the number of stars. The minimum for positive feedback is five, so a 4, "Good", still
 * falls below it.
 */
const BILL_FEEDBACK_STAR_TEXT_OPTIONS = { 1: 'Awful', 2: 'Bad', 3: 'Okay', 4: 'Good', 5: 'Great!' };

export function BillFeedbackModal() {
  const { variant } = useRouteParams(BillsRoutes.BillFeedback);
  // Closing and finishing both just go back. Closing without a rating therefore leaves the survey
  // uncompleted.
  const { handleGoBack } = useGoBack();
  const setCompleted = useSetAtom(completedNewBillFeedbackForm);
  const trackSubmitted = useTrackBillingFeedbackSubmitted();
  return (
    <FeedbackModal
      {...texts[variant]}
      initialSection={FeedbackSections.StarRating}
      feedbackOptions={BILL_FEEDBACK_OPTIONS}
      starTextOptions={BILL_FEEDBACK_STAR_TEXT_OPTIONS}
      feedbackPositiveMinimum={StarNumber.FIVE}
      feedbackFeatureType={FeedbackFeatureType.Bill}
      showTextInputForPositiveFeedback
      handleClose={handleGoBack}
      handleFinish={handleGoBack}
      starSubmitCallback={({ rating, feedbackText, feedbackOption }) => {
        setCompleted(true);
        trackSubmitted({
          score: rating,
          feedback_text: feedbackText,
          feedback_option: feedbackOption,
          component_location: variant,
        });
      }}
    />
  );
}
