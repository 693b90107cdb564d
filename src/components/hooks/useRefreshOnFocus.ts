import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { uptime } from '@/core/platform/clock';
import { hasOTPError } from '../response-handler/hasOTPError';
import { useIsSeen } from './useIsSeen';

type Query = {
  refetch: () => Promise<unknown>;
  error?: unknown;
  observable?: { options: { fetchPolicy?: unknown; query?: unknown } };
};

/** Milliseconds for which the first visit doesn't repeat a query that was loaded ahead. */
const FRESH = 60_000;
/** The queries that were loaded ahead, each with the time of its request. */
const loadedAhead = new Map<unknown, number>();

/** Notes that a query is loaded ahead of the screen that shows it, so that the first visit doesn't repeat it. */
export function useLoadedAhead({ loading, observable }: Query & { loading: boolean }) {
  const query = observable?.options.query;
  useEffect(() => {
    if (loading) loadedAhead.set(query, uptime());
  }, [loading, query]);
}

function isRepeat({ observable }: Query) {
  const query = observable?.options.query;
  const time = loadedAhead.get(query) ?? -Infinity;
  loadedAhead.delete(query);
  return uptime() - time < FRESH;
}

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
    running.current = refetchAtVisit(queries.filter((query) => !isRepeat(query)));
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
