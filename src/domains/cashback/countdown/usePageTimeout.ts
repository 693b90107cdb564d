import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppState } from '@/app/platform/app-state';
import { now } from '@/app/platform/background-timer';

const endAfter = (seconds: number) => now() + seconds * 1000;
const secondsUntil = (end: number) => Math.max(0, Math.ceil((end - now()) / 1000));

/**
 * Counts down to the end of what a screen shows, by the clock: time in a pocket or on another screen counts too. Whoever
 * is back too late gets `onTimeout` at once.
 */
export function usePageTimeout(totalSeconds: number, onTimeout?: () => void) {
  const [end, setEnd] = useState(() => endAfter(totalSeconds));
  const [secondsRemaining, setSecondsRemaining] = useState(totalSeconds);
  const isFocused = useIsFocused();
  const isSeen = useAppState() !== 'background' && isFocused;

  const giveUp = useEffectEvent(() => onTimeout?.());
  useEffect(() => {
    if (!isSeen) return;
    const tick = () => {
      const left = secondsUntil(end);
      setSecondsRemaining(left);
      if (left > 0) return;
      clearInterval(timer);
      giveUp();
    };
    const timer = setInterval(tick, 1000);
    tick();
    return () => clearInterval(timer);
  }, [isSeen, end]);

  return {
    secondsRemaining,
    /** What is left at this moment, which nobody may have looked at for a while. */
    getSecondsRemaining: () => secondsUntil(end),
    reset: () => setEnd(endAfter(totalSeconds)),
  };
}
