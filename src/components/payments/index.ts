export { askToPayAgain, askToStop, sayUnconfirmed } from './dialogs';
export { once } from './once';
export { throwUnknownBalance } from './throwUnknownBalance';
export { isClosed, isLeft, useBankPage, type AskBank, type BankPage } from './useBankPage';
