import { ErrorWithCode } from '@/core/session/tokens/errors';
import { fetchInSession } from '@/core/session/tokens/fetchInSession';
import { parseResponseJSON } from '@/core/session/tokens/fetcher';
import { OTP_ISSUE_URL, OTP_VERIFY_URL } from '@/core/session/tokens/identity';

/** The identity service's answer to a wrong code. */
export const isWrongCode = (error: unknown) => error instanceof ErrorWithCode && error.code === 422;

/** Makes the identity service send a code to the customer's phone. */
export async function issueOTP() {
  const answer = await parseResponseJSON(await fetchInSession(OTP_ISSUE_URL));
  // The next screen says that a text message was sent, so any other answer is a failure.
  if ((answer as { status?: string } | null)?.status !== 'DONE') throw new Error('No code was sent');
}

/** Exchanges the code for tokens with the rights that strong customer authentication gives. */
export async function fetchSCATokens(code: string, isSecureAccessEnabled: boolean): Promise<unknown> {
  const response = await fetchInSession(OTP_VERIFY_URL, (refreshToken) => ({
    code,
    refresh_token: refreshToken,
    secure_access: isSecureAccessEnabled,
  }));
  return parseResponseJSON(response);
}
