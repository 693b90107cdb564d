import { getStateFromPath, type LinkingOptions, type PathConfigMap } from '@react-navigation/native';
import { GlobalModalRoutes, TabRoutes, type RouteEntry, type TabName } from '@/app/navigation';
import { firstScreens, routes } from '../routes';
import { addressOf } from './address';

type Screens = PathConfigMap<Record<string, object | undefined>>;

export const extractLinksByNavigator = (entries: readonly RouteEntry[]): Record<string, string> =>
  Object.fromEntries(entries.flatMap(({ name, link }) => (link === undefined ? [] : [[name, link]])));

/** The paths of the tabs. The links of "More" stand at the top level. */
const tabPaths: Record<TabName, string | undefined> = {
  Home: 'home',
  Services: 'services',
  Cashback: 'cashback',
  Support: 'support',
  More: undefined,
};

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

/** The screens that a path leads to. A path that can't be read leads to "not found", like one that nobody knows. */
export function stateOf(path: string) {
  try {
    return getStateFromPath(path, config);
  } catch {
    return { routes: [{ name: TabRoutes.Root }, { name: GlobalModalRoutes.NotFound, path }] };
  }
}

/** Keeps the browser's address in step with the screens. */
export const linking: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: [],
  config: config as never,
  getStateFromPath: stateOf,
  getPathFromState: addressOf,
};
