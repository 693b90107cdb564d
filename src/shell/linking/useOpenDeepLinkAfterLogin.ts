import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import {
  canOpenLinksAtom,
  deepLinkAtom,
  GlobalModalRoutes,
  navigationRef,
  pathOf,
  RootNavigation,
  TabRoutes,
  type Params,
  type TabName,
} from '@/core/navigation';
import { useAppState } from '@/core/platform/app-state';
import { CashbackRoutes } from '@/domains/cashback/routeNames';
import { stateOfPath } from './table';

const MESSAGES: string[] = [GlobalModalRoutes.NotFound, GlobalModalRoutes.NoInternetConnectionScreen];

/** Opens a link's path through `RootNavigation`, like all other moves. */
function openPath(path: string) {
  const { routes } = stateOfPath(path);
  const [first, ...others] = RootNavigation.getRootState()?.routes ?? [];
  if (first?.name === GlobalModalRoutes.Loading) {
    // The path replaces the loading screen, so that nobody returns to it. Screens in front of it stay.
    navigationRef.resetRoot({ routes: [...routes, ...(others as typeof routes)] });
    return;
  }

  // Otherwise the customer would read an old message again after the link's page, such as after a payment.
  while (MESSAGES.includes(others.at(-1)?.name ?? '')) {
    RootNavigation.goBack();
    others.pop();
  }

  const front = routes.at(-1)!;
  if (front.name !== TabRoutes.Root) {
    RootNavigation.navigateToPath(front.name, front.params as Params, front.path);
    return;
  }
  const tab = front.state?.routes[0];
  const name = (tab?.name ?? TabRoutes.Home) as TabName;
  const screen = tab?.state?.routes.at(-1);
  // The screen in front of the tabs may be the page of the payment that this link belongs to, and has to stay. The
  // result of an earlier payment can close.
  const isPaying = others.some((route) => !route.name.startsWith(CashbackRoutes.AuthorisePayment));
  if (screen?.name === CashbackRoutes.AuthorisePayment && isPaying) {
    RootNavigation.navigate(CashbackRoutes.AuthorisePaymentInFront, screen.params as never);
    return;
  }
  if (screen) RootNavigation.navigateInTab(name, screen.name, screen.params as Params);
  else RootNavigation.openTabAtStart(name);
}

/** Opens links as they arrive, and a waiting one after the login or unlocking. */
export function useOpenDeepLinkAfterLogin() {
  const [link, setLink] = useAtom(deepLinkAtom);
  const canOpen = useAtomValue(canOpenLinksAtom);
  // Phones deliver a link before the app is active again, and a long absence locks the app only then.
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!link || !canOpen || !isActive) return;
    try {
      openPath(pathOf(link));
    } catch (error) {
      // Doesn't log the link, since some paths contain a token.
      console.error('Error opening deep link: ', error);
    } finally {
      setLink('');
    }
  }, [link, canOpen, isActive, setLink]);
}
