import { captureException } from '@/core/crash';
import { store } from '@/core/state/store';
import { authStateAtom, refreshTokenAtom } from '@/core/session/state/auth';
import { getGroupTokens, setGroupTokens, type Tokens } from './identity';

/** Stores new tokens for the app and for the phone's wallet extension. */
export async function keepTokens(tokens: Tokens) {
  store.set(authStateAtom, tokens);
  // If the response had no new refresh token, the old one stays valid.
  const { accessToken, refreshToken } = store.get(authStateAtom);
  await setGroupTokens({ accessToken, refreshToken }).catch((error) =>
    captureException(error, { tags: { namespace: 'auth' } }),
  );
}

/**
 * The refresh token that is still valid: if the wallet extension has refreshed the session, the app's own is used up.
 */
export const getNewestRefreshToken = async () =>
  (await getGroupTokens())?.refreshToken ?? store.get(refreshTokenAtom);
