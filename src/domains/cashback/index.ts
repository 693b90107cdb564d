export { ActivityGate } from './phone-wallets/google-activation/ActivityGate';
export { CashbackRoutes } from './routeNames';
export { CashbackNavigation } from './routes';
