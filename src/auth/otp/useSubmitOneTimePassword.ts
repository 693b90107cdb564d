import { captureException } from '@/app/crash';
import { store } from '@/app/state/store';
import { getSession } from '@/auth/session/onLogout';
import { secureAccessAtom } from '@/auth/session/state/settings';
import { FatalError } from '@/auth/session/tokens/errors';
import { tokensToAuthState } from '@/auth/session/tokens/identity';
import { keepTokens } from '@/auth/session/tokens/keepTokens';
import { fetchSCATokens, isWrongCode } from './identity';

/** Exchanges the tokens for such as may do more. What comes after a log-out is dropped. */
async function submitOneTimePassword(code: string) {
  const session = getSession();
  const isOver = () => session !== getSession();
  const { enabled } = store.get(secureAccessAtom);
  try {
    const answer = await fetchSCATokens(code, enabled ?? false);
    if (isOver()) throw new Error('The session ended before the code was checked');
    if (!(answer as { access_token?: string } | null)?.access_token) throw new FatalError('No access token');
    await keepTokens(tokensToAuthState(answer));
  } catch (error) {
    if (!isOver() && !isWrongCode(error)) captureException(error, { tags: { namespace: 'otp' } });
    throw error;
  }
}

export const useSubmitOneTimePassword = () => submitOneTimePassword;
