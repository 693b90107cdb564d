export { sayUnconfirmed, useAction, useJustSaved } from './useAction';
