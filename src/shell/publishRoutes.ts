/*
 * Turns the route lists into two maps keyed by route name. Core gets the function and not its
 * result, so importing this computes nothing.
 */
import type { TabRoutes } from '@/core/navigation';
import { setPlaces } from '@/core/navigation/places';
import { firstScreens, routes } from './routes';

function findPlaces() {
  const stacksOf = new Map<string, TabRoutes[]>();
  const linked = new Map<string, string[]>();
  for (const [stack, entries] of Object.entries(routes) as [TabRoutes, typeof routes.Root][]) {
    for (const { name, link, linkParams = [] } of entries) {
      // A route that two tabs show keeps both, in the order of `routes`.
      stacksOf.set(name, [...(stacksOf.get(name) ?? []), stack]);
      if (link === undefined) continue;
      // A link `wallet/:id/edit` with the `linkParams` `['tab']` gives `['id', 'tab']`.
      const inPath = link.split('/').filter((segment) => segment.startsWith(':'));
      linked.set(name, [...inPath.map((segment) => segment.slice(1)), ...linkParams]);
    }
  }
  return { stacksOf, linked, firstScreenOf: firstScreens };
}

/** Publishes the route lists to `core/navigation`: where each route lives, and which links open it. */
export const publishRoutes = () => setPlaces(findPlaces);
