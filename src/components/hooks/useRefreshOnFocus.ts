import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type Query = { refetch: () => Promise<unknown> };

/**
 * For pages whose contents change while the customer is elsewhere: they show what was last known, and ask anew at each
 * visit. Returns what asks at another time. A failure comes back in the queries' results.
 */
export function useRefreshOnFocus(...queries: Query[]) {
  const refresh = () => Promise.allSettled(queries.map(({ refetch }) => refetch()));
  const visit = useEffectEvent(() => void refresh());
  const isFocused = useIsFocused();
  useEffect(() => {
    // A question that is on its way already isn't sent twice.
    if (isFocused) visit();
  }, [isFocused]);
  return refresh;
}
