import { useCallback, useLayoutEffect, useRef } from 'react';
import { hasAnswer, hasFailed, NETWORK_STATUS, type QueryState } from '../hooks/useNetworkState';
import { hasOTPError } from './hasOTPError';

/** What several queries of a screen make together. To ask again is to ask for each that has failed. */
export function useTogether(results: readonly QueryState[]): QueryState {
  const latest = useRef(results);
  // Before the effects of what stands inside, one of which may ask again at once.
  useLayoutEffect(() => {
    latest.current = results;
  });
  const refetch = useCallback(
    () => Promise.allSettled(latest.current.filter(hasFailed).map((result) => result.refetch?.())),
    [],
  );

  const missing = results.filter((result) => !hasAnswer(result));
  const awaited = missing.find(({ networkStatus }) => networkStatus < NETWORK_STATUS.READY);
  const failed = missing.find(hasFailed);
  // A refetch that is refused for want of a code has to be heard of too, although its answer is still there.
  const refused = results.find(({ error }) => hasOTPError(error));
  const { networkStatus, error } = awaited ?? refused ?? failed ?? results.find(hasFailed) ?? results[0]!;
  return { networkStatus, error, refetch, data: awaited || failed ? undefined : results };
}
