import { hasAnswer, hasFailed, type QueryState } from './useNetworkState';

/** Whether the answer is missing because the query has failed. A failed refetch leaves the answer before it. */
export const useErrorResponse = ({ data }: { data: QueryState }) => hasFailed(data) && !hasAnswer(data);
