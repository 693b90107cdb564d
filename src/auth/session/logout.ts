import { store } from '@/app/state/store';
import { accountAtom, defaultAccountState } from '@/auth/session/state/account';
import { accessTokenAtom, authStateAtom, getDefaultAuthState } from '@/auth/session/state/auth';
import { defaultSecureAccessState, secureAccessAtom } from '@/auth/session/state/settings';
import { fetcher } from '@/auth/session/tokens/fetcher';
import { LOGOUT_URL, resetGroupTokens } from '@/auth/session/tokens/identity';
import { runLogoutResets } from './onLogout';

/** The customer doesn't wait for the service, and has left the app even if it can't be reached. */
function serverSideLogout() {
  const accessToken = store.get(accessTokenAtom);
  if (!accessToken) return;
  fetcher(LOGOUT_URL, { headers: { authorization: `Bearer ${accessToken}` } }).catch(() => {});
}

/** Ends the session on the phone at once, and at the identity service behind it. */
export async function logout() {
  serverSideLogout();
  // The lock follows from this choice, so that it has to go before the state is made anew.
  store.set(secureAccessAtom, defaultSecureAccessState);
  store.set(authStateAtom, getDefaultAuthState());
  store.set(accountAtom, defaultAccountState);
  runLogoutResets();
  await resetGroupTokens().catch(() => {});
}
