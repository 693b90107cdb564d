export { EnergyRoutes } from './routeNames';
export { EnergyNavigation } from './routes';
