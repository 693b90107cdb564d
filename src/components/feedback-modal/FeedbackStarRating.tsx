/*
 * Asks for a star rating and, depending on it, for a reason and a comment. `useFeedback` holds the
 * answers and decides what may be sent; the stars and the form only show them and report changes.
 * Submitting hands the answers to the caller and then announces that the step is done.
 */
import { openURL } from '@/components/calling';
import { buildSettings } from '@/core/buildSettings';
import { Button, Heading, Pressable, Text } from '@/design-system/second';
import {
  DEFAULT_FEEDBACK_OPTIONS,
  DefaultStarTextOptions,
  type FeedbackOption,
  type FeedbackSubmission,
  StarNumber,
} from './feedback';
import { FeedbackForm } from './FeedbackForm';
import { StarRating } from './StarRating';
import { useFeedback } from './useFeedback';

/**
 * The survey's settings are optional; only `onSubmitted` is required, since without it the survey
 * couldn't move on.
 */
export type FeedbackStarRatingProps = {
  title?: string;
  subtitle?: string;
  /** The reasons to choose from when the rating is low. */
  feedbackOptions?: FeedbackOption[];
  starTextOptions?: Record<StarNumber, string>;
  /**
   * The lowest rating that counts as positive, 4 by default. Ratings below it bring up the
   * reasons.
   */
  feedbackPositiveMinimum?: StarNumber;
  /**
   * Applies to positive ratings, which by default ask for nothing more.
   */
  showTextInputForPositiveFeedback?: boolean;
  /**
   * Receives the answers. Without it they go nowhere, yet the survey still moves on.
   */
  starSubmitCallback?: (submission: FeedbackSubmission) => void;
  onSubmitted: () => void;
};

export function FeedbackStarRating({
  title,
  subtitle,
  feedbackOptions = DEFAULT_FEEDBACK_OPTIONS,
  starTextOptions = DefaultStarTextOptions,
  feedbackPositiveMinimum = StarNumber.FOUR,
  showTextInputForPositiveFeedback = false,
  starSubmitCallback,
  onSubmitted,
}: FeedbackStarRatingProps) {
  // The hook gets the same `feedbackOptions` that the form shows, so that `chosen` points to the
  // same reason in both.
  const feedback = useFeedback(feedbackOptions, feedbackPositiveMinimum, showTextInputForPositiveFeedback);
  const { rating, feedbackText, chosen } = feedback;
  // The answers go out before `onSubmitted`, which in `FeedbackModal` replaces this component.
  // Nothing waits for the callback, so the thanks don't depend on a successful delivery.
  const submit = () => {
    // Compares with undefined because 0 is a valid choice, the first reason. The submission
    // carries the reason's text, not its place or `id`.
    const feedbackOption = chosen === undefined ? undefined : feedbackOptions[chosen]?.text;
    if (rating) starSubmitCallback?.({ rating, feedbackText, feedbackOption });
    onSubmitted();
  };
  return (
    <>
      <Heading size="h3" color="$purple800" _dark={{ color: '$darkGrey1000' }} textAlign="center">
        {title}
      </Heading>
      {subtitle ? (
        <Text mt="$2" textAlign="center">
          {subtitle}
        </Text>
      ) : null}
      <StarRating rating={rating} captions={starTextOptions} onRate={feedback.rate} />
      <FeedbackForm {...feedback} options={feedbackOptions} />
      <Button w="$full" mt="$6" disabled={!feedback.canSubmit} onPress={submit}>
        Submit feedback
      </Button>
      <Pressable
        role="link"
        hitSlop={10}
        mt="$6"
        borderBottomWidth={2}
        borderColor="$cyan400"
        onPress={() => openURL(`${buildSettings.websiteUrl}/legal/privacy-customer`)}
      >
        <Text highlight>Privacy policy</Text>
      </Pressable>
    </>
  );
}
