import { setPlaces } from '@/app/navigation/places';
import type { TabRoutes } from '@/app/navigation';
import { firstScreens, routes } from './routes';

/** Tells the way-finder of the whole app where each route lives. */
export function publishPlaces() {
  const stacksOf = new Map<string, TabRoutes[]>();
  for (const [stack, entries] of Object.entries(routes) as [TabRoutes, typeof routes.Root][]) {
    for (const { name } of entries) stacksOf.set(name, [...(stacksOf.get(name) ?? []), stack]);
  }
  setPlaces({ stacksOf, firstScreenOf: firstScreens });
}
