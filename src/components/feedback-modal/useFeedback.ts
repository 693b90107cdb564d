/*
 * Keeps the rating, the text and the index of the chosen option in React state, and derives from
 * them at each render what to ask next and whether sending is possible.
 */
import { useState } from 'react';
import { type FeedbackOption, getCanSubmitFeedback, type StarNumber } from './feedback';

/** The customer's answers so far, and which questions to show next. */
export function useFeedback(options: FeedbackOption[], positiveMinimum: number, asksForPraise: boolean) {
  const [rating, setRating] = useState<StarNumber>();
  const [feedbackText, setFeedbackText] = useState('');
  const [chosen, choose] = useState<number>();

  const isPositiveRating = (stars?: StarNumber) => stars !== undefined && stars >= positiveMinimum;
  const isPositive = isPositiveRating(rating);
  const hasOptions = rating !== undefined && !isPositive;
  return {
    rating,
    rate: (stars: StarNumber) => {
      setRating(stars);
      // `isPositive` still belongs to the previous rating here. With a minimum of 4, going from 2
      // to 3 keeps the chosen option, and going from 3 to 5 clears it.
      if (isPositiveRating(stars) !== isPositive) choose(undefined);
    },
    feedbackText,
    setFeedbackText,
    chosen,
    choose,
    hasOptions,
    hasTextBox: isPositive ? asksForPraise : hasOptions && chosen !== undefined,
    canSubmit: getCanSubmitFeedback(isPositive, options, chosen, feedbackText),
  };
}
