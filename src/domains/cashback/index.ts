export { ActivityGate } from './phone-wallets';
export { CashbackRoutes } from './routeNames';
export { CashbackNavigation } from './routes';
