import { BrowserRoutes, GlobalModalRoutes, TabRoutes } from '@/core/navigation';
import { LoggedOutRoutes } from '@/core/session/routeNames';
import { SettingsRoutes } from '@/domains/settings/routeNames';
import { namespaceMap } from './crash/namespace';
import { firstScreens, routes } from './routes';

const stacks = Object.values(TabRoutes);
const tabPaths: Record<TabRoutes, string> = {
  Root: '/',
  Home: '/home/',
  Services: '/services/',
  Cashback: '/cashback/',
  Support: '/support/',
  More: '/',
};

const repeated = (texts: string[]) => texts.filter((text, index) => texts.indexOf(text) !== index);

test('each stack shows all of its routes', () => {
  const counts = Object.fromEntries(stacks.map((stack) => [stack, routes[stack].length]));
  expect(counts).toEqual({ Root: 62, Home: 9, Services: 30, Cashback: 50, Support: 32, More: 11 });
});

test('each route is in one stack, except for a quote and the referral, which two tabs show', () => {
  expect(repeated(stacks.flatMap((stack) => routes[stack].map(({ name }) => name)))).toEqual([
    'HomeInsuranceQuote',
    'ReferAFriend',
    'ReferAFriendTnC',
  ]);
});

test('no two routes have the same link', () => {
  const paths = stacks.flatMap((stack) =>
    routes[stack].flatMap(({ link }) =>
      link ? [`${tabPaths[stack]}${link}`.replace(/:[^/]+/g, ':parameter')] : [],
    ),
  );
  expect(paths).toContain('/cashback/wallet/:parameter/retailers/search');
  expect(repeated(paths)).toEqual([]);
});

test.each(Object.entries(firstScreens))(
  'the first screen of the tab %s is one of its routes',
  (tab, first) => {
    expect(routes[tab as TabRoutes].map(({ name }) => name)).toContain(first);
  },
);

test('every route name has a screen', () => {
  const shown = new Set(stacks.flatMap((stack) => routes[stack].map(({ name }) => name)));
  const tables = [...Object.values(namespaceMap).flat(), SettingsRoutes, BrowserRoutes, GlobalModalRoutes];
  const loggedOut: string[] = Object.values(LoggedOutRoutes);
  const names = tables.flatMap((table) => Object.values(table)).filter((name) => !loggedOut.includes(name));
  expect(names.filter((name) => !shown.has(name))).toEqual([]);
});
