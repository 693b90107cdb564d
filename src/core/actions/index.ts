export { defineAction, type Action, type ActionState } from './action';
export { definePayment, type Payment } from './payment';
export { defineLedger, openPaymentsAtom } from './ledger';
