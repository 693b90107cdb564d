import { ErrorWithCode } from '@/core/session/tokens/errors';
import { fetchInSession } from '@/core/session/tokens/fetchInSession';
import { parseResponseJSON } from '@/core/session/tokens/fetcher';
import { OTP_ISSUE_URL, OTP_VERIFY_URL } from '@/core/session/tokens/identity';

/** The identity service's answer to a wrong code. */
export const isWrongCode = (error: unknown) => error instanceof ErrorWithCode && error.code === 422;

/** Has a code sent to the customer's phone. */
export async function issueOTP() {
  const answer = await parseResponseJSON(await fetchInSession(OTP_ISSUE_URL));
  // The app says next that a text message has been sent, which not every page that answers means.
  if ((answer as { status?: string } | null)?.status !== 'DONE') throw new Error('No code was sent');
}

/** Buys tokens that may do more with the code. */
export async function fetchSCATokens(code: string, isSecureAccessEnabled: boolean): Promise<unknown> {
  const response = await fetchInSession(OTP_VERIFY_URL, (refreshToken) => ({
    code,
    refresh_token: refreshToken,
    secure_access: isSecureAccessEnabled,
  }));
  return parseResponseJSON(response);
}
