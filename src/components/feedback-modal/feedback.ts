/**
 * Holds the fixed choices of the feedback dialog and the rule for when an answer can be sent. The
 * ids and texts are plain data. `getCanSubmitFeedback` leaves it to its caller to judge the
 * rating, and looks the chosen option up by its index in the same list that the caller shows.
 */
export const FeedbackSections = {
  Landing: 'landing',
  StarRating: 'star-rating',
  Success: 'success',
} as const;
export type FeedbackSection = (typeof FeedbackSections)[keyof typeof FeedbackSections];

/** The subject of the feedback. It is the last word of the thank-you text. */
export const FeedbackFeatureType = { App: 'app', Bill: 'bill' } as const;
export type FeedbackFeature = (typeof FeedbackFeatureType)[keyof typeof FeedbackFeatureType];

export enum StarNumber {
  ONE = 1,
  TWO,
  THREE,
  FOUR,
  FIVE,
}

export const DefaultStarTextOptions: Record<StarNumber, string> = {
  [StarNumber.ONE]: 'Not helpful!',
  [StarNumber.TWO]: 'Bad',
  [StarNumber.THREE]: 'Okay',
  [StarNumber.FOUR]: 'Good',
  [StarNumber.FIVE]: 'Great!',
};

export type FeedbackOption = { id: string; text: string; feedbackInputRequired?: boolean };

export const DEFAULT_FEEDBACK_OPTIONS: FeedbackOption[] = [
  { id: 'wrong-information', text: 'Wrong information' },
  { id: 'not-useful', text: "I didn't find it useful" },
  { id: 'not-working', text: "Something wasn't working" },
  { id: 'something-else', text: 'Something else', feedbackInputRequired: true },
];

export type FeedbackSubmission = {
  rating: StarNumber;
  feedbackText: string;
  /** The text of the chosen option. */
  feedbackOption?: string;
};

/**
 * Index 0 is a valid choice, since `undefined` stands for none. With the default options, index 0
 * can be sent without a text, while index 3 needs one.
 */
export function getCanSubmitFeedback(
  isPositive: boolean,
  options: FeedbackOption[],
  chosen: number | undefined,
  feedbackText: string,
): boolean {
  if (isPositive) return true;
  const option = chosen === undefined ? undefined : options[chosen];
  return option !== undefined && (!option.feedbackInputRequired || feedbackText !== '');
}
