/*
 * Sets one timer from the expiry that the who-am-I query reports. When it fires, the tokens are
 * renewed and the query is asked again; a changed refresh token or expiry runs the effect anew and
 * so sets the next timer.
 */
import { useEffect } from 'react';
import { addDebugBreadcrumb } from '@/app/crash';
import { useWhoAmIQuery } from '@/auth/account/whoAmI.generated';
import { useRefreshToken } from '@/auth/state/auth';
import { refreshTokens } from './refreshTokens';

/** The longest time that a timer takes; a longer one would fire at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

/** Renews the tokens halfway through their life. */
export function useRefreshTokens() {
  const refreshToken = useRefreshToken();
  const { data, refetch } = useWhoAmIQuery();
  const expiresAt = data?.whoAmI.token.expiresAt;

  useEffect(() => {
    const expiry = Date.parse(expiresAt ?? '');
    const delay = (expiry - Date.now()) / 2;
    // Without an expiry the delay is NaN, for which the comparison is false, so the negated test
    // stops here as it does for an expiry in the past.
    if (!refreshToken || !(delay >= 0)) return undefined;
    const renew = async () => {
      addDebugBreadcrumb('|useRefreshT(o)k(e)ns| before refreshT(o)k(e)ns func');
      addDebugBreadcrumb(`|useRefreshT(o)k(e)ns| whoAmI T(o)k(e)n expiresAt: ${expiresAt}`);
      await refreshTokens({ retryDelay: 1000, retryUntilTrue: () => Date.now() >= expiry });
      await refetch();
    };
    // With 60 minutes left, it fires after 30.
    const timer = setTimeout(renew, Math.min(delay, LONGEST_TIMER));
    return () => clearTimeout(timer);
  }, [refreshToken, expiresAt, refetch]);
}
