import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import {
  GlobalModalRoutes,
  keepLinkParams,
  TabRoutes,
  type RouteEntry,
  type TabName,
} from '@/core/navigation';
import { firstScreens, routes, tabPaths } from '../routes';
import { addressOf } from './address';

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

/** The navigation state of a path. Unknown and malformed paths lead to "not found". */
export function stateOfPath(path: string): State {
  try {
    // The navigation library would take the fragment for a part of the page's name.
    const page = path.replace(/#.*/s, '');
    // An empty path leads to the first screen.
    const state = getStateFromPath(page, config) ?? { routes: [{ name: TabRoutes.Root }] };
    const front: { name: string; path?: string; params?: object } = findFocusedRoute(state)!;
    if (front.name === GlobalModalRoutes.NotFound) return state;
    // Otherwise the browser's address would repeat the whole link, with all its parameters.
    delete front.path;
    if (front.params) front.params = keepLinkParams(front.name, front.params);
    return state;
  } catch {
    return { routes: [{ name: TabRoutes.Root }, { name: GlobalModalRoutes.NotFound, path }] };
  }
}

/** The linking configuration of the logged-in app. It also keeps the browser's address up to date. */
export const linking: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: [],
  config: config as never,
  getStateFromPath: stateOfPath,
  getPathFromState: addressOf,
};
