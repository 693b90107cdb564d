import { fetcher, parseResponseJSON } from '@/core/session/tokens/fetcher';
import {
  getGroupTokens,
  getRefreshTokensURL,
  setGroupTokens,
  tokensToAuthState,
  VALIDATE_CREDENTIALS_URL,
} from '@/core/session/tokens/identity';
import { reportStep } from './extensionReport';

/**
 * Renews the session that the extension shares with the app. The new tokens are stored for both, since a refresh token
 * works only once.
 */
async function getAccessToken() {
  const refreshToken = (await getGroupTokens())?.refreshToken;
  if (!refreshToken) throw new Error('Access token is missing');
  const response = await fetcher(getRefreshTokensURL(refreshToken));
  const tokens = tokensToAuthState(await parseResponseJSON(response));
  await setGroupTokens({ refreshToken, ...tokens });
  return tokens.accessToken;
}

/** Checks for `PasswordVerification` that a customer is logged in, and that the password is theirs. */
export const session = {
  check: () => reportStep('handleBiometricsCheck', async () => void (await getAccessToken())),

  verifyPassword: (password: string) =>
    reportStep('handleVerifyPassword', async () => {
      const authorization = `Bearer ${await getAccessToken()}`;
      await fetcher(VALIDATE_CREDENTIALS_URL, {
        headers: { authorization, 'content-type': 'application/json' },
        body: JSON.stringify({ password }),
      });
    }),
};
