import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { hasOTPError } from '../response-handler/hasOTPError';
import { useIsSeen } from './useIsSeen';

type Query = {
  refetch: () => Promise<unknown>;
  error?: unknown;
  observable?: { options: { fetchPolicy?: unknown } };
};

/** A skipped query has the fetch policy "standby". */
const isSkipped = ({ observable }: Query) => observable?.options.fetchPolicy === 'standby';

const refetchAll = (queries: Query[]) =>
  Promise.allSettled(queries.filter((query) => !isSkipped(query)).map(({ refetch }) => refetch()));

/** A query that waits for a one-time code is left out: a refetch would ask for the code at each visit. */
const refetchAtVisit = (queries: Query[]) => refetchAll(queries.filter(({ error }) => !hasOTPError(error)));

/**
 * Refetches queries at each visit to the screen, for data that changes elsewhere, in the app or outside it. The old
 * data stays on the screen meanwhile. Returns a function that refetches at other times, such as after a change.
 * Failures show in the queries' results.
 */
export function useRefreshOnFocus(...queries: Query[]) {
  const running = useRef<Promise<unknown>>(undefined);
  const visit = useEffectEvent(() => {
    running.current = refetchAtVisit(queries);
  });
  const isSeen = useIsSeen();
  useEffect(() => {
    // On the first visit the queries are loading already. The client doesn't send them twice.
    if (isSeen) visit();
  }, [isSeen]);
  // Waits for running requests first. Their answers may be older than the change, and the client would merge a second
  // request for the same query into the first.
  return async () => {
    await running.current;
    await (running.current = refetchAll(queries));
  };
}

/**
 * Refetches queries at each visit, for a screen that may redirect the customer because of their data. Returns whether
 * these requests have finished. Until then the data may be from an earlier visit, and the redirect has to wait.
 */
export function useIsUpToDate(...queries: Query[]): boolean {
  const [isUpToDate, setUpToDate] = useState(false);
  const visit = useEffectEvent(() => refetchAtVisit(queries));
  const isSeen = useIsSeen();
  useEffect(() => {
    if (!isSeen) return undefined;
    let isCurrent = true;
    void visit().then(() => isCurrent && setUpToDate(true));
    return () => {
      isCurrent = false;
      setUpToDate(false);
    };
  }, [isSeen]);
  return isUpToDate;
}
