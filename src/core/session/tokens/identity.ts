import { sharedStore } from '@/core/platform/shared-storage';
import { buildSettings } from '@/core/buildSettings';
import type { AuthState } from '@/core/session/state/auth';
import { RetriableError } from './errors';
import { sha256 } from './sha256';

export const REDIRECT_URI = 'larkspire://login';
export const ALLOWED_ORIGINS = [REDIRECT_URI, 'http://*', 'https://*'];

const endpoint = (path: string) => buildSettings.identityUrl + path;
export const OTP_ISSUE_URL = endpoint('/otp/issue');
export const OTP_VERIFY_URL = endpoint('/otp/verify');
export const LOGOUT_URL = endpoint('/logout');
export const VALIDATE_CREDENTIALS_URL = endpoint('/validate/credentials');

export const getClientIdentifier = () => buildSettings.clientId;

const withQuery = (path: string, query: Record<string, string>) =>
  `${endpoint(path)}?${new URLSearchParams({ client_id: getClientIdentifier(), ...query })}`;

export const getAuthorizeURL = (codeVerifier: string, state: string) =>
  withQuery('/authorize', {
    redirect_uri: REDIRECT_URI,
    response_type: 'code',
    state,
    // The identity service expects the digest in hexadecimal, although "S256" stands for base64url.
    code_challenge: sha256(codeVerifier),
    code_challenge_method: 'S256',
  });

export const getTokensURL = (code: string, codeVerifier: string) =>
  withQuery('/token', {
    grant_type: 'authorization_code',
    code,
    code_verifier: codeVerifier,
    redirect_uri: REDIRECT_URI,
  });

export const getRefreshTokensURL = (refreshToken: string) =>
  withQuery('/token', { grant_type: 'refresh_token', refresh_token: refreshToken });

let codeVerifier: string | undefined;

/** The secret of one login attempt, from the login page's address to the exchange of its code. */
export function getCodeVerifier() {
  codeVerifier ??= Array.from(crypto.getRandomValues(new Uint8Array(64)), (byte) =>
    (byte % 36).toString(36),
  ).join('');
  return codeVerifier;
}

export function forgetCodeVerifier() {
  codeVerifier = undefined;
}

export type Tokens = Pick<AuthState, 'accessToken'> & Partial<Pick<AuthState, 'refreshToken'>>;

/**
 * Reads the tokens from a response. If it has no new refresh token, the old one stays valid and the field is left
 * out.
 */
export function tokensToAuthState(answer: unknown): Tokens {
  const { access_token: accessToken, refresh_token: refreshToken } = (answer ?? {}) as Record<
    string,
    unknown
  >;
  if (typeof accessToken !== 'string' || !accessToken) {
    throw new RetriableError('The identity service gave no access token');
  }
  return typeof refreshToken === 'string' && refreshToken ? { accessToken, refreshToken } : { accessToken };
}

/** Stores the tokens for the phone's wallet extension, which runs in a process of its own. */
export async function setGroupTokens(tokens: Tokens) {
  sharedStore().write('tokens', JSON.stringify(tokens));
}

/** The newest tokens of the session. The wallet extension refreshes them too. */
export function readGroupTokens(): Tokens | undefined {
  const entry = sharedStore().read('tokens');
  return entry === undefined ? undefined : (JSON.parse(entry) as Tokens);
}

export const getGroupTokens = async () => readGroupTokens();

export async function resetGroupTokens() {
  sharedStore().delete('tokens');
}
