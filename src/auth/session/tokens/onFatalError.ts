import { RootNavigation } from '@/app/navigation';
import { store } from '@/app/state/store';
import { SessionExpiredRoutes } from '@/auth/session/routeNames';
import { logout } from '@/auth/session/logout';
import { isLoggedInAtom } from '@/auth/session/state/auth';

/** The session can't be restored: the customer learns it, or is logged out where no screen can say so. */
export function onFatalError() {
  if (!store.get(isLoggedInAtom)) return;
  const canExplain =
    RootNavigation.isReady() && RootNavigation.getCurrentRoute()?.name !== SessionExpiredRoutes.Expired;
  if (canExplain) RootNavigation.push(SessionExpiredRoutes.Expired);
  else void logout();
}
