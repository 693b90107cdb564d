import { useEffect, useEffectEvent, useRef } from 'react';
import { hasOTPError } from '../response-handler/hasOTPError';
import { useIsSeen } from './useIsSeen';

type Query = {
  refetch: () => Promise<unknown>;
  error?: unknown;
  observable?: { options: { fetchPolicy?: unknown } };
};

/** So the client calls a query that is skipped, for which there is nothing to ask yet. */
const isSkipped = ({ observable }: Query) => observable?.options.fetchPolicy === 'standby';

/**
 * For pages whose contents change while the customer is elsewhere, in the app or out of it: they show what was last
 * known, and ask anew at each visit. Returns what asks at another time, such as when there is news. A failure comes back in
 * the queries' results.
 */
export function useRefreshOnFocus(...queries: Query[]) {
  const running = useRef<Promise<unknown>>(undefined);
  const ask = (asked: Query[]) =>
    (running.current = Promise.allSettled(
      asked.filter((query) => !isSkipped(query)).map(({ refetch }) => refetch()),
    ));
  // What waits for a code is sent by whoever gets it. Asked for again, it would ask for the code at each visit.
  const visit = useEffectEvent(() => void ask(queries.filter(({ error }) => !hasOTPError(error))));
  const isSeen = useIsSeen();
  useEffect(() => {
    // A question that is on its way already isn't sent twice.
    if (isSeen) visit();
  }, [isSeen]);
  // An answer that is on its way doesn't know the news yet, and the same question would only wait for it too.
  return async () => {
    await running.current;
    await ask(queries);
  };
}
