import { store } from '@/core/state/store';
import { getSession } from '@/core/session/onLogout';
import { accessTokenAtom } from '@/core/session/state/auth';
import { FatalError, FetchErrorReason } from './errors';
import { fetcher } from './fetcher';
import { getNewestRefreshToken } from './keepTokens';
import { refreshTokens } from './refreshTokens';

/**
 * Sends a request to the identity service with the customer's access token. If the token has expired, the session is
 * refreshed and the request sent again. Otherwise a right password would count as wrong.
 */
export async function fetchInSession(
  url: string,
  bodyFor?: (refreshToken: string) => object,
): Promise<Response> {
  const send = async () => {
    const authorization = `Bearer ${store.get(accessTokenAtom)}`;
    if (!bodyFor) return fetcher(url, { headers: { authorization } });
    return fetcher(url, {
      headers: { authorization, 'content-type': 'application/json' },
      body: JSON.stringify(bodyFor(await getNewestRefreshToken())),
    });
  };
  const session = getSession();
  try {
    return await send();
  } catch (error) {
    const isExpired = error instanceof FatalError && error.message === FetchErrorReason.Unauthorized;
    // After a log-out, the request would be sent for the next customer.
    if (!isExpired || session !== getSession()) throw error;
    await refreshTokens({ throwErrors: true });
    return send();
  }
}
