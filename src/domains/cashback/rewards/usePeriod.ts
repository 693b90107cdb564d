import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsSeen, type QueryState } from '@/components/hooks';

/** The API's times are whole seconds: this one takes in what has happened in the second that still runs. */
const getNow = () => Math.ceil(Date.now() / 1000) * 1000;

/**
 * The range that the customer has marked, and the moment at which it ends: when it was chosen, or when the customer
 * came back to the screen or the app, whichever was last.
 */
export function usePeriod<Range>(first: Range) {
  const [period, setPeriod] = useState(() => ({ range: first, now: getNow() }));
  const { range } = period;
  const choose = useCallback((chosen: Range) => {
    // A question that equals the last one wouldn't be sent.
    setPeriod(({ now }) => ({ range: chosen, now: Math.max(getNow(), now + 1000) }));
  }, []);
  const isSeen = useIsSeen();
  /** Asks again, up to now. Behind another screen that can wait: the way back asks anyway. */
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
 * A query about a period. What it shows always belongs to the range that is marked; while that is asked for again, and
 * if this fails, its last answer stays.
 */
export function useAnswerFor<Result extends QueryState>({ range, refetch }: Period, result: Result): Result {
  const [last, setLast] = useState({ range, data: result.data });
  if (result.data !== undefined && (last.data !== result.data || last.range !== range)) {
    setLast({ range, data: result.data });
  }
  return { ...result, refetch, data: result.data ?? (last.range === range ? last.data : undefined) };
}
