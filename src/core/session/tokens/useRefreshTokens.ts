import { useEffect, useState } from 'react';
import { addDebugBreadcrumb } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { refreshSession } from '@/core/graphql/links/tokenRefreshLink';
import { now } from '@/core/platform/clock';
import { useConnection } from '@/core/platform/network';
import { customerStore } from '@/core/platform/storage/customerStore';
import { getSession } from '@/core/session/onLogout';
import { setAccountDetails } from '@/core/session/account/accountDetails';
import { WhoAmIDocument } from '@/core/session/account/whoAmI.generated';
import { useAccessToken } from '@/core/session/state/auth';
import { FatalError } from './errors';
import { refreshTokens } from './refreshTokens';

/** The longest delay that `setTimeout` accepts. A longer one would fire at once. */
const LONGEST_TIMER = 2 ** 31 - 1;
const LONGEST_RETRY = 60_000;
/** Keeps tokens with a short life from being refreshed without end. */
const SHORTEST_TIMER = 10_000;

/** The stored expiry of the access token, for the next start of the app. */
const EXPIRY = 'tokenExpiry';

/**
 * After a long absence the API refuses the first operations. The refresh runs beside them, so that the customer waits
 * for two answers in a row instead of three.
 */
function refreshExpired() {
  const isExpired = now() >= Number(customerStore().read(EXPIRY) ?? Infinity);
  // Each operation that waits for the tokens handles a failure itself.
  if (isExpired) refreshSession().catch(() => {});
}

// Breadcrumbs spell "tokens" like this because the crash service blanks texts that look like secrets.
const note = (text: string) => addDebugBreadcrumb(`|useRefreshT(o)k(e)ns| ${text}`);

/** Refreshes the tokens when half of their validity has passed. */
export function useRefreshTokens() {
  const accessToken = useAccessToken();
  const [firstToken] = useState(accessToken);
  const { isConnected, isReachable } = useConnection();
  const isOnline = isConnected === true && isReachable === true;

  useEffect(() => {
    if (!accessToken || !isOnline) return undefined;
    const session = getSession();
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const after = (delay: number, step: () => void) => {
      if (!isOver) timer = setTimeout(step, Math.min(delay, LONGEST_TIMER));
    };

    const plan = async (failures = 0) => {
      try {
        const { data } = await client.query({ query: WhoAmIDocument, fetchPolicy: 'network-only' });
        // The login may have failed to fetch the account.
        setAccountDetails(data);
        const expiry = Date.parse(data?.whoAmI.token.expiresAt ?? '');
        if (expiry && session === getSession()) customerStore().write(EXPIRY, `${expiry}`);
        const delay = (expiry - now()) / 2;
        // An expired token is refreshed by the first operation that fails with it.
        if (delay >= 0) after(Math.max(delay, SHORTEST_TIMER), () => renew(expiry));
      } catch (error) {
        note(`whoAmIError: ${error}`);
        if (error instanceof FatalError) return;
        after(Math.min(1000 * 2 ** failures, LONGEST_RETRY), () => plan(failures + 1));
      }
    };
    const renew = async (expiry: number) => {
      note('before refreshT(o)k(e)ns func');
      note(`whoAmI T(o)k(e)n expiresAt: ${new Date(expiry).toISOString()}`);
      const tokens = await refreshTokens({ retryDelay: 1000, retryUntilTrue: () => now() >= expiry });
      // New tokens run this effect again.
      if (!tokens) await plan();
    };

    if (accessToken === firstToken) refreshExpired();
    void plan();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [accessToken, firstToken, isOnline]);
}
