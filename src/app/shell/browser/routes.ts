import type { RouteEntry } from '@/app/navigation';
import { Browser } from './Browser';
import { BrowserRoutes } from './routeNames';

export const BrowserModalsNavigation: RouteEntry[] = [
  {
    name: BrowserRoutes.Browser,
    getComponent: () => Browser,
    options: { presentation: 'modal' },
  },
];
