import type { NavigationState, PartialState } from '@react-navigation/native';
import { TabRoutes, type TabName } from '@/core/navigation';
import { routes, tabPaths } from '../routes';

type State = NavigationState | Omit<PartialState<NavigationState>, 'stale'>;
type Route = State['routes'][number];

/** Paths with a token aren't shown in the address: anybody who gets the address could open the page. */
const SECRET = /:\w*token\b/i;

function linkOf(stack: TabRoutes, name: string) {
  const link = routes[stack].find((entry) => entry.name === name)?.link;
  return link && SECRET.test(link) ? undefined : link;
}

/**
 * The screens from front to back, each with its path if it has one. Of the screens in front of the tabs only the
 * first counts: beneath "All done" lies a completed form, which a reload shouldn't open.
 */
function* linksOf(state: State): Generator<{ route: Route; link: string | undefined }> {
  for (const route of state.routes.toReversed()) {
    if (route.name !== TabRoutes.Root) {
      if (route === state.routes.at(-1)) yield { route, link: linkOf(TabRoutes.Root, route.name) };
      continue;
    }
    const tabs = route.state;
    const tab = tabs?.routes[tabs.index ?? 0];
    if (!tab) continue;
    const path = tabPaths[tab.name as TabName];
    for (const screen of tab.state?.routes.toReversed() ?? []) {
      // Later steps of a flow have no address. After a reload the flow starts again.
      if ((screen.state?.routes.length ?? 0) > 1) continue;
      const link = linkOf(tab.name as TabName, screen.name);
      yield { route: screen, link: link && path ? `${path}/${link}` : link };
    }
    yield { route: tab, link: path };
  }
}

/**
 * The browser's address: the path of the front screen that a link can open. Contains only the path's own parameters,
 * since an address is visible, shared and stored.
 */
export function addressOf(state: State): string {
  for (const { route, link } of linksOf(state)) {
    const params = (route.params ?? {}) as Record<string, unknown>;
    const segments = link?.split('/').map((segment) => {
      const value = segment.startsWith(':') ? params[segment.slice(1)] : segment;
      return value === undefined ? undefined : encodeURIComponent(String(value));
    });
    if (segments?.every((segment) => segment !== undefined)) return `/${segments.join('/')}`;
  }
  return '/';
}
