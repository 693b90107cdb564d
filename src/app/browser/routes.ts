import type { RouteEntry } from '@/app/navigation';
import { Browser } from './Browser';
import { BrowserRoutes } from './routeNames';

export const BrowserModalsNavigation: RouteEntry[] = [
  {
    name: BrowserRoutes.Browser,
    get component() {
      return Browser;
    },
    options: { presentation: 'modal' },
  },
];
