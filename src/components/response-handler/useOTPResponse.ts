import { useEffect } from 'react';
import { RootNavigation } from '@/app/navigation';
import { SecureAccessRoutes } from '@/auth/session/routeNames';
import { retry, useNetworkState, type QueryState } from '@/components/hooks/useNetworkState';
import { hasOTPError } from './hasOTPError';
import { addRefusedQuery } from './refusedQueries';

function askForCode() {
  const isAsking = RootNavigation.getRootState()?.routes.some(
    ({ name }) => name === SecureAccessRoutes.OTPRequest,
  );
  if (!isAsking) RootNavigation.navigate(SecureAccessRoutes.OTPRequest);
}

/**
 * Whether a query was refused until the customer has entered a one-time code. If so, this asks for the code, after
 * which the query is sent again.
 */
export function useOTPResponse({ data }: { data: QueryState }): boolean {
  const { error, refetch } = data;
  const state = useNetworkState(data);
  const isRefused = hasOTPError(error);

  useEffect(() => (isRefused ? addRefusedQuery(() => retry(refetch)) : undefined), [isRefused, refetch]);
  useEffect(() => {
    // While a query is on its way, its error is that of the last answer.
    if (isRefused && (state === 'ERROR' || state === 'FAILED_REFETCH')) askForCode();
  }, [isRefused, state]);
  return isRefused;
}
