import { atom, useAtomValue } from 'jotai';
import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';

// It belongs to the phone: who logs in next isn't asked again.
const feedbackStore = keyValueStore('feedback-modal-store');

/** The survey may still be shown. */
export const isDashboardFeedbackModalEnabledAtom = atomWithPersistence(
  'isDashboardFeedbackModalAvalibleState',
  true,
  feedbackStore,
);

/** The customer put the survey off, and it waits for its day. */
export const isMaybeLaterSelectedAtom = atomWithPersistence(
  'isMaybeLaterSelectedState',
  false,
  feedbackStore,
);

/** When that was, the last time. The supplier knows of the first. */
export const lastPutOffAtom = atomWithPersistence('lastPutOffState', '', feedbackStore);

/** How many service tiles have been pressed in this run. The first press makes the survey due, later ones don't count. */
export const dashboardInteractionsAmount = atom(0);

export const useDashboardInteractionsAmount = () => useAtomValue(dashboardInteractionsAmount);
export const useIsDashboardFeedbackModalAvalible = () => useAtomValue(isDashboardFeedbackModalEnabledAtom);

/** The phone's back key leaves the survey without an answer, and nobody wants to see it again at once. */
export const wasSurveyOpenedAtom = atom(false);
