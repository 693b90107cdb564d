import type { NavigationState, PartialState } from '@react-navigation/native';
import { TabRoutes, type TabName } from '@/core/navigation';
import { routes } from '../routes';

type State = NavigationState | Omit<PartialState<NavigationState>, 'stale'>;
type Route = State['routes'][number];

/** The links of "More" stand at the top level. */
export const tabPaths: Record<TabName, string | undefined> = {
  Home: 'home',
  Services: 'services',
  Cashback: 'cashback',
  Support: 'support',
  More: undefined,
};

/** A path with a token in it opens its page to whoever gets hold of it. */
const SECRET = /:\w*token\b/i;

function linkOf(stack: TabRoutes, name: string) {
  const link = routes[stack].find((entry) => entry.name === name)?.link;
  return link && SECRET.test(link) ? undefined : link;
}

/**
 * The screens from the front to the back, each with the path that leads to it, if one does. Of those in front of the
 * tabs only the first counts: beneath "All done" lies the form that is done with, and a reload shouldn't open it.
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
      // The steps after the first have no address, and begin anew after a reload.
      if ((screen.state?.routes.length ?? 0) > 1) continue;
      const link = linkOf(tab.name as TabName, screen.name);
      yield { route: screen, link: link && path ? `${path}/${link}` : link };
    }
    yield { route: tab, link: path };
  }
}

/**
 * What the browser's address says: the front screen that a link can reach. Only what belongs to the path is
 * written there, since an address is seen, shared and kept.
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
