export { sayUnconfirmed } from './dialogs';
export { useAction } from './useAction';
