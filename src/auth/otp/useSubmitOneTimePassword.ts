/*
 * Exchanges a typed code for tokens and keeps them, provided the session that sent the code is
 * still the current one. Each failure is rethrown, so the caller must handle it even when nothing
 * is reported.
 */
import { captureException } from '@/core/crash';
import { store } from '@/core/state/store';
import { endSession } from '@/core/session/endSession';
import { getSession } from '@/core/session/onLogout';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { FatalError } from '@/core/session/tokens/errors';
import { tokensToAuthState } from '@/core/session/tokens/identity';
import { keepTokens } from '@/core/session/tokens/keepTokens';
import { fetchSCATokens, isWrongCode } from './otpRequests';

/** Exchanges the code for tokens with more rights. If it comes after a log-out, its session is ended. */
export async function submitOneTimePassword(code: string) {
  const session = getSession();
  // Also true if a different session has begun since the request.
  const isOver = () => session !== getSession();
  const { enabled } = store.get(secureAccessAtom);
  try {
    const answer = await fetchSCATokens(code, enabled ?? false);
    if (!(answer as { access_token?: string } | null)?.access_token) throw new FatalError('No access token');
    const tokens = tokensToAuthState(answer);
    if (isOver()) {
      // The new tokens are ended rather than kept. This isn't awaited, so the caller's error
      // doesn't wait for it.
      void endSession(tokens);
      throw new Error('The session ended before the code was checked');
    }
    await keepTokens(tokens);
  } catch (error) {
    // A wrong code or an ended session is expected, so neither is reported.
    if (!isOver() && !isWrongCode(error)) captureException(error, { tags: { namespace: 'otp' } });
    throw error;
  }
}
