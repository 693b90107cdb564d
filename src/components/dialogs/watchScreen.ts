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
 * covers the app. `isBack` resolves if the screen comes back after the session was renewed.
 */
export function watchScreen() {
  const gone = new AbortController();
  let comeBack = () => {};
  const isBack = new Promise<void>((resolve) => {
    comeBack = resolve;
  });
  const key = RootNavigation.getCurrentRoute()?.key;
  const check = () => {
    const state = RootNavigation.getRootState() as State | undefined;
    const front = RootNavigation.getCurrentRoute();
    const isExpired = front !== undefined && front.key !== key && expired.includes(front.name);
    const isThere = state !== undefined && key !== undefined && holds(state, key);
    // Unlocking the app opens its screens anew.
    if (!isThere || store.get(isBiometricsRequiredAtom)) {
      stop();
      gone.abort();
    } else if (isExpired) gone.abort();
    else if (gone.signal.aborted) {
      stop();
      comeBack();
    }
  };
  const watches =
    key === undefined
      ? []
      : [navigationRef.addListener('state', check), store.sub(isBiometricsRequiredAtom, check)];
  const stop = () => {
    for (const end of watches) end();
  };
  return { signal: gone.signal, isBack, stop };
}
