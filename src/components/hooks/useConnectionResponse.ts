import { useConnection } from '@/core/platform/network';
import { useErrorResponse } from './useErrorResponse';
import type { QueryState } from './queryState';

/** False if a query has no data because the phone has no connection. */
export function useConnectionResponse({ data }: { data: QueryState }) {
  const { isConnected, isReachable } = useConnection();
  const isFailure = useErrorResponse({ data });
  return !isFailure || (isConnected !== false && isReachable !== false);
}
