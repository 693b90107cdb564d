import { TabRoutes, type TabName } from './names';

type Places = {
  /** The stacks that show a route. A few routes exist in two tabs. */
  stacksOf: ReadonlyMap<string, readonly TabRoutes[]>;
  /** The routes that a link from outside may open, each with the parameters that the link may set. */
  linked: ReadonlyMap<string, readonly string[]>;
  firstScreenOf: Readonly<Record<TabName, string>>;
};

let findPlaces: (() => Places) | undefined;
let found: Places | undefined;

/** The shell has all route lists, and tells here how to find where each route lives. The first move asks for it. */
export const setPlaces = (find: () => Places) => {
  findPlaces = find;
};

const places = () => (found ??= findPlaces?.());

/** The tab that shows a route, preferably the current one. Undefined for a route in front of the tabs. */
export function tabOf(route: string, current?: string): TabName | undefined {
  const stacks = places()?.stacksOf.get(route) ?? [];
  const stack = stacks.find((candidate) => candidate === current) ?? stacks[0];
  return stack === undefined || stack === TabRoutes.Root ? undefined : stack;
}

export const firstScreenOf = (tab: TabName) => places()!.firstScreenOf[tab];

export const isLinked = (route: string) => places()?.linked.has(route) ?? false;

/**
 * Drops the parameters that a link or a help article may not set, such as the result of a payment or the texts of a
 * screen. A parameter that a link gives twice is a list, and is dropped too.
 */
export function keepLinkParams(route: string, params: object) {
  const allowed = places()?.linked.get(route) ?? [];
  return Object.fromEntries(
    Object.entries(params).filter(([name, value]) => allowed.includes(name) && typeof value === 'string'),
  );
}
