import { useCallback, useLayoutEffect, useRef } from 'react';
import { hasAnswer, hasFailed, isRunning, type QueryState } from '../hooks/queryState';
import { hasOTPError } from './hasOTPError';

/** Combines the results of several queries into one. Its `refetch` repeats those that have failed. */
export function useTogether(results: readonly QueryState[]): QueryState {
  const latest = useRef(results);
  // A layout effect, since it has to run before the children's effects, one of which may refetch at once.
  useLayoutEffect(() => {
    latest.current = results;
  });
  const refetch = useCallback(
    () => Promise.allSettled(latest.current.filter(hasFailed).map((result) => result.refetch?.())),
    [],
  );

  const missing = results.filter((result) => !hasAnswer(result));
  const awaited = missing.find(isRunning);
  const failed = missing.find(hasFailed);
  // A refetch that was refused for want of a code counts as well, although the query still has its old data.
  const refused = results.find(({ error }) => hasOTPError(error));
  const { networkStatus, error } = awaited ?? refused ?? failed ?? results.find(hasFailed) ?? results[0]!;
  return { networkStatus, error, refetch, data: awaited || failed ? undefined : results };
}
