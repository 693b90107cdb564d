import type { TabRoutes } from '@/core/navigation';
import { setPlaces } from '@/core/navigation/places';
import { store } from '@/core/state/store';
import { linkingAtom } from './linking/linkingAtom';
import { linking } from './linking/table';
import { firstScreens, routes } from './routes';

/** Publishes the route lists to `core/navigation`: where each route lives, and which links open it. */
export function publishRoutes() {
  const stacksOf = new Map<string, TabRoutes[]>();
  const linked = new Set<string>();
  for (const [stack, entries] of Object.entries(routes) as [TabRoutes, typeof routes.Root][]) {
    for (const { name, link } of entries) {
      stacksOf.set(name, [...(stacksOf.get(name) ?? []), stack]);
      if (link !== undefined) linked.add(name);
    }
  }
  setPlaces({ stacksOf, linked, firstScreenOf: firstScreens });
  store.set(linkingAtom, linking);
}
