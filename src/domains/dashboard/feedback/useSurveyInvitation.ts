/*
 * Decides on Home whether the survey is due, and opens it at most once in a run of the app. Stored
 * availability, a feature flag, the count of tile presses and the screen's focus must all agree.
 */
import { useIsFocused } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { DashboardRoutes } from '../routeNames';
import {
  useDashboardInteractionsAmount,
  useIsDashboardFeedbackModalAvalible,
  wasSurveyOpenedAtom,
} from './atoms';
import { useGetFirstViewedCustomerTracking } from './useGetFirstViewedCustomerTracking';

/** Opens the survey when the customer returns to Home from the first service that they opened. */
export function useSurveyInvitation() {
  // Runs the check for a survey that was put off, which can make `isAvailable` true while Home is
  // open.
  useGetFirstViewedCustomerTracking();
  const { navigate } = useNavigation();
  const isAllowed = useBooleanFlagValue(FeatureId.FEEDBACK_MODAL_DASHBOARD, false);
  const isAvailable = useIsDashboardFeedbackModalAvalible();
  const interactions = useDashboardInteractionsAmount();
  const [wasOpened, setOpened] = useAtom(wasSurveyOpenedAtom);
  // `useIsFocused` comes first because it is a hook: behind an `&&` it would be skipped in some
  // renders. The press that raises the count to 1 leads away from Home, so the survey waits for
  // the focus to return; at 2 or more it is no longer due.
  const isDue = useIsFocused() && isAllowed && isAvailable && interactions === 1 && !wasOpened;
  useEffect(() => {
    if (!isDue) return;
    // Makes `isDue` false, so that returning from the survey to Home doesn't open it again.
    setOpened(true);
    navigate(DashboardRoutes.DashboardFeedback);
  }, [isDue, setOpened, navigate]);
}
