/*
 * Collects the route entries of the domains and of the shell in one list and sorts them, while the
 * module loads, into the stacks that show them. An entry chooses its stack itself; the domain it
 * comes from plays no part. Beside that table stand the screen that each tab starts with and the
 * path prefix of its links. These records are typed by tab, so a new tab doesn't compile until it
 * has a value in both.
 */
import { BrowserModalsNavigation } from '@/shell/browser/routes';
import { TabRoutes, type RouteEntry, type TabName } from '@/core/navigation';
import { BillsNavigation } from '@/domains/bills';
import { BroadbandNavigation, FixedLineServicesNavigation } from '@/domains/broadband';
import { CashbackNavigation, CashbackRoutes } from '@/domains/cashback';
import {
  DashboardNavigation,
  DashboardRoutes,
  IncentivesNavigation,
  MobileServicesNavigation,
  ServicesNavigation,
  ServicesRoutes,
} from '@/domains/dashboard';
import { EnergyNavigation } from '@/domains/energy';
import { InsuranceServicesNavigation } from '@/domains/insurance';
import { SetingsNavigation, SettingsRoutes } from '@/domains/settings';
import { SupportNavigation, SupportRoutes } from '@/domains/support';
import { AccountNavigation, DefaultNavigation, LoggedInAuthNavigation } from './ownRoutes';

const entries: RouteEntry[] = [
  ...AccountNavigation,
  ...LoggedInAuthNavigation,
  ...BillsNavigation,
  ...BroadbandNavigation,
  ...CashbackNavigation,
  ...DashboardNavigation,
  ...DefaultNavigation,
  ...EnergyNavigation,
  ...FixedLineServicesNavigation,
  ...IncentivesNavigation,
  ...InsuranceServicesNavigation,
  ...MobileServicesNavigation,
  ...ServicesNavigation,
  ...SetingsNavigation,
  ...SupportNavigation,
  ...BrowserModalsNavigation,
];

/** All routes of the logged-in app, by the stack that shows them. */
export const routes: Record<TabRoutes, RouteEntry[]> = {
  Root: [],
  Home: [],
  Services: [],
  Cashback: [],
  Support: [],
  More: [],
};
// An entry without a `stack` goes to the root stack. Pushing keeps the order of `entries` within
// each stack. The arrays above have to exist first, since a push to a missing one would throw as
// the module loads.
for (const entry of entries) routes[entry.stack ?? TabRoutes.Root].push(entry);

export const firstScreens: Record<TabName, string> = {
  Home: DashboardRoutes.Root,
  Services: ServicesRoutes.ServicesList,
  Cashback: CashbackRoutes.Dashboard,
  Support: SupportRoutes.Root,
  More: SettingsRoutes.Root,
};

/** The first part of a link's path, by tab. Links of "More" have none. */
export const tabPaths: Record<TabName, string | undefined> = {
  Home: 'home',
  Services: 'services',
  Cashback: 'cashback',
  Support: 'support',
  More: undefined,
};
