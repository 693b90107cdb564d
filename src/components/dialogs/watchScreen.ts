import { navigationRef, RootNavigation } from '@/core/navigation';
import { SessionExpiredRoutes } from '@/core/session/routeNames';
import { store } from '@/core/state/store';
import { isBiometricsRequiredAtom } from '@/core/session/state/auth';

type State = { routes: readonly { key?: string; state?: State }[] };

const holds = ({ routes }: State, key: string): boolean =>
  routes.some((route) => route.key === key || (route.state !== undefined && holds(route.state, key)));

const expired: string[] = Object.values(SessionExpiredRoutes);

/**
 * Watches the screen in front. The signal fires when that screen has closed, or when the app lock or "Session expired"
 * covers the app.
 */
export function watchScreen() {
  const gone = new AbortController();
  const key = RootNavigation.getCurrentRoute()?.key;
  const check = () => {
    const state = RootNavigation.getRootState() as State | undefined;
    const front = RootNavigation.getCurrentRoute();
    const isExpired = front !== undefined && front.key !== key && expired.includes(front.name);
    const isCovered = store.get(isBiometricsRequiredAtom) || isExpired;
    if (!isCovered && state && key !== undefined && holds(state, key)) return;
    stop();
    gone.abort();
  };
  const watches =
    key === undefined
      ? []
      : [navigationRef.addListener('state', check), store.sub(isBiometricsRequiredAtom, check)];
  const stop = () => {
    for (const end of watches) end();
  };
  return { signal: gone.signal, stop };
}
