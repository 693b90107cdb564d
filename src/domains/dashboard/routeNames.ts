/*
 * Names the routes of this domain in four groups, shared by the route tables and the code that
 * navigates. No screen is imported here, so a module can refer to a route without loading its
 * component.
 */
import { route } from '@/core/navigation/route';

export const DashboardRoutes = {
  Root: route('Dashboard'),
  OutstandingBalance: route('DashboardOutstandingBalance'),
  HomeInsuranceRenewalDate: route('DashboardHomeInsuranceRenewalDate'),
  HomeInsuranceQuote: route('HomeInsuranceQuote'),
  MovingHome: route('MovingHome'),
  UpgradeSIM: route('DashboardUpgradeSIM'),
  FixedLineEquipmentUpgrade: route('DashboardFixedLineEquipmentUpgrade'),
  NotificationCenter: route('NotificationCenter'),
  DashboardFeedback: route('DashboardFeedback'),
  ReferAFriend: route('ReferAFriend'),
};

/**
 * ReferAFriend has the same name in DashboardRoutes, which the quick link uses, so the two must
 * stay equal.
 */
export const IncentivesRoutes = {
  ReferAFriend: route('ReferAFriend'),
  ReferAFriendTnC: route('ReferAFriendTnC'),
};

export const MobileRoutes = {
  List: route('Mobiles'),
};

export const ServicesRoutes = {
  ServicesList: route('ServicesList'),
};
