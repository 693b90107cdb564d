export { defineAction, type Action } from './action';
export { definePayment, once, type Payment } from './payment';
export { defineLedger, openPaymentsAtom } from './ledger';
