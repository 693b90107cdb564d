import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { GlobalModalRoutes, OWN_PARAMS, TabRoutes, type RouteEntry, type TabName } from '@/core/navigation';
import { firstScreens, routes } from '../routes';
import { addressOf, tabPaths } from './address';

type Screens = PathConfigMap<Record<string, object | undefined>>;

type State = NonNullable<ReturnType<typeof getStateFromPath>>;

export const extractLinksByNavigator = (entries: readonly RouteEntry[]): Record<string, string> =>
  Object.fromEntries(entries.flatMap(({ name, link }) => (link === undefined ? [] : [[name, link]])));

const tabScreens = Object.fromEntries(
  (Object.keys(tabPaths) as TabName[]).map((tab) => [
    tab,
    {
      path: tabPaths[tab],
      initialRouteName: firstScreens[tab],
      screens: extractLinksByNavigator(routes[tab]),
    },
  ]),
);

const config = {
  initialRouteName: TabRoutes.Root,
  screens: {
    [TabRoutes.Root]: { screens: tabScreens },
    ...extractLinksByNavigator(routes.Root),
    [GlobalModalRoutes.NotFound]: '*',
  } as Screens,
};

function withoutOwnParams(path: string) {
  // The navigation library would take the fragment for a part of the page's name.
  const [pathname, query] = path.replace(/#.*/s, '').split(/\?(.*)/s);
  const given = new URLSearchParams(query);
  for (const name of OWN_PARAMS) given.delete(name);
  // Not all engines have `URLSearchParams.size`.
  const left = given.toString();
  return left ? `${pathname}?${left}` : pathname!;
}

/** The navigation state of a path. Unknown and malformed paths lead to "not found". */
export function stateOf(path: string): State {
  try {
    // An empty path leads to the first screen.
    const state = getStateFromPath(withoutOwnParams(path), config) ?? {
      routes: [{ name: TabRoutes.Root }],
    };
    const front: { name: string; path?: string } = findFocusedRoute(state)!;
    // Otherwise the browser's address would repeat the whole link, with all its parameters.
    if (front.name !== GlobalModalRoutes.NotFound) delete front.path;
    return state;
  } catch {
    return { routes: [{ name: TabRoutes.Root }, { name: GlobalModalRoutes.NotFound, path }] };
  }
}

/** The linking configuration of the logged-in app. It also keeps the browser's address up to date. */
export const linking: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: [],
  config: config as never,
  getStateFromPath: stateOf,
  getPathFromState: addressOf,
};
