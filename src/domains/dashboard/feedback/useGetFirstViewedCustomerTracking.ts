import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import { now } from '@/core/platform/clock';
import { readUkTime, ukTime } from '@/components/formatters/ukTime';
import { isDashboardFeedbackModalEnabledAtom, isMaybeLaterSelectedAtom, lastPutOffAtom } from './atoms';
import { useGetFirstCustomerTrackingQuery } from './tracking.generated';
import { useSurveyTracking } from './useSurveyTracking';

const WAITING_DAYS = 7;

/** A record without a date counts as made today. One from the future was made by a wrong clock, and doesn't count. */
function isStillWaiting(recordedAt: string | null | undefined) {
  const recorded = recordedAt ? readUkTime(recordedAt) : now();
  const dayAfter = (days: number) => ukTime(recorded, (clock) => clock.startOf('day').add(days, 'day'));
  return dayAfter(0).valueOf() <= now() && now() < dayAfter(WAITING_DAYS).valueOf();
}

const isNotFound = (error: unknown) =>
  CombinedGraphQLErrors.is(error) && error.errors[0]?.extensions?.code === 'NOT_FOUND';

/** Makes the survey due again a week after the customer put it off. Checked once each time that Home is mounted. */
export function useGetFirstViewedCustomerTracking() {
  const [isPutOff, setPutOff] = useAtom(isMaybeLaterSelectedAtom);
  const [wasPutOff] = useState(isPutOff);
  const { data, error } = useGetFirstCustomerTrackingQuery({
    variables: useSurveyTracking(),
    skip: !wasPutOff,
  });
  const lastPutOff = useAtomValue(lastPutOffAtom);
  const setAvailable = useSetAtom(isDashboardFeedbackModalEnabledAtom);
  useEffect(() => {
    if (!data) return;
    const isWaiting =
      isStillWaiting(data.getFirstCustomerTracking.recodedAt?.date) ||
      (lastPutOff !== '' && isStillWaiting(lastPutOff));
    setAvailable(!isWaiting);
    setPutOff(isWaiting);
  }, [data, lastPutOff, setAvailable, setPutOff]);
  useEffect(() => {
    if (isNotFound(error)) {
      captureException(new Error('getFirstCutomerTracking Error'), { tags: { namespace: 'dashboard' } });
    }
  }, [error]);
}
