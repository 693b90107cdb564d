import { useEffect, useEffectEvent } from 'react';
import { useIsSeen } from '@/components/hooks';
import { nextDraw, shouldPoll } from './dates';

const PERIOD = 10_000;

/**
 * Asks for the winners of the next draw as soon as it has taken place, and again until they are there. Everybody
 * looks in the same minute, so that only a page in front asks, and not all phones at the same moment.
 */
export function useNextDraw(drawDate: string | null | undefined, ask: () => Promise<unknown>) {
  const isSeen = useIsSeen();
  const askNow = useEffectEvent(ask);
  useEffect(() => {
    if (!isSeen || !drawDate) return;
    let isOver = false;
    const poll = async () => {
      await askNow();
      if (!isOver && shouldPoll(drawDate)) timer = setTimeout(poll, PERIOD);
    };
    const untilDraw = Math.max(0, nextDraw(drawDate) - Date.now());
    let timer = setTimeout(poll, untilDraw + Math.random() * PERIOD);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isSeen, drawDate]);
}
