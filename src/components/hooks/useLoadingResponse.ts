import { useCallback } from 'react';
import { hasOTPError } from '@/components/response-handler/hasOTPError';
import { useAutoRefetchWhenErrorOnFocus } from './useAutoRefetchWhenErrorOnFocus';
import { hasAnswer, NETWORK_STATUS, retry, useNetworkState, type QueryState } from './useNetworkState';

type Options = { data: QueryState; refetchWhenErrorOnFocus?: boolean };

/**
 * Whether there is nothing to show yet because the answer is on its way. An answer that is there stays while it is
 * asked for again, and a query that has nothing to ask isn't waited for.
 */
export function useLoadingResponse({ data, refetchWhenErrorOnFocus = true }: Options) {
  const { error, refetch } = data;
  useAutoRefetchWhenErrorOnFocus({
    // Whoever has closed the request for a one-time code would be asked again at once, and never get away.
    active: refetchWhenErrorOnFocus && !hasOTPError(error),
    state: useNetworkState(data),
    refetch: useCallback(() => retry(refetch), [refetch]),
  });
  return data.networkStatus < NETWORK_STATUS.READY && !hasAnswer(data);
}
