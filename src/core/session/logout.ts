import { customerStore } from '@/core/platform/storage/customerStore';
import { store } from '@/core/state/store';
import { accountAtom, defaultAccountState } from '@/core/session/state/account';
import { accessTokenAtom, authStateAtom, getDefaultAuthState } from '@/core/session/state/auth';
import { defaultSecureAccessState, secureAccessAtom } from '@/core/session/state/settings';
import { RetriableError } from '@/core/session/tokens/errors';
import { fetcher } from '@/core/session/tokens/fetcher';
import { LOGOUT_URL, resetGroupTokens } from '@/core/session/tokens/identity';
import { runLogoutResets } from './onLogout';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/**
 * The customer doesn't wait for the service, and has left the app even if it can't be reached. As long as it hasn't
 * answered, the session may live on there, and is ended once more.
 */
async function serverSideLogout() {
  const accessToken = store.get(accessTokenAtom);
  if (!accessToken) return;
  const end = async (pause: number): Promise<void> => {
    try {
      await fetcher(LOGOUT_URL, { headers: { authorization: `Bearer ${accessToken}` } });
    } catch (error) {
      if (!(error instanceof RetriableError)) return;
      await new Promise((resolve) => setTimeout(resolve, pause));
      await end(Math.min(pause * 2, LONGEST_PAUSE));
    }
  };
  await end(FIRST_PAUSE);
}

/** Ends the session on the phone at once, and at the identity service behind it. */
export async function logout() {
  void serverSideLogout();
  // The lock follows from this choice, so that it has to go before the state is made anew.
  store.set(secureAccessAtom, defaultSecureAccessState);
  store.set(authStateAtom, getDefaultAuthState());
  store.set(accountAtom, defaultAccountState);
  runLogoutResets();
  customerStore().clear();
  await resetGroupTokens().catch(() => {});
}
