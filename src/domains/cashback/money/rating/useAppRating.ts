/*
 * Decides whether the rating dialog may appear and records the answer in `appRatingAtom`. The
 * dialog needs three things: the flag is on, the customer hasn't ended the prompts, and no recent
 * reminder is pending.
 */
import dayjs from 'dayjs';
import { useAtom } from 'jotai';
import { useBooleanFlagValue, FeatureId } from '@/core/flags';
import { now } from '@/core/platform/clock';
import { deviceInfo } from '@/core/platform/device';
import { showDialog } from '@/core/platform/dialog';
import { rateApp } from '@/core/platform/store-review';
import { appRatingAtom } from './appRating';

const WEEKS_TO_WAIT = 4;

export const APP_RATING_DIALOG_TEXT = {
  TITLE: 'Enjoying the app?',
  MESSAGE: "If you're enjoying the QV app, please take a moment to rate it in the",
  BUTTONS: { RATE: 'Rate now', POSTPONE: 'Remind me later', DISMISS: 'No thanks' },
};

const { TITLE, MESSAGE, BUTTONS } = APP_RATING_DIALOG_TEXT;

/** Asks the customer to rate the app, unless they have declined or postponed it. */
export function useAppRating() {
  const [{ shouldBeAskedForRating, lastTimeAsked }, setRating] = useAtom(appRatingAtom);
  const isOn = useBooleanFlagValue(FeatureId.APP_REVIEW_PROMPT, true);
  // An empty date means that nothing was postponed, so the prompt is due at once. `diff` drops
  // part weeks: 27 days give 3, 28 give 4.
  const isDue = lastTimeAsked === '' || dayjs(now()).diff(dayjs(lastTimeAsked), 'week') >= WEEKS_TO_WAIT;
  const stopAsking = () => setRating((rating) => ({ ...rating, shouldBeAskedForRating: false }));
  return {
    async triggerAppReviewPrompt() {
      if (!isOn || !shouldBeAskedForRating || !isDue) return;
      // The answer is a position in this list, so a new order here needs new numbers below.
      const labels = [BUTTONS.DISMISS, BUTTONS.POSTPONE, BUTTONS.RATE];
      const answer = await showDialog({
        title: TITLE,
        message: `${MESSAGE} ${deviceInfo.os === 'ios' ? 'App Store' : 'Play store'}.`,
        buttons: labels.map((label) => ({ label })),
        isChoice: true,
      });
      // `rateApp` runs only for answer 2. If it doesn't succeed, nothing is stored and the next
      // trigger asks again.
      if (answer === 0 || (answer === 2 && (await rateApp()))) stopAsking();
      if (answer === 1)
        setRating((rating) => ({ ...rating, lastTimeAsked: dayjs(now()).format('YYYY-MM-DD') }));
    },
  };
}
