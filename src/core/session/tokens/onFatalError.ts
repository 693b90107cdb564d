import { RootNavigation } from '@/core/navigation';
import { store } from '@/core/state/store';
import { SessionExpiredRoutes } from '@/core/session/routeNames';
import { logout } from '@/core/session/logout';
import { isLoggedInAtom } from '@/core/session/state/auth';

/**
 * Handles a session that can't be refreshed. Opens the screen that says so or, if no screen can be opened, logs out.
 */
export function onFatalError() {
  if (!store.get(isLoggedInAtom)) return;
  const canExplain =
    RootNavigation.isReady() && RootNavigation.getCurrentRoute()?.name !== SessionExpiredRoutes.Expired;
  if (canExplain) RootNavigation.push(SessionExpiredRoutes.Expired);
  else void logout();
}
