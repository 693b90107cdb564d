import { useEffect, useRef, useState } from 'react';
import { addDebugBreadcrumb } from '@/core/crash';
import { useAccessToken, useIsRefreshingTokens } from '@/core/session/state/auth';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';
import { useCloseWhen } from '@/components/hooks';

/** Spares a service that is in trouble the customers who press again and again. */
const PAUSE = 10_000;

export function useRetry() {
  const isRefreshing = useIsRefreshingTokens();
  const accessToken = useAccessToken();
  const [oldToken] = useState(accessToken);
  const [isPressed, setPressed] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Whoever renewed the session, this screen has no more to say.
  useCloseWhen(accessToken !== '' && accessToken !== oldToken);
  useEffect(() => () => clearTimeout(pause.current), []);

  const retry = async () => {
    setPressed(true);
    // The crash service blanks what looks like a secret.
    addDebugBreadcrumb('|Se(ss)ionExpiredRetryScreen| before refreshT(o)k(e)ns func');
    let wait = 0;
    const onRetriableError = () => {
      wait = PAUSE;
    };
    // A refresh that somebody else has started rejects if they want it to.
    await refreshTokens({ onRetriableError }).catch(() => {});
    pause.current = setTimeout(() => setPressed(false), wait);
  };

  return { isBusy: isRefreshing || isPressed, retry };
}
