import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppState } from '@/app/platform/app-state';

type Query = { refetch: () => Promise<unknown> };

/**
 * For pages whose contents change while the customer is elsewhere, in the app or out of it: they show what was last
 * known, and ask anew at each visit. Returns what asks at another time, such as when there is news. A failure comes back in
 * the queries' results.
 */
export function useRefreshOnFocus(...queries: Query[]) {
  const running = useRef<Promise<unknown>>(undefined);
  const refresh = () => (running.current = Promise.allSettled(queries.map(({ refetch }) => refetch())));
  const visit = useEffectEvent(() => void refresh());
  const isFocused = useIsFocused();
  const isAway = useAppState() === 'background';
  const isSeen = isFocused && !isAway;
  useEffect(() => {
    // A question that is on its way already isn't sent twice.
    if (isSeen) visit();
  }, [isSeen]);
  // An answer that is on its way doesn't know the news yet, and the same question would only wait for it too.
  return async () => {
    await running.current;
    await refresh();
  };
}
