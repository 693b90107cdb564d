/*
 * Feeds useNetworkState a series of results, as a component would see them over several renders,
 * and checks the state it gives for the last one. Each row holds the expected state, the final
 * result and the results before it, because the same result can mean different things depending on
 * its predecessor.
 */
import { renderHook } from '@testing-library/react';
import { NETWORK_STATUS, useNetworkState } from './useNetworkState';

const { LOADING, SET_VARIABLES, FETCH_MORE, REFETCH, POLL, READY, ERROR } = NETWORK_STATUS;
const error = new Error('No');
/**
 * A result can carry an error although its status is READY. It counts as failed all the same.
 */
const failed = { networkStatus: READY, error };

type Result = { networkStatus: number; error?: Error } | undefined;
const status = (networkStatus: number): Result => ({ networkStatus });

test.each<[string, Result, Result[]]>([
  ['UNKNOWN', undefined, []],
  ['LOADING', status(LOADING), []],
  ['LOADING', status(SET_VARIABLES), [status(READY)]],
  ['RETRYING', status(SET_VARIABLES), [status(ERROR)]],
  ['RETRYING', status(LOADING), [failed]],
  ['REFETCHING', status(REFETCH), [status(READY)]],
  ['REFETCHING', { networkStatus: REFETCH, error }, [status(ERROR)]],
  ['ERROR', status(ERROR), []],
  ['ERROR', failed, [status(LOADING)]],
  ['FAILED_REFETCH', status(ERROR), [status(LOADING), status(READY)]],
  ['FAILED_REFETCH', { networkStatus: POLL, error }, [status(READY)]],
  ['LOADED', status(READY), [status(ERROR), status(REFETCH)]],
  ['UNKNOWN', status(FETCH_MORE), [status(READY)]],
  ['UNKNOWN', status(POLL), [status(READY)]],
])('%s is the state of %j after %j', (state, result, before) => {
  const results = [...before, result];
  const { result: hook, rerender } = renderHook(({ at }) => useNetworkState(results[at]), {
    initialProps: { at: 0 },
  });
  for (const at of results.keys()) rerender({ at });
  expect(hook.current).toBe(state);
  // Another render with the same result must not push it into the place of the previous one.
  // Otherwise FAILED_REFETCH, which needs READY before the error, would turn into ERROR.
  rerender({ at: results.length - 1 });
  expect(hook.current).toBe(state);
});
