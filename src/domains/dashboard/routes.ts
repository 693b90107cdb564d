import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { OutstandingBalance } from '@/domains/bills';
import { DirectDebitNavigationStack } from './direct-debit/DirectDebitNavigationStack';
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
    get component() {
      return DashboardContent;
    },
    link: 'dashboard',
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.DirectDebitModal,
    get component() {
      return DirectDebitNavigationStack;
    },
    link: 'billing/direct-debit',
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.OutstandingBalance,
    get component() {
      return OutstandingBalance;
    },
    link: 'account/outstanding-balance',
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.HomeInsuranceRenewalDate,
    get component() {
      return NotBuiltScreen;
    },
    link: 'account/home-insurance-renewal-date',
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.HomeInsuranceQuote,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.MovingHome,
    get component() {
      return MovingHome;
    },
    stack: TabRoutes.Home,
  },
  {
    name: DashboardRoutes.UpgradeSIM,
    get component() {
      return ManageMobileScreen;
    },
    link: 'account/upgrade-sim',
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.FixedLineEquipmentUpgrade,
    get component() {
      return FixedLineEquipmentUpgradeScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.NotificationCenter,
    get component() {
      return NotificationCentre;
    },
    link: 'notification-center',
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DashboardFeedback,
    get component() {
      return DashboardFeedback;
    },
    options: { presentation: 'modal' },
  },
];

export const IncentivesNavigation: RouteEntry[] = [
  {
    name: IncentivesRoutes.ReferAFriend,
    get component() {
      return ReferAFriend;
    },
    link: 'incentives/refer-a-friend',
    stack: TabRoutes.Home,
  },
  {
    name: IncentivesRoutes.ReferAFriendTnC,
    get component() {
      return ReferAFriendTnC;
    },
    link: 'incentives/refer-a-friend/terms-and-conditions',
    stack: TabRoutes.Home,
  },
];

export const ServicesNavigation: RouteEntry[] = [
  {
    name: ServicesRoutes.ServicesList,
    get component() {
      return ServicesScreen;
    },
    stack: TabRoutes.Services,
  },
];

export const MobileServicesNavigation: RouteEntry[] = [
  {
    name: MobileRoutes.List,
    get component() {
      return MobileScreen;
    },
    link: 'mobile',
    stack: TabRoutes.Services,
  },
];
