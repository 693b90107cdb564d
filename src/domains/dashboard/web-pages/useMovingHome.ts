import { useRef } from 'react';
import { RootNavigation, useNavigation } from '@/core/navigation';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { EnergyRoutes } from '@/domains/energy/routeNames';
import { SupportRoutes } from '@/domains/support/routeNames';

/** The app's screens for addresses that contain `part`. */
const ownScreens = [
  { part: '/energy/submit-meter-reading', open: () => RootNavigation.navigateFromHome(EnergyRoutes.List) },
  { part: '/billing', open: () => RootNavigation.navigateFromHome(BillsRoutes.Bills) },
  {
    part: '/article/moving_home',
    open: () =>
      RootNavigation.navigateFromHome(SupportRoutes.SupportArticle, { articleId: '3qIkIwK4J1XZluxSX1gnvH' }),
  },
];

export function useMovingHome() {
  const { popToTop } = useNavigation();
  // A page reports the same address several times.
  const isHandedOver = useRef(false);

  /** Replaces the page by the app's screen for an address. Returns whether there is one. */
  const handOver = (url: string) => {
    const target = ownScreens.find(({ part }) => url.includes(part));
    if (!target) return false;
    if (!isHandedOver.current) {
      isHandedOver.current = true;
      popToTop();
      target.open();
    }
    return true;
  };

  return {
    admit: ({ url }: { url: string }) => !handOver(url),
    /** For changes of the address without a request, which `admit` doesn't get. */
    follow: ({ url }: { url: string }) => void handOver(url),
  };
}
