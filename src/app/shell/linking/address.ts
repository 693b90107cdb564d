import type { NavigationState, PartialState } from '@react-navigation/native';
import { TabRoutes, type TabName } from '@/app/navigation';
import { routes } from '../routes';

type State = NavigationState | Omit<PartialState<NavigationState>, 'stale'>;
type Route = State['routes'][number];

const tabPrefix: Partial<Record<string, string>> = {
  Home: 'home/',
  Services: 'services/',
  Cashback: 'cashback/',
  Support: 'support/',
};

const linkOf = (stack: TabRoutes, name: string) => routes[stack].find((entry) => entry.name === name)?.link;

/** The screens from the front to the back, each with the path that leads to it, if one does. */
function* linksOf(state: State): Generator<{ route: Route; link: string | undefined }> {
  for (const route of state.routes.toReversed()) {
    if (route.name !== TabRoutes.Root) {
      yield { route, link: linkOf(TabRoutes.Root, route.name) };
      continue;
    }
    const tabs = route.state;
    const tab = tabs?.routes[tabs.index ?? 0];
    for (const screen of tab?.state?.routes.toReversed() ?? []) {
      const link = linkOf(tab!.name as TabName, screen.name);
      yield { route: screen, link: link && `${tabPrefix[tab!.name] ?? ''}${link}` };
    }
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
