/*
 * Joins the tiles' data with what happens around them: the event for showing them, the event and
 * navigation of a press, and the count for the survey.
 */
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { track } from '@/core/analytics/tracker';
import { useNavigation } from '@/core/navigation';
import { useTrackAppDashboardDisplayed } from '../analytics';
import { dashboardInteractionsAmount, useIsDashboardFeedbackModalAvalible } from '../feedback/atoms';
import { liveServicesExceed14Days } from './liveDates';
import { useGetDashboardServices, type DashboardServiceItem } from './useGetDashboardServices';

export function useServicesDashboard() {
  const { loading, services, snowplowContext } = useGetDashboardServices();
  const { navigateFromHome } = useNavigation();
  const trackDisplayed = useTrackAppDashboardDisplayed();
  const isSurveyAvailable = useIsDashboardFeedbackModalAvalible();
  const [interactions, setInteractions] = useAtom(dashboardInteractionsAmount);

  // Reads the latest context without making it a dependency, so refreshed data does not send the
  // event again.
  const onDisplayed = useEffectEvent(() => trackDisplayed({}, snowplowContext));
  useEffect(() => {
    if (!loading) onDisplayed();
  }, [loading]);

  return {
    loading,
    services,
    hasNews: !liveServicesExceed14Days(services),
    // Tracks before it navigates. The context is undefined if the query has failed.
    handlePress({ clickedEvent, deepLink }: DashboardServiceItem) {
      track(clickedEvent({}, snowplowContext));
      navigateFromHome(deepLink);
      // Only the step from 0 to 1 is taken here, so further presses change nothing.
      if (interactions === 0 && isSurveyAvailable) setInteractions(1);
    },
  };
}
