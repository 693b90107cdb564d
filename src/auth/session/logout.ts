import { store } from '@/app/state/store';
import { accountAtom, defaultAccountState } from '@/auth/state/account';
import { accessTokenAtom, authStateAtom, getDefaultAuthState } from '@/auth/state/auth';
import { defaultSecureAccessState, secureAccessAtom } from '@/auth/state/settings';
import { fetcher } from '@/auth/tokens/fetcher';
import { LOGOUT_URL, resetGroupTokens } from '@/auth/tokens/identity';
import { runLogoutResets } from './onLogout';

/** Ends the session on the phone at once, and at the identity service behind it. */
export async function logout() {
  const authorization = `Bearer ${store.get(accessTokenAtom)}`;
  fetcher(LOGOUT_URL, { headers: { authorization } }).catch(() => {});
  store.set(secureAccessAtom, defaultSecureAccessState);
  store.set(authStateAtom, getDefaultAuthState());
  store.set(accountAtom, defaultAccountState);
  runLogoutResets();
  await resetGroupTokens();
}
