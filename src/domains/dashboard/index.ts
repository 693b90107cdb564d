export { DirectDebitNavigation } from './direct-debit/routes';
export { PrepareHome } from './home/PrepareHome';
export { DashboardRoutes, IncentivesRoutes, MobileRoutes, ServicesRoutes } from './routeNames';
export {
  DashboardNavigation,
  IncentivesNavigation,
  MobileServicesNavigation,
  ServicesNavigation,
} from './routes';
