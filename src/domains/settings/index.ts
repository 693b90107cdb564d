export { SettingsRoutes } from './routeNames';
export { SetingsNavigation } from './routes';
