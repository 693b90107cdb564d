export { BillsRoutes } from './routeNames';
export { BillsNavigation } from './routes';
