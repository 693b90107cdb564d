import { useState } from 'react';

/** The part of a query's result that the response handler and its hooks read. */
export type QueryState = {
  networkStatus: number;
  error?: unknown;
  data: unknown;
  refetch?: () => Promise<unknown>;
};

/** The GraphQL client's values for `networkStatus`. */
export const NETWORK_STATUS = {
  LOADING: 1,
  SET_VARIABLES: 2,
  FETCH_MORE: 3,
  REFETCH: 4,
  POLL: 6,
  READY: 7,
  ERROR: 8,
} as const;

export const NETWORK_STATE = {
  UNKNOWN: 'UNKNOWN',
  LOADING: 'LOADING',
  RETRYING: 'RETRYING',
  REFETCHING: 'REFETCHING',
  ERROR: 'ERROR',
  FAILED_REFETCH: 'FAILED_REFETCH',
  LOADED: 'LOADED',
} as const;
export type NETWORK_STATE = keyof typeof NETWORK_STATE;

type Status = Pick<QueryState, 'networkStatus' | 'error'>;

export const hasFailed = (result?: Status) =>
  Boolean(result?.error) || result?.networkStatus === NETWORK_STATUS.ERROR;

export const hasAnswer = ({ data }: QueryState) => data !== undefined && data !== null;

/** Whether a query waits for its first answer. False during a refresh and for a skipped query. */
export const isFirstLoad = (result: QueryState) =>
  result.networkStatus < NETWORK_STATUS.READY && !hasAnswer(result);

// Always the same one, since the hooks compare a query's errors.
const missingValue = new Error('The response lacks a value');

/**
 * The result of a query whose screen is nothing without one of its values. If the response has null there, the query
 * counts as failed: an unknown list isn't an empty one, and an unknown amount isn't £0.00.
 */
export const needing = <Result extends QueryState>(result: Result, value: unknown) =>
  hasAnswer(result) && (value === null || value === undefined)
    ? { ...result, data: undefined, error: result.error ?? missingValue }
    : result;

/** Refetches a query. The query's result shows a failure, so the promise's error is ignored. */
export const retry = (refetch: QueryState['refetch']) => void refetch?.().catch(() => {});

function getNetworkState(result?: Status, previous?: Status): NETWORK_STATE {
  if (!result) return 'UNKNOWN';
  const { networkStatus } = result;
  if (networkStatus === NETWORK_STATUS.LOADING || networkStatus === NETWORK_STATUS.SET_VARIABLES) {
    return hasFailed(previous) ? 'RETRYING' : 'LOADING';
  }
  if (networkStatus === NETWORK_STATUS.REFETCH) return 'REFETCHING';
  if (hasFailed(result)) {
    return previous?.networkStatus === NETWORK_STATUS.READY ? 'FAILED_REFETCH' : 'ERROR';
  }
  return networkStatus === NETWORK_STATUS.READY ? 'LOADED' : 'UNKNOWN';
}

const isSame = (a?: Status, b?: Status) => a?.networkStatus === b?.networkStatus && a?.error === b?.error;

/** The state of a query, which depends on its current result and on the one before. */
export function useNetworkState(result?: Status): NETWORK_STATE {
  const [seen, setSeen] = useState<{ result?: Status; previous?: Status }>({ result });
  if (!isSame(seen.result, result)) setSeen({ result, previous: seen.result });
  return getNetworkState(result, seen.previous);
}
