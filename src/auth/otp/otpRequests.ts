import { captureException } from '@/core/crash';
import { endSession } from '@/core/session/endSession';
import { getSession } from '@/core/session/onLogout';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { ErrorWithCode, FatalError } from '@/core/session/tokens/errors';
import { fetchInSession } from '@/core/session/tokens/fetchInSession';
import { parseResponseJSON } from '@/core/session/tokens/fetcher';
import { OTP_ISSUE_URL, OTP_VERIFY_URL, tokensToAuthState } from '@/core/session/tokens/identity';
import { keepTokens } from '@/core/session/tokens/keepTokens';
import { store } from '@/core/state/store';

/** The identity service's answer to a wrong code. */
export const isWrongCode = (error: unknown) => error instanceof ErrorWithCode && error.code === 422;

/** Makes the identity service send a code to the customer's phone. */
export async function issueOTP() {
  const answer = await parseResponseJSON(await fetchInSession(OTP_ISSUE_URL));
  // The next screen says that a text message was sent, so any other answer is a failure.
  if ((answer as { status?: string } | null)?.status !== 'DONE') throw new Error('No code was sent');
}

/** Exchanges the code for tokens with more rights. If it comes after a log-out, its session is ended. */
export async function submitOneTimePassword(code: string) {
  const session = getSession();
  const isOver = () => session !== getSession();
  const { enabled = false } = store.get(secureAccessAtom);
  try {
    const response = await fetchInSession(OTP_VERIFY_URL, (refreshToken) => ({
      code,
      refresh_token: refreshToken,
      secure_access: enabled,
    }));
    const answer = await parseResponseJSON(response);
    if (!(answer as { access_token?: string } | null)?.access_token) throw new FatalError('No access token');
    const tokens = tokensToAuthState(answer);
    if (isOver()) {
      void endSession(tokens);
      throw new Error('The session ended before the code was checked');
    }
    await keepTokens(tokens);
  } catch (error) {
    if (!isOver() && !isWrongCode(error)) captureException(error, { tags: { namespace: 'otp' } });
    throw error;
  }
}
