import { TabRoutes, type TabName } from './names';

type Places = {
  /** The stacks in which a route stands: a few names stand in two tabs. */
  stacksOf: ReadonlyMap<string, readonly TabRoutes[]>;
  /** The routes that a link from outside may open. */
  linked: ReadonlySet<string>;
  firstScreenOf: Readonly<Record<TabName, string>>;
};

let places: Places | undefined;

/** The shell, which gathers every route list, says here where each route lives. */
export const setPlaces = (known: Places) => {
  places = known;
};

/** The tab that shows a route (the given one, where the route stands in several), or nothing for a route outside the tabs. */
export function tabOf(route: string, current?: string): TabName | undefined {
  const stacks = places?.stacksOf.get(route) ?? [];
  const stack = stacks.find((candidate) => candidate === current) ?? stacks[0];
  return stack === undefined || stack === TabRoutes.Root ? undefined : stack;
}

export const firstScreenOf = (tab: TabName) => places!.firstScreenOf[tab];

export const isLinked = (route: string) => places?.linked.has(route) ?? false;
