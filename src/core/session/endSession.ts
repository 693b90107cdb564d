import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';
import { FatalError, RetriableError } from './tokens/errors';
import { fetcher, parseResponseJSON } from './tokens/fetcher';
import { getRefreshTokensURL, LOGOUT_URL, tokensToAuthState, type Tokens } from './tokens/identity';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/** Sessions that the phone has logged out of, until the identity service has ended them too. */
const ending = new Set<Tokens>();
const endingAtom = atomWithPersistence<Tokens[]>(
  'endingSessions',
  [],
  keyValueStore('auth-store', { encrypted: true }),
);
const keep = () => store.set(endingAtom, [...ending]);

async function requestEnd(tokens: Tokens) {
  const send = () => fetcher(LOGOUT_URL, { headers: { authorization: `Bearer ${tokens.accessToken}` } });
  try {
    await send();
  } catch (error) {
    if (!(error instanceof FatalError) || !tokens.refreshToken) throw error;
    // The access token has expired, but the refresh token may still be valid.
    const response = await fetcher(getRefreshTokensURL(tokens.refreshToken));
    Object.assign(tokens, tokensToAuthState(await parseResponseJSON(response)));
    keep();
    await send();
  }
}

/**
 * Ends a session at the identity service, after a log-out or when its tokens come too late. If the service can't be
 * reached, the request is repeated, also after a restart of the app.
 */
export async function endSession(tokens: Tokens) {
  ending.add(tokens);
  keep();
  for (let pause = FIRST_PAUSE; ; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    try {
      await requestEnd(tokens);
      break;
    } catch (error) {
      if (!(error instanceof RetriableError)) break;
    }
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
  ending.delete(tokens);
  keep();
}

/** Goes on with the log-outs that an earlier run of the app couldn't finish. */
export function endOldSessions() {
  for (const tokens of store.get(endingAtom)) void endSession({ ...tokens });
}
