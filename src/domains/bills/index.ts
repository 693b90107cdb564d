export { billingEvents } from './analytics';
export { OutstandingBalance } from './outstanding-balance/OutstandingBalance';
export { BillsRoutes } from './routeNames';
export { BillsNavigation } from './routes';
