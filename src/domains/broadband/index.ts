export { BroadbandRoutes, FixedLineRoutes } from './routeNames';
export { BroadbandNavigation, FixedLineServicesNavigation } from './routes';
