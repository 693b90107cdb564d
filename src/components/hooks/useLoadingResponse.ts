import { useCallback } from 'react';
import { hasOTPError } from '@/components/response-handler/hasOTPError';
import { useAutoRefetchWhenErrorOnFocus } from './useAutoRefetchWhenErrorOnFocus';
import { isFirstLoad, retry, useNetworkState, type QueryState } from './useNetworkState';

type Options = { data: QueryState; refetchWhenErrorOnFocus?: boolean };

/** Whether a query is loading and has no data yet. False during a refetch and for a skipped query. */
export function useLoadingResponse({ data, refetchWhenErrorOnFocus = true }: Options) {
  const { error, refetch } = data;
  useAutoRefetchWhenErrorOnFocus({
    // A query that was refused for want of a one-time code isn't refetched on the return to the screen. It would open
    // the code screen again, and the customer could never close that.
    active: refetchWhenErrorOnFocus && !hasOTPError(error),
    state: useNetworkState(data),
    refetch: useCallback(() => retry(refetch), [refetch]),
  });
  return isFirstLoad(data);
}
