import { RetriableError } from '@/auth/tokens/errors';
import { fetcher, parseResponseJSON } from '@/auth/tokens/fetcher';
import { OTP_ISSUE_URL, OTP_VERIFY_URL } from '@/auth/tokens/identity';

export class ErrorWithCode extends Error {
  override name = 'ErrorWithCode';

  constructor(readonly code: number) {
    super(`The identity service answered ${code}`);
  }
}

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
  }).catch((error: unknown) => {
    // `fetcher` gives the status in words only. This can go once it gives the number.
    const isWrongCode = error instanceof RetriableError && error.message.endsWith(` ${WRONG_CODE}`);
    throw isWrongCode ? new ErrorWithCode(WRONG_CODE) : error;
  });
  return parseResponseJSON(response);
}
