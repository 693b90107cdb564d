import { fetcher, parseResponseJSON } from './fetcher';
import { forgetCodeVerifier, getTokensURL, tokensToAuthState } from './identity';

/** Exchanges the login page's code for the tokens of a new session. */
export async function fetchTokens(code: string, codeVerifier: string) {
  forgetCodeVerifier();
  const response = await fetcher(getTokensURL(code, codeVerifier));
  const tokens = tokensToAuthState(await parseResponseJSON(response));
  if (!tokens.refreshToken) throw new Error('The identity service gave no refresh token');
  return tokens;
}
