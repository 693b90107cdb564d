import type { RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { BrowserRoutes } from './routeNames';

export const BrowserModalsNavigation: RouteEntry[] = [
  {
    name: BrowserRoutes.Browser,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
];
