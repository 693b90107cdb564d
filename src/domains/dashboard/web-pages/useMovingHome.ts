import { useRef } from 'react';
import { useNavigation } from '@/app/navigation';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { EnergyRoutes } from '@/domains/energy/routeNames';
import { SupportRoutes } from '@/domains/support/routeNames';

/** Parts of the page's addresses, and the app's own screens for them. */
const ownScreens = [
  { part: '/energy/submit-meter-reading', route: EnergyRoutes.List },
  { part: '/billing', route: BillsRoutes.Bills },
  {
    part: '/article/moving_home',
    route: SupportRoutes.SupportArticle,
    params: { articleId: '3qIkIwK4J1XZluxSX1gnvH' },
  },
];

export function useMovingHome() {
  const { navigateFromHome, popToTop } = useNavigation();
  // A page reports the same address several times.
  const isHandedOver = useRef(false);

  /** Puts the app's own screen in the page's place. Says whether there is one. */
  const handOver = (url: string) => {
    const target = ownScreens.find(({ part }) => url.includes(part));
    if (!target) return false;
    if (!isHandedOver.current) {
      isHandedOver.current = true;
      popToTop();
      navigateFromHome(target.route, target.params);
    }
    return true;
  };

  return {
    admit: ({ url }: { url: string }) => !handOver(url),
    /** Hears of the steps that a page takes without loading anything. */
    follow: ({ url }: { url: string }) => void handOver(url),
  };
}
