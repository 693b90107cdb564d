/*
 * Runs the whole survey in a simulated browser, by clicks and typing as a customer would. Small
 * helpers find the stars, reasons and buttons and read their state from the accessibility
 * attributes. The tests cover the way through all steps, the effect of changed ratings, the
 * settings for positive ratings and the link to the privacy policy.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { buildSettings } from '@/core/buildSettings';
import { phone } from '@/core/platform/phone-panel/phone';
import { FeedbackModal, FeedbackSections, type FeedbackSubmission } from './index';

type Props = ComponentProps<typeof FeedbackModal>;

/**
 * Given up front because the provider shows its children only once it knows the insets, and the
 * simulated browser doesn't measure any layout.
 */
const screenArea = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Starts at the rating, which most tests are about. The props come last, so a test can override
 * this.
 */
const show = (props: Props = {}) =>
  render(
    <SafeAreaProvider initialMetrics={screenArea}>
      <FeedbackModal initialSection={FeedbackSections.StarRating} title="Rate us" {...props} />
    </SafeAreaProvider>,
  );

const rate = (stars: number) => fireEvent.click(screen.getByTestId(`star-rating-${stars}`));
const choose = (id: string) => fireEvent.click(screen.getByTestId(`feedback-option-${id}`));
/**
 * Replaces the whole text in one change, not letter by letter.
 */
const type = (value: string) =>
  fireEvent.change(screen.getByLabelText('Tell us more'), { target: { value } });
const button = (name: string) => screen.getByRole('button', { name });
const canSubmit = () => button('Submit feedback').getAttribute('aria-disabled') !== 'true';
/**
 * `queryAll` gives an empty list where `getAll` would throw, so tests can also expect no reasons.
 */
const options = () => screen.queryAllByTestId(/^feedback-option-/);
const chosen = () => options().filter((option) => option.getAttribute('aria-checked') === 'true').length;

test('a survey leads from the invitation through a low rating to the thanks', () => {
  const calls: string[] = [];
  const submissions: FeedbackSubmission[] = [];
  // The explicit undefined overrides the helper's start at the rating, and the modal's own
  // default, the landing, applies.
  show({
    initialSection: undefined,
    handleMaybeLater: () => calls.push('later'),
    handleClose: () => calls.push('close'),
    handleFinish: () => calls.push('finish'),
    starSubmitCallback: (submission) => submissions.push(submission),
  });
  // Only calls the handler. The landing stays, so the next click still finds its button.
  fireEvent.click(button('Maybe later'));
  fireEvent.click(button('Leave feedback'));
  expect(screen.getByTestId('star-rating-text').textContent).toBe('Rating');
  expect([screen.getAllByTestId('isEmpty').length, canSubmit()]).toEqual([5, false]);

  // 3 is below the default minimum of 4, so the reasons appear and submitting waits for a choice.
  rate(3);
  expect(screen.getAllByTestId('IsFilled')).toHaveLength(3);
  expect([options().length, canSubmit()]).toEqual([4, false]);
  // This reason alone says too little, so it needs a text as well.
  choose('something-else');
  expect(canSubmit()).toBe(false);
  // A single space is enough, and it reaches the submission untrimmed.
  type(' ');
  expect(canSubmit()).toBe(true);
  fireEvent.click(button('Submit feedback'));
  expect(submissions).toEqual([{ rating: 3, feedbackText: ' ', feedbackOption: 'Something else' }]);

  expect(screen.getByText("We'll use it to keep improving the app!")).toBeTruthy();
  // Neither button hides the modal, so both can be clicked one after the other.
  fireEvent.click(button('Close survey'));
  fireEvent.click(button('Close'));
  // Submitting added no "finish"; that came from "Close survey".
  expect(calls).toEqual(['later', 'finish', 'close']);
});

test('a change between a low and a high rating drops the reason and keeps the text', () => {
  const onSubmit = jest.fn();
  show({ starSubmitCallback: onSubmit });
  rate(2);
  choose('wrong-information');
  type('The total');
  // 2 and 1 are both low, so the reason stays chosen.
  rate(1);
  expect(chosen()).toBe(1);
  // A high rating removes the reasons and can be sent without any.
  rate(5);
  expect([options().length, canSubmit()]).toEqual([0, true]);
  // Back at a low rating, the earlier reason is gone and a new one is needed.
  rate(2);
  expect([chosen(), canSubmit()]).toEqual([0, false]);
  // The comment typed under the low rating is still sent, but without a reason.
  rate(4);
  fireEvent.click(button('Submit feedback'));
  expect(onSubmit).toHaveBeenCalledWith({ rating: 4, feedbackText: 'The total', feedbackOption: undefined });
});

test('a survey can set the lowest positive rating, and ask for a comment after it', () => {
  // With the minimum at 5, a rating of 4 counts as low and brings up the reasons.
  show({ feedbackPositiveMinimum: 5, showTextInputForPositiveFeedback: true });
  rate(4);
  expect(options()).toHaveLength(4);
  rate(5);
  expect(options()).toHaveLength(0);
  // "(optional)" shows that the rating could already be sent without a comment.
  expect(screen.getByPlaceholderText('Tell us more (optional)').getAttribute('maxlength')).toBe('10000');
});

test('the privacy policy opens outside the app', async () => {
  // Replaced because the simulated browser can't open windows.
  jest.spyOn(window, 'open').mockReturnValue(null);
  show();
  fireEvent.click(screen.getByRole('link', { name: 'Privacy policy' }));
  // Retries until the address is recorded, since that may happen after the click. The list must
  // hold this one address and no other.
  await waitFor(() =>
    expect(phone.state.opened).toEqual([`${buildSettings.websiteUrl}/legal/privacy-customer`]),
  );
});
