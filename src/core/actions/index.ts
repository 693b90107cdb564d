export { defineAction, type Action } from './action';
export { definePayment, type Payment } from './payment';
export { defineLedger, openPaymentsAtom } from './ledger';
