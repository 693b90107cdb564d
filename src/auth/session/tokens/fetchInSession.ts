import { store } from '@/app/state/store';
import { authStateAtom } from '@/auth/session/state/auth';
import { FatalError, FetchErrorReason } from './errors';
import { fetcher } from './fetcher';
import { refreshTokens } from './refreshTokens';

type Session = { accessToken: string; refreshToken: string };

/**
 * A request to the identity service in the customer's name. If the access token has run out, the session is renewed
 * and the request sent once more: otherwise the right password would count as a wrong one.
 */
export async function fetchInSession(url: string, bodyFor?: (session: Session) => object): Promise<Response> {
  const send = () => {
    const session = store.get(authStateAtom);
    const authorization = `Bearer ${session.accessToken}`;
    if (!bodyFor) return fetcher(url, { headers: { authorization } });
    return fetcher(url, {
      headers: { authorization, 'content-type': 'application/json' },
      body: JSON.stringify(bodyFor(session)),
    });
  };
  try {
    return await send();
  } catch (error) {
    if (!(error instanceof FatalError) || error.message !== FetchErrorReason.Unauthorized) throw error;
    await refreshTokens({ throwErrors: true });
    return send();
  }
}
