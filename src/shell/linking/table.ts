import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { GlobalModalRoutes, TabRoutes, type RouteEntry, type TabName } from '@/core/navigation';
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

/** What a navigator takes for the way to a screen further in. A link may only go where its path leads. */
const INSTRUCTIONS = ['screen', 'params', 'initial', 'state', 'path', 'merge', 'pop'];
/** What only the app itself tells its screens: texts that stand there as the supplier's own, and whole objects. */
const OWN_WORDS = ['title', 'desc', 'service', 'card', 'cards', 'paymentPasses'];

function withoutInstructions(path: string) {
  const [pathname, query] = path.split(/\?(.*)/s);
  const given = new URLSearchParams(query);
  for (const name of [...INSTRUCTIONS, ...OWN_WORDS]) given.delete(name);
  // Not every engine knows its size.
  const left = given.toString();
  return left ? `${pathname}?${left}` : pathname!;
}

/** The screens that a path leads to. One that can't be read leads to "not found", like one that nobody knows. */
export function stateOf(path: string): State {
  try {
    // No path at all is the front door.
    const state = getStateFromPath(withoutInstructions(path), config) ?? {
      routes: [{ name: TabRoutes.Root }],
    };
    const front: { name: string; path?: string } = findFocusedRoute(state)!;
    // Otherwise the browser's address would repeat it, with whatever else it has told the screen.
    if (front.name !== GlobalModalRoutes.NotFound) delete front.path;
    return state;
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
