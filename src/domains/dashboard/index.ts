export { PrepareHome } from './home/PrepareHome';
export { ReferAFriend } from './refer/ReferAFriend';
export { ReferAFriendTnC } from './refer/ReferAFriendTnC';
export { useReferralCodeQuery } from './refer/refer.generated';
export { DashboardRoutes, ServicesRoutes } from './routeNames';
export {
  DashboardNavigation,
  IncentivesNavigation,
  MobileServicesNavigation,
  ServicesNavigation,
} from './routes';
