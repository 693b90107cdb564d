import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { ReferAFriend, ReferAFriendTnC } from '@/domains/dashboard';
import { IncentivesRoutes } from '@/domains/dashboard/routeNames';
import { CashbackRoutes } from '../routeNames';
import { Insights } from './insights/Insights';

export const rewardsRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.Retailers,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/retailers',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.RetailersSearch,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/retailers/search',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.RetailerDetail,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/retailers/:retailerId',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.RetailersModal,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.RetailerError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.Insights,
    getComponent: () => Insights,
    link: 'wallet/:walletId/insights',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Magic,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/magic',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.MagicModal,
    getComponent: () => NotBuiltScreen,
    link: 'cashback/wallet/:walletId/magic/:transactionId',
    options: { presentation: 'modal' },
  },
  // They belong to Home. Here too, the way back leads to the insights.
  { name: IncentivesRoutes.ReferAFriend, getComponent: () => ReferAFriend, stack: TabRoutes.Cashback },
  { name: IncentivesRoutes.ReferAFriendTnC, getComponent: () => ReferAFriendTnC, stack: TabRoutes.Cashback },
];
