/*
 * Builds the rewards area's part of the navigation table, which the cashback domain spreads into
 * its own list. An entry joins a name from `RewardsRoutes` or `IncentivesRoutes` to a component
 * and, where it has one, a link. The placeholders in a link carry the same names as the parameters
 * declared for that route, so a renamed parameter has to change in both places.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { ReferAFriend, ReferAFriendTnC } from '@/domains/dashboard';
import { IncentivesRoutes } from '@/domains/dashboard/routeNames';
import { RewardsRoutes } from './routeNames';
import { Insights } from './insights/Insights';
import { Magic } from './prize-draw/Magic';
import { WinnersModal } from './prize-draw/WinnersModal';
import { OnePercentModal } from './retailers/OnePercentModal';
import { RetailerDetail } from './retailers/RetailerDetail';
import { RetailerError } from './retailers/RetailerError';
import { Retailers } from './retailers/Retailers';
import { RetailersSearch } from './retailers/RetailersSearch';

export const rewardsRoutes: RouteEntry[] = [
  {
    name: RewardsRoutes.Retailers,
    // Because this is a function, the imported screen is read when it is called and not while the
    // table is built, which matters if modules import each other in a circle.
    getComponent: () => Retailers,
    link: 'wallet/:walletId/retailers',
    stack: TabRoutes.Cashback,
  },
  {
    name: RewardsRoutes.RetailersSearch,
    // This path also fits the pattern of `RetailerDetail`, with `search` as the retailer id, so
    // the fixed word has to win when links are matched.
    getComponent: () => RetailersSearch,
    link: 'wallet/:walletId/retailers/search',
    stack: TabRoutes.Cashback,
  },
  {
    name: RewardsRoutes.RetailerDetail,
    getComponent: () => RetailerDetail,
    link: 'wallet/:walletId/retailers/:retailerId',
    stack: TabRoutes.Cashback,
  },
  {
    name: RewardsRoutes.RetailersModal,
    getComponent: () => OnePercentModal,
    options: { presentation: 'modal' },
  },
  {
    name: RewardsRoutes.RetailerError,
    getComponent: () => RetailerError,
    options: { presentation: 'modal' },
  },
  {
    name: RewardsRoutes.Insights,
    getComponent: () => Insights,
    link: 'wallet/:walletId/insights',
    stack: TabRoutes.Cashback,
  },
  {
    name: RewardsRoutes.Magic,
    getComponent: () => Magic,
    link: 'wallet/:walletId/magic',
    stack: TabRoutes.Cashback,
  },
  {
    name: RewardsRoutes.MagicModal,
    getComponent: () => WinnersModal,
    link: 'cashback/wallet/:walletId/magic/:transactionId',
    options: { presentation: 'modal' },
  },
  // The Home tab has these screens too. Here they open in the Cashback tab, so that going back leads to the insights.
  { name: IncentivesRoutes.ReferAFriend, getComponent: () => ReferAFriend, stack: TabRoutes.Cashback },
  { name: IncentivesRoutes.ReferAFriendTnC, getComponent: () => ReferAFriendTnC, stack: TabRoutes.Cashback },
];
