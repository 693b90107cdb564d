export { sayUnconfirmed } from './dialogs';
export { useAction } from './useAction';
export { useJustSaved } from './useJustSaved';
