export { InsuranceRoutes } from './routeNames';
export { InsuranceServicesNavigation } from './routes';
