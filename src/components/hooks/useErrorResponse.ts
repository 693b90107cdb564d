import { hasAnswer, hasFailed, type QueryState } from './queryState';

/** Whether a query has failed and has no data. After a failed refetch the old data is still there. */
export const useErrorResponse = ({ data }: { data: QueryState }) => hasFailed(data) && !hasAnswer(data);
