import { customerStore } from '@/core/platform/storage/customerStore';
import { store } from '@/core/state/store';
import { accountAtom, defaultAccountState } from '@/core/session/state/account';
import { accessTokenAtom, authStateAtom, getDefaultAuthState } from '@/core/session/state/auth';
import { defaultSecureAccessState, secureAccessAtom } from '@/core/session/state/preferences';
import { RetriableError } from '@/core/session/tokens/errors';
import { fetcher } from '@/core/session/tokens/fetcher';
import { LOGOUT_URL, resetGroupTokens } from '@/core/session/tokens/identity';
import { runLogoutResets } from './onLogout';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/**
 * Ends the session at the identity service. The phone logs out without waiting for this. If the service can't be
 * reached, the session may still be valid there, so the request is repeated.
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

/** Logs out on the phone at once, and at the identity service in the background. */
export async function logout() {
  void serverSideLogout();
  // First, since the default auth state depends on the app lock's setting.
  store.set(secureAccessAtom, defaultSecureAccessState);
  store.set(authStateAtom, getDefaultAuthState());
  store.set(accountAtom, defaultAccountState);
  runLogoutResets();
  customerStore().clear();
  await resetGroupTokens().catch(() => {});
}
