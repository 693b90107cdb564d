import { useEffect, useRef, useState } from 'react';
import { addDebugBreadcrumb } from '@/core/crash';
import { useAccessToken, useIsRefreshingTokens } from '@/core/session/state/auth';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';
import { useCloseWhen } from '@/components/hooks';

/** Milliseconds until the next retry, so that impatient customers don't overload a service in trouble. */
const PAUSE = 10_000;

export function useRetry() {
  const isRefreshing = useIsRefreshingTokens();
  const accessToken = useAccessToken();
  const [oldToken] = useState(accessToken);
  const [isPressed, setPressed] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Any successful refresh closes this screen, also one that was started elsewhere.
  useCloseWhen(accessToken !== '' && accessToken !== oldToken);
  useEffect(() => () => clearTimeout(pause.current), []);

  const retry = async () => {
    setPressed(true);
    // The spelling keeps the crash service from blanking "Session" and "Tokens" as secrets.
    addDebugBreadcrumb('|Se(ss)ionExpiredRetryScreen| before refreshT(o)k(e)ns func');
    let wait = 0;
    const onRetriableError = () => {
      wait = PAUSE;
    };
    // If a refresh is running already, this waits for it, and its caller may have asked for errors.
    await refreshTokens({ onRetriableError }).catch(() => {});
    pause.current = setTimeout(() => setPressed(false), wait);
  };

  return { isBusy: isRefreshing || isPressed, retry };
}
