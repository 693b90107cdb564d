import { route } from './route';

/** The tabs. "Root" is the route that holds them. As a route's `stack` it means "in front of the tabs". */
export const TabRoutes = {
  Root: 'Root',
  Home: 'Home',
  Services: 'Services',
  Cashback: 'Cashback',
  Support: 'Support',
  More: 'More',
} as const;
export type TabRoutes = (typeof TabRoutes)[keyof typeof TabRoutes];

export type TabName = Exclude<TabRoutes, 'Root'>;

export const GlobalModalRoutes = {
  Loading: route('Loading'),
  NotFound: route('NotFound'),
  NoInternetConnectionScreen: route('NoInternetConnectionScreen'),
};

/** Pages of the public web. */
export const BrowserRoutes = {
  Browser: route<{ uri: string; title?: string }>('Browser'),
};
