import {
  GlobalModalRoutes,
  navigationRef,
  RootNavigation,
  TabRoutes,
  type Params,
  type TabName,
} from '@/core/navigation';
import { CashbackRoutes } from '@/domains/cashback/routeNames';
import { stateOf } from './table';

/** Opens what a path leads to, in the way that every other move in the app goes. */
export function openPath(path: string) {
  const { routes } = stateOf(path);
  const [first, ...others] = RootNavigation.getRootState()?.routes ?? [];
  if (first?.name === GlobalModalRoutes.Loading) {
    // It only stood in for this page, and nobody should come back to it. What has opened in front of it stays there.
    navigationRef.resetRoot({ routes: [...routes, ...(others as typeof routes)] });
    return;
  }

  const front = routes.at(-1)!;
  if (front.name !== TabRoutes.Root) {
    RootNavigation.navigateToPath(front.name, front.params as Params, front.path);
    return;
  }
  const tab = front.state?.routes[0];
  const name = (tab?.name ?? TabRoutes.Home) as TabName;
  const screen = tab?.state?.routes.at(-1);
  // What covers the tabs may be the page of that very payment, and has to stay. How an earlier one ended doesn't.
  const isPaying = others.some((route) => !route.name.startsWith(CashbackRoutes.AuthorisePayment));
  if (screen?.name === CashbackRoutes.AuthorisePayment && isPaying) {
    RootNavigation.navigate(CashbackRoutes.AuthorisePaymentInFront, screen.params as never);
    return;
  }
  if (screen) RootNavigation.navigateInTab(name, screen.name, screen.params as Params);
  else RootNavigation.openTabAtStart(name);
}
