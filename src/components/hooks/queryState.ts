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

/** Refetches a query. The query's result shows a failure, so the promise's error is ignored. */
export const retry = (refetch: QueryState['refetch']) => void refetch?.().catch(() => {});
