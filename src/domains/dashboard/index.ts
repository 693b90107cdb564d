export { useMessagingCustomer } from './cards/useMessagingCustomer';
export { DashboardRoutes, IncentivesRoutes, MobileRoutes, ServicesRoutes } from './routeNames';
export {
  DashboardNavigation,
  DirectDebitNavigation,
  IncentivesNavigation,
  MobileServicesNavigation,
  ServicesNavigation,
} from './routes';
