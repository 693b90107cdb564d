export { usePrepareHome } from './home/usePrepareHome';
export { DashboardRoutes, IncentivesRoutes, MobileRoutes, ServicesRoutes } from './routeNames';
export {
  DashboardNavigation,
  DirectDebitNavigation,
  IncentivesNavigation,
  MobileServicesNavigation,
  ServicesNavigation,
} from './routes';
