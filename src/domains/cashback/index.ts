export { CashbackRoutes } from './routeNames';
export { CashbackNavigation } from './routes';
