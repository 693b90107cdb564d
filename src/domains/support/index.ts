export { SupportRoutes } from './routeNames';
export { SupportNavigation } from './routes';
