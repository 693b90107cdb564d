import type { TabRoutes } from '@/core/navigation';
import { setPlaces } from '@/core/navigation/places';
import { firstScreens, routes } from './routes';

function findPlaces() {
  const stacksOf = new Map<string, TabRoutes[]>();
  const linked = new Set<string>();
  for (const [stack, entries] of Object.entries(routes) as [TabRoutes, typeof routes.Root][]) {
    for (const { name, link } of entries) {
      stacksOf.set(name, [...(stacksOf.get(name) ?? []), stack]);
      if (link !== undefined) linked.add(name);
    }
  }
  return { stacksOf, linked, firstScreenOf: firstScreens };
}

/** Publishes the route lists to `core/navigation`: where each route lives, and which links open it. */
export const publishRoutes = () => setPlaces(findPlaces);
