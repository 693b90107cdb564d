import { useEffect, useRef } from 'react';
import { RootNavigation } from '@/core/navigation';
import { SecureAccessRoutes } from '@/core/session/routeNames';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';
import { isRunning, retry, type QueryState } from '@/components/hooks/queryState';
import { hasOTPError } from './hasOTPError';
import { addRefusedQuery } from './refusedQueries';

const isAsking = () =>
  RootNavigation.getRootState()?.routes.some(({ name }) => name === SecureAccessRoutes.OTPRequest) ?? false;

/**
 * Whether a query was refused until the customer has entered a one-time code. If so, opens the screen for the code,
 * after which the query is sent again.
 */
export function useOTPResponse({ data }: { data: QueryState }): boolean {
  const { error, refetch } = data;
  const isRefused = hasOTPError(error);
  // While a query is running, its error is still that of the last answer.
  const isDue = isRefused && !isRunning(data);

  useEffect(() => (isRefused ? addRefusedQuery(() => retry(refetch)) : undefined), [isRefused, refetch]);
  const isInFront = useIsScreenInFront();
  const asked = useRef<unknown>(undefined);
  useEffect(() => {
    // The same error doesn't open the code screen again after the customer has closed it.
    if (!isDue || asked.current === error) return;
    // One code serves all waiting queries, so the code screen opens only once. A screen that isn't in front asks when
    // the customer comes back to it.
    if (!isAsking()) {
      if (!isInFront) return;
      RootNavigation.navigate(SecureAccessRoutes.OTPRequest);
    }
    asked.current = error;
  }, [isDue, isInFront, error]);
  return isRefused;
}
