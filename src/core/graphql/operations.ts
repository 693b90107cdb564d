import { gql, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { onRecovery } from '@/core/recovery';
import { client } from './client';
import { hasErrorText } from './errorText';

export const operation = <TData, TVariables extends OperationVariables>(source: string) =>
  gql(source) as TypedDocumentNode<TData, TVariables>;

export type QueryResult<TData, TVariables extends OperationVariables = OperationVariables> = useQuery.Result<
  TData,
  TVariables,
  'complete' | 'empty'
>;

/** Errors that need an action by the customer. A repeated query would show them the same message again. */
const isForCustomer = (error: unknown) =>
  hasErrorText(error, 'SCA is required') || hasErrorText(error, 'AccountProcessing');

/**
 * Repeats a failed query on recovery. Only for queries that a screen shows: a lazy query may have side effects, such
 * as a payment.
 */
function useAskAgain({ error, refetch }: Pick<QueryResult<unknown>, 'error' | 'refetch'>) {
  const isMissing = error !== undefined && !isForCustomer(error);
  useEffect(
    () => (isMissing ? onRecovery(() => void refetch().catch(() => {})) : undefined),
    [isMissing, refetch],
  );
}

/**
 * These three functions make the generated hooks, one for each operation. They pass the client themselves, so that it
 * loads with the first screen that needs it, and without a provider.
 */
export const queryHook =
  <TData, TVariables extends OperationVariables>(document: TypedDocumentNode<TData, TVariables>) =>
  (options?: useQuery.Options<TData, TVariables>): QueryResult<TData, TVariables> => {
    const result = useQuery<TData, TVariables>(document, { client, ...options } as never);
    useAskAgain(result as never);
    return result as never;
  };

export const lazyQueryHook =
  <TData, TVariables extends OperationVariables>(document: TypedDocumentNode<TData, TVariables>) =>
  (
    options?: useLazyQuery.Options<TData, TVariables>,
  ): useLazyQuery.ResultTuple<TData, TVariables, 'complete' | 'empty'> =>
    useLazyQuery<TData, TVariables>(document, { client, ...options } as never) as never;

export const mutationHook =
  <TData, TVariables extends OperationVariables>(document: TypedDocumentNode<TData, TVariables>) =>
  (options?: useMutation.Options<TData, TVariables>): useMutation.ResultTuple<TData, TVariables> =>
    useMutation<TData, TVariables>(document, { client, ...options } as never) as never;
