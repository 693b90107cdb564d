import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getAppState, subscribeToAppState } from '@/core/platform/app-state';
import { uptime } from '@/core/platform/clock';

const endAfter = (seconds: number) => uptime() + seconds * 1000;
const secondsUntil = (end: number) => Math.max(0, Math.ceil((end - uptime()) / 1000));

/**
 * The countdown of a screen. It goes by the clock, so time in the background or on another screen counts too. If it has
 * ended meanwhile, `onTimeout` is called at the return. `onTick` receives the remaining seconds while the screen is in
 * front.
 */
export function usePageTimeout(
  totalSeconds: number,
  onTimeout?: () => void,
  onTick?: (left: number) => void,
) {
  const [end] = useState(() => endAfter(totalSeconds));
  const [secondsRemaining, setSecondsRemaining] = useState(totalSeconds);
  const isFocused = useIsFocused();

  const note = useEffectEvent((left: number) => {
    setSecondsRemaining(left);
    onTick?.(left);
    if (left === 0) onTimeout?.();
  });
  useEffect(() => {
    if (!isFocused) return;
    const tick = () => {
      if (getAppState() === 'background') return;
      const left = secondsUntil(end);
      if (left === 0) stop();
      note(left);
    };
    const timer = setInterval(tick, 1000);
    // Subscribed here rather than by a hook: when the app returns, the app lock may unmount the screen before it
    // renders.
    const unsubscribe = subscribeToAppState(tick);
    const stop = () => {
      clearInterval(timer);
      unsubscribe();
    };
    tick();
    return stop;
  }, [isFocused, end]);

  return { secondsRemaining };
}
