import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { now } from '@/core/platform/clock';
import { useIsSeen, type QueryState } from '@/components/hooks';

/**
 * The end of the current second. The API works with whole seconds, and what happened in this one has to be included.
 */
const getNow = () => Math.ceil(now() / 1000) * 1000;

/**
 * The selected range, such as three months, and the moment at which it ends. The end moves to the present when the
 * customer selects a range, or returns to the screen or the app.
 */
export function usePeriod<Range>(first: Range) {
  const [period, setPeriod] = useState(() => ({ range: first, now: getNow() }));
  const { range } = period;
  const choose = useCallback((chosen: Range) => {
    // At least a second later than before, since a query with the same variables wouldn't be sent.
    setPeriod(({ now }) => ({ range: chosen, now: Math.max(getNow(), now + 1000) }));
  }, []);
  const isSeen = useIsSeen();
  /** Repeats the query up to the present. Behind another screen it does nothing, since a return refreshes anyway. */
  const refetch = useCallback(async () => {
    if (isSeen) choose(range);
  }, [choose, range, isSeen]);

  const hasLeft = useRef(false);
  const returnTo = useEffectEvent(refetch);
  useEffect(() => {
    if (!isSeen) hasLeft.current = true;
    else if (hasLeft.current) void returnTo();
  }, [isSeen]);
  return { ...period, choose, refetch };
}

type Period = Pick<ReturnType<typeof usePeriod>, 'range' | 'refetch'>;

/**
 * The result of a query for a period. Its data always belongs to the selected range. While the query is repeated, and
 * if that fails, the last data stays.
 */
export function useAnswerFor<Result extends QueryState>({ range, refetch }: Period, result: Result): Result {
  const [last, setLast] = useState({ range, data: result.data });
  if (result.data !== undefined && (last.data !== result.data || last.range !== range)) {
    setLast({ range, data: result.data });
  }
  return { ...result, refetch, data: result.data ?? (last.range === range ? last.data : undefined) };
}
