import { fetcher, parseResponseJSON } from '@/core/session/tokens/fetcher';
import {
  getGroupTokens,
  getRefreshTokensURL,
  setGroupTokens,
  tokensToAuthState,
  VALIDATE_CREDENTIALS_URL,
} from '@/core/session/tokens/identity';
import { reportStep } from './report';

/** The session is the app's, which shares it. It is renewed for both: a refresh token serves but once. */
async function getAccessToken() {
  const refreshToken = (await getGroupTokens())?.refreshToken;
  if (!refreshToken) throw new Error('Access token is missing');
  const response = await fetcher(getRefreshTokensURL(refreshToken));
  const tokens = tokensToAuthState(await parseResponseJSON(response));
  await setGroupTokens({ refreshToken, ...tokens });
  return tokens.accessToken;
}

/** Proves that somebody is logged in, and who they are. */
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
