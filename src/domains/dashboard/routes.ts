/*
 * Declares the screens of the dashboard, the incentives, the services list and mobile as four
 * lists of route entries. An entry ties a name from routeNames to a getter for its component, and
 * may add a link path, a tab's stack and options. Entries with a stack belong to the Home or the
 * Services tab, and those without one are presented as modals. Code that navigates uses the names,
 * while the link paths serve deep links.
 */
import { HomeInsuranceQuoteScreen, HomeInsuranceRenewalDateScreen } from '@/domains/insurance';
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { OutstandingBalance } from '@/domains/bills';
import { DashboardFeedback } from './feedback/DashboardFeedback';
import { DashboardContent } from './home/DashboardContent';
import { NotificationCentre } from './notification-centre/NotificationCentre';
import { ReferAFriend } from './refer/ReferAFriend';
import { ReferAFriendTnC } from './refer/ReferAFriendTnC';
import { DashboardRoutes, IncentivesRoutes, MobileRoutes, ServicesRoutes } from './routeNames';
import { MobileScreen } from './services/MobileScreen';
import { ServicesScreen } from './services/ServicesScreen';
import { FixedLineEquipmentUpgradeScreen } from './web-pages/FixedLineEquipmentUpgradeScreen';
import { ManageMobileScreen } from './web-pages/ManageMobileScreen';
import { MovingHome } from './web-pages/MovingHome';

export const DashboardNavigation: RouteEntry[] = [
  {
    name: DashboardRoutes.Root,
    // The getter delays reading the import until it is called. This keeps loading order from
    // mattering if a screen's module, directly or through others, imports this one.
    getComponent: () => DashboardContent,
    link: 'dashboard',
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.OutstandingBalance,
    getComponent: () => OutstandingBalance,
    link: 'account/outstanding-balance',
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.HomeInsuranceRenewalDate,
    getComponent: () => HomeInsuranceRenewalDateScreen,
    link: 'account/home-insurance-renewal-date',
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.HomeInsuranceQuote,
    // Has no link path, unlike the renewal date above, so it is opened by name.
    getComponent: () => HomeInsuranceQuoteScreen,
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.MovingHome,
    getComponent: () => MovingHome,
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.UpgradeSIM,
    // Has a link path but no stack, as it is a modal and not a page of a tab.
    getComponent: () => ManageMobileScreen,
    link: 'account/upgrade-sim',
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.FixedLineEquipmentUpgrade,
    getComponent: () => FixedLineEquipmentUpgradeScreen,
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.NotificationCenter,
    getComponent: () => NotificationCentre,
    link: 'notification-center',
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DashboardFeedback,
    getComponent: () => DashboardFeedback,
    options: { presentation: 'modal' },
  },
];

export const IncentivesNavigation: RouteEntry[] = [
  {
    name: IncentivesRoutes.ReferAFriend,
    // The component reads no route parameters. A referralCode in a deep link therefore changes
    // nothing, and the link shown still comes from the query.
    getComponent: () => ReferAFriend,
    link: 'incentives/refer-a-friend',
    stack: TabRoutes.Home,
  },
  {
    name: IncentivesRoutes.ReferAFriendTnC,
    // Its path extends that of the referral screen, so the two differ only in the last segment.
    getComponent: () => ReferAFriendTnC,
    link: 'incentives/refer-a-friend/terms-and-conditions',
    stack: TabRoutes.Home,
  },
];

export const ServicesNavigation: RouteEntry[] = [
  {
    name: ServicesRoutes.ServicesList,
    // The first screen of the Services tab, to which going back from a service leads.
    getComponent: () => ServicesScreen,
    stack: TabRoutes.Services,
  },
];

export const MobileServicesNavigation: RouteEntry[] = [
  {
    name: MobileRoutes.List,
    // The path is "mobile", while the route's name is "Mobiles".
    getComponent: () => MobileScreen,
    link: 'mobile',
    stack: TabRoutes.Services,
  },
];
