import { fetcher, parseResponseJSON } from '@/auth/session/tokens/fetcher';
import { OTP_ISSUE_URL, OTP_VERIFY_URL } from '@/auth/session/tokens/identity';

/** What the identity service answers to a wrong code. */
export const WRONG_CODE = 422;

/** Has a code sent to the customer's phone. */
export async function issueOTP(accessToken: string) {
  await fetcher(OTP_ISSUE_URL, { headers: { authorization: `Bearer ${accessToken}` } });
}

/** Buys tokens that may do more with the code. */
export async function fetchSCATokens(
  code: string,
  accessToken: string,
  refreshToken: string,
  isSecureAccessEnabled: boolean,
): Promise<unknown> {
  const response = await fetcher(OTP_VERIFY_URL, {
    headers: { authorization: `Bearer ${accessToken}`, 'content-type': 'application/json' },
    body: JSON.stringify({ code, refresh_token: refreshToken, secure_access: isSecureAccessEnabled }),
  });
  return parseResponseJSON(response);
}
