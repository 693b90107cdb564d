export { askToStop, sayUnconfirmed } from './dialogs';
export { once } from './once';
export { isClosed, isLeft, useBankPage, type Bank, type BankPage } from './useBankPage';
export { usePayButton } from './usePayButton';
