export { billingEvents } from './analytics';
export { OutstandingBalance } from './outstanding-balance/OutstandingBalance';
export { BillsNavigation } from './routes';
