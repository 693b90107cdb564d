import { useEffect, useEffectEvent, useMemo } from 'react';
import { now } from '@/core/platform/clock';
import { useIsSeen } from '@/components/hooks';
import { nextDraw, shouldPoll } from './dateRanges';

const PERIOD = 10_000;

/**
 * Calls `ask` for the winners as soon as the next draw has taken place, and repeats this until they are there. To spare
 * the API, it does so only while the page is in front, and after a random delay. It doesn't ask at all if the winners
 * were long overdue when the page got its last draw.
 */
export function useNextDraw(drawDate: string | null | undefined, ask: () => Promise<unknown>) {
  const isSeen = useIsSeen();
  const askNow = useEffectEvent(ask);
  const isAwaited = useMemo(() => Boolean(drawDate && shouldPoll(drawDate)), [drawDate]);
  useEffect(() => {
    if (!isSeen || !drawDate || !isAwaited) return;
    let isOver = false;
    const poll = async () => {
      await askNow();
      if (!isOver) timer = setTimeout(poll, PERIOD);
    };
    const untilDraw = Math.max(0, nextDraw(drawDate) - now());
    let timer = setTimeout(poll, untilDraw + Math.random() * PERIOD);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isSeen, drawDate, isAwaited]);
}
