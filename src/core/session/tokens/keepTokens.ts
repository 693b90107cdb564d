import { captureException } from '@/core/crash';
import { store } from '@/core/state/store';
import { authStateAtom, refreshTokenAtom } from '@/core/session/state/auth';
import { getGroupTokens, setGroupTokens, type Tokens } from './identity';

/** Keeps new tokens for the app and for the phone's wallet extension, which renews them too. */
export async function keepTokens(tokens: Tokens) {
  store.set(authStateAtom, tokens);
  // An answer without a new refresh token leaves the old one in force.
  const { accessToken, refreshToken } = store.get(authStateAtom);
  await setGroupTokens({ accessToken, refreshToken }).catch((error) =>
    captureException(error, { tags: { namespace: 'auth' } }),
  );
}

/** The only one that is still good, if the extension has used up the app's own. */
export const getNewestRefreshToken = async () =>
  (await getGroupTokens())?.refreshToken ?? store.get(refreshTokenAtom);
