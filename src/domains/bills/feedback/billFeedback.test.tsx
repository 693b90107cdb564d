/*
 * Goes through the survey in the whole app: a customer closes it unanswered, finds the card again,
 * answers, and is asked no more.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { store } from '@/core/state/store';
import { BillsRoutes } from '../routeNames';
import { completedNewBillFeedbackForm } from './survey';

const app = testApp();
const flags = { billing_new_bill_feedback_form: true };
const CARD = 'bill-feedback-card-New';
const press = (text: string) => act(async () => fireEvent.click(screen.getByText(text)));

// The answer outlives a test because it is persisted. Without this reset, an earlier answer would
// hide the card.
beforeEach(() => store.set(completedNewBillFeedbackForm, false));

test('customers are asked about the new design until they have answered', async () => {
  await app.open({ flags });
  await app.go(BillsRoutes.Bills);
  await app.press(CARD);
  await act(async () => fireEvent.click(screen.getByLabelText('Close')));
  await app.press(CARD);

  // Up to four stars, the survey asks what was wrong.
  await act(async () => fireEvent.click(screen.getByLabelText('4 of 5: Good')));
  // This option must come back word for word in the event, next to an empty text for the field
  // that stays blank.
  await press('It was harder to understand');
  await press('Submit feedback');
  const [submitted] = await app.events('billing_feedback_submitted');
  expect(submitted!.data).toEqual({
    score: 4,
    feedback_text: '',
    feedback_option: 'It was harder to understand',
    component_location: 'New',
  });
  // The card must be gone at once, without a new start of the app, and the storage must hold the
  // answer for later starts.
  await press('Close survey');
  expect(app.route()).toBe(BillsRoutes.Bills);
  expect(screen.queryByTestId(CARD)).toBeNull();
  expect(localStorage.getItem('default/completedNewBillFeedbackForm')).toContain('true');
});
