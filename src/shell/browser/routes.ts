/*
 * Registers the browser as a modal route that gets its component through a function.
 */
import { BrowserRoutes, type RouteEntry } from '@/core/navigation';
import { Browser } from './Browser';

export const BrowserModalsNavigation: RouteEntry[] = [
  {
    name: BrowserRoutes.Browser,
    getComponent: () => Browser,
    options: { presentation: 'modal' },
  },
];
