import { RootNavigation } from '@/core/navigation';
import { store } from '@/core/state/store';
import { SessionExpiredRoutes } from '@/core/session/routeNames';
import { logout } from '@/core/session/logout';
import { isLoggedInAtom } from '@/core/session/state/auth';

/** The session can't be restored: the customer learns it, or is logged out where no screen can say so. */
export function onFatalError() {
  if (!store.get(isLoggedInAtom)) return;
  const canExplain =
    RootNavigation.isReady() && RootNavigation.getCurrentRoute()?.name !== SessionExpiredRoutes.Expired;
  if (canExplain) RootNavigation.push(SessionExpiredRoutes.Expired);
  else void logout();
}
