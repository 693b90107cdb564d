/** The part of a query's result that the response handler and its hooks read. */
export type QueryState = {
  networkStatus: number;
  error?: unknown;
  data: unknown;
  refetch?: () => Promise<unknown>;
};

/** The GraphQL client numbers the states of a query. Below 7 a request is running, and 8 is an error. */
const READY = 7;

export const isRunning = ({ networkStatus }: QueryState) => networkStatus < READY;

export const hasFailed = ({ error, networkStatus }: QueryState) => Boolean(error) || networkStatus > READY;

export const hasAnswer = ({ data }: QueryState) => data !== undefined && data !== null;

/** Whether a query waits for its first answer. False during a refresh and for a skipped query. */
export const isFirstLoad = (result: QueryState) => isRunning(result) && !hasAnswer(result);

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
