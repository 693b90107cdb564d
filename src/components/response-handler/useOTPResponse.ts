import { useEffect, useRef } from 'react';
import { RootNavigation } from '@/core/navigation';
import { SecureAccessRoutes } from '@/core/session/routeNames';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';
import { retry, useNetworkState, type QueryState } from '@/components/hooks/useNetworkState';
import { hasOTPError } from './hasOTPError';
import { addRefusedQuery } from './refusedQueries';

const isAsking = () =>
  RootNavigation.getRootState()?.routes.some(({ name }) => name === SecureAccessRoutes.OTPRequest) ?? false;

/**
 * Whether a query was refused until the customer has entered a one-time code. If so, this asks for the code, after
 * which the query is sent again.
 */
export function useOTPResponse({ data }: { data: QueryState }): boolean {
  const { error, refetch } = data;
  const state = useNetworkState(data);
  const isRefused = hasOTPError(error);

  useEffect(() => (isRefused ? addRefusedQuery(() => retry(refetch)) : undefined), [isRefused, refetch]);
  const isInFront = useIsScreenInFront();
  const asked = useRef<unknown>(undefined);
  useEffect(() => {
    // While a query is on its way, its error is that of the last answer.
    const isDue = isRefused && (state === 'ERROR' || state === 'FAILED_REFETCH');
    // Whoever closes the request isn't asked again at once.
    if (!isDue || asked.current === error) return;
    // One code serves all that wait for it. Whoever is elsewhere is asked on their return.
    if (!isAsking()) {
      if (!isInFront) return;
      RootNavigation.navigate(SecureAccessRoutes.OTPRequest);
    }
    asked.current = error;
  }, [isRefused, state, isInFront, error]);
  return isRefused;
}
