export { PrepareHome } from './home/PrepareHome';
export { DashboardRoutes, IncentivesRoutes, MobileRoutes, ServicesRoutes } from './routeNames';
export {
  DashboardNavigation,
  DirectDebitNavigation,
  IncentivesNavigation,
  MobileServicesNavigation,
  ServicesNavigation,
} from './routes';
