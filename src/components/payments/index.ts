export { askToPayAgain, askToStop, sayUnconfirmed } from './dialogs';
export { once } from './once';
export { unconfirmedPayments } from './unconfirmedPayments';
export { useHeldRequest } from './useHeldRequest';
export { usePaymentAttempt } from './usePaymentAttempt';
