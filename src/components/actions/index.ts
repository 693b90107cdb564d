export { defineAction, tellIfOffline, type Action } from './action';
export { getGqlError } from './getGqlError';
export { sayUnconfirmed, tellFailure, tellOutcome } from './tellFailure';
export { useAction, useJustSaved } from './useAction';
