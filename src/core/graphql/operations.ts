import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { uptime } from '@/core/platform/clock';
import { onRecovery } from '@/core/recovery';
import { client } from './client';
import { hasErrorText } from './errorText';

export type QueryResult<TData, TVariables extends OperationVariables = OperationVariables> = useQuery.Result<
  TData,
  TVariables,
  'complete' | 'empty'
>;

/** Errors that need an action by the customer. A repeated query would show them the same message again. */
const isForCustomer = (error: unknown) =>
  hasErrorText(error, 'SCA is required') || hasErrorText(error, 'AccountProcessing');

/** Milliseconds after which a first failure counts as slow. */
const SLOW = 3000;

/**
 * Repeats a failed query on recovery, and a slow one also at once, but only once. Only for queries that a screen shows:
 * a lazy query may have side effects, such as a payment.
 */
function useAskAgain({ data, error, refetch }: Pick<QueryResult<unknown>, 'data' | 'error' | 'refetch'>) {
  const [start] = useState(() => uptime());
  const isFirstFailure = useRef(true);
  const isMissing = error !== undefined && !isForCustomer(error);
  const isEmpty = data === undefined;
  useEffect(() => {
    if (!isMissing) return undefined;
    const ask = () => void refetch().catch(() => {});
    const isSlow = isEmpty && isFirstFailure.current && uptime() - start >= SLOW;
    isFirstFailure.current = false;
    if (isSlow) ask();
    return onRecovery(ask);
  }, [isMissing, isEmpty, start, refetch]);
}

/**
 * Makes the generated hook of a query. It passes the client itself, so that the client loads with the first screen that
 * needs it, and without a provider.
 */
export const queryHook =
  <TData, TVariables extends OperationVariables>(document: TypedDocumentNode<TData, TVariables>) =>
  (options?: useQuery.Options<TData, TVariables>): QueryResult<TData, TVariables> => {
    const result = useQuery<TData, TVariables>(document, { client, ...options } as never);
    useAskAgain(result as never);
    return result as never;
  };
