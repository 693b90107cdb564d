export { defineAction, type Action, type ActionState } from './action';
export { paymentRecord } from './paymentRecord';
