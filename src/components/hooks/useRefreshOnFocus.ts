import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppState } from '@/app/platform/app-state';

type Query = { refetch: () => Promise<unknown> };

/**
 * For pages whose contents change while the customer is elsewhere, in the app or out of it: they show what was last
 * known, and ask anew at each visit. Returns what asks at another time. A failure comes back in the queries' results.
 */
export function useRefreshOnFocus(...queries: Query[]) {
  const refresh = () => Promise.allSettled(queries.map(({ refetch }) => refetch()));
  const visit = useEffectEvent(() => void refresh());
  const isFocused = useIsFocused();
  const isAway = useAppState() === 'background';
  const isSeen = isFocused && !isAway;
  useEffect(() => {
    // A question that is on its way already isn't sent twice.
    if (isSeen) visit();
  }, [isSeen]);
  return refresh;
}
