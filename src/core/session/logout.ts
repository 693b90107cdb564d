import { captureException } from '@/core/crash';
import { customerStore } from '@/core/platform/storage/customerStore';
import { store } from '@/core/state/store';
import { accountAtom, defaultAccountState } from '@/core/session/state/account';
import { authStateAtom, getDefaultAuthState } from '@/core/session/state/auth';
import { defaultSecureAccessState, secureAccessAtom } from '@/core/session/state/appPreferences';
import { readGroupTokens, resetGroupTokens } from '@/core/session/tokens/identity';
import { endSession } from './endSession';
import { runLogoutResets } from './onLogout';

/** Ends the session at the identity service. The newest tokens may be those of the phone's wallet extension. */
async function endCurrentSession() {
  const { accessToken, refreshToken } = { ...store.get(authStateAtom), ...readGroupTokens() };
  if (accessToken) await endSession({ accessToken, refreshToken });
}

/** Logs out on the phone at once, and at the identity service in the background. */
export async function logout() {
  void endCurrentSession().catch((error) => captureException(error, { tags: { namespace: 'auth' } }));
  // First, since the default auth state depends on the app lock's setting.
  store.set(secureAccessAtom, defaultSecureAccessState);
  store.set(authStateAtom, getDefaultAuthState());
  store.set(accountAtom, defaultAccountState);
  runLogoutResets();
  customerStore().clear();
  await resetGroupTokens().catch(() => {});
}
