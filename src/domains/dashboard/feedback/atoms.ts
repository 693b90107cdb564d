import { atom, useAtomValue } from 'jotai';
import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';

// Not cleared at a log-out, so that the survey opens once for each phone, and not for each customer.
const feedbackStore = keyValueStore('feedback-modal-store');

/** Whether the survey may be shown. */
export const isDashboardFeedbackModalEnabledAtom = atomWithPersistence(
  'isDashboardFeedbackModalAvalibleState',
  true,
  feedbackStore,
);

/** Whether the customer has put the survey off. */
export const isMaybeLaterSelectedAtom = atomWithPersistence(
  'isMaybeLaterSelectedState',
  false,
  feedbackStore,
);

/** The last time at which the customer put the survey off. The API knows only the first one. */
export const lastPutOffAtom = atomWithPersistence('lastPutOffState', '', feedbackStore);

/** How many service tiles have been pressed in this run. The first press makes the survey due, later ones don't count. */
export const dashboardInteractionsAmount = atom(0);

export const useDashboardInteractionsAmount = () => useAtomValue(dashboardInteractionsAmount);
export const useIsDashboardFeedbackModalAvalible = () => useAtomValue(isDashboardFeedbackModalEnabledAtom);

/** Whether the survey has opened since the start. After a way back without an answer, it stays closed. */
export const wasSurveyOpenedAtom = atom(false);
