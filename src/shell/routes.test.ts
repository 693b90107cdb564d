/*
 * Checks the route lists against each other and against the tables of route names, without
 * rendering a screen. Several tests collect the offending names or paths and expect an empty list,
 * so a failure shows which route is wrong.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { BrowserRoutes, GlobalModalRoutes, TabRoutes, type RouteEntry } from '@/core/navigation';
import { LoggedOutRoutes } from '@/core/session/routeNames';
import { firstScreens, routes } from './routes';

const stacks = Object.values(TabRoutes);
/**
 * Root and More add no segment of their own, so their links share one space and can clash.
 */
const tabPaths: Record<TabRoutes, string> = {
  Root: '/',
  Home: '/home/',
  Services: '/services/',
  Cashback: '/cashback/',
  Support: '/support/',
  More: '/',
};

/**
 * Gives the second and later copies of a text: `['a', 'b', 'a']` gives `['a']`.
 */
const repeated = (texts: string[]) => texts.filter((text, index) => texts.indexOf(text) !== index);

test('screens outside the tabs open in front of them', () => {
  const isOver = ({ options }: RouteEntry) => options !== undefined && 'presentation' in options;
  // Catches both mistakes: a Root route without a `presentation`, and a tab's route with one.
  const misplaced = stacks.flatMap((stack) =>
    routes[stack].filter((route) => isOver(route) !== (stack === TabRoutes.Root)),
  );
  expect(misplaced.map(({ name }) => name)).toEqual([]);
});

test('each route is in one stack, except for a Direct Debit, a quote and the referral, which two tabs show', () => {
  // A name that stands here once is in exactly two places; a third would repeat it.
  expect(repeated(stacks.flatMap((stack) => routes[stack].map(({ name }) => name)))).toEqual([
    'HomeInsuranceQuote',
    'ReferAFriend',
    'ReferAFriendTnC',
    'DashboardDirectDebitModal',
  ]);
});

/**
 * Names of parameters don't tell links apart, so each becomes `:parameter`. In Cashback both
 * `wallet/:id` and `wallet/:walletId` give `/cashback/wallet/:parameter` and count as the same
 * link.
 */
const paths = stacks.flatMap((stack) =>
  routes[stack].flatMap(({ link }) =>
    link ? [`${tabPaths[stack]}${link}`.replace(/:[^/]+/g, ':parameter')] : [],
  ),
);

test('no two routes have the same link', () => {
  expect(paths).toContain('/cashback/wallet/:parameter/retailers/search');
  expect(repeated(paths)).toEqual([]);
});

test('no link leads to a page of the sandbox, which would open in a browser instead', () => {
  // `:parameter` is in the pattern because a link that starts with a parameter would match those
  // pages too.
  expect(paths.filter((path) => /^\/(servers|sandbox|:parameter)(\/|$)/.test(path))).toEqual([]);
});

test.each(Object.entries(firstScreens))(
  'the first screen of the tab %s is one of its routes',
  (tab, first) => {
    expect(routes[tab as TabRoutes].map(({ name }) => name)).toContain(first);
  },
);

test('every route name has a screen', () => {
  const shown = new Set(stacks.flatMap((stack) => routes[stack].map(({ name }) => name)));
  const source = join(__dirname, '../..');
  // Finds the tables by file name, so a new `routeNames.ts` is checked without a change here. The
  // two tables added at the end come from `core/navigation`.
  const tables = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('routeNames.ts'))
    .flatMap((file) => Object.values(jest.requireActual<Record<string, object>>(join(source, file))))
    .concat(BrowserRoutes, GlobalModalRoutes);
  const loggedOut: string[] = Object.values(LoggedOutRoutes);
  // Routes for logged-out customers needn't be in these lists.
  const names = tables.flatMap((table) => Object.values(table)).filter((name) => !loggedOut.includes(name));
  expect(names.filter((name) => !shown.has(name))).toEqual([]);
});
