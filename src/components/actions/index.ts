export { defineAction, type Action } from './action';
export { getGqlError } from './getGqlError';
export { sayUnconfirmed, tellFailure } from './tellFailure';
export { tellIfOffline } from './tellIfOffline';
export { useAction, useJustSaved } from './useAction';
