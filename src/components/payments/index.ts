export { AmountField, readAmount, useAmountEntry } from './AmountField';
export { CardPicker } from './CardPicker';
export { askToPayAgain, askToStop, sayUnconfirmed } from './dialogs';
export { once } from './once';
export { describeCard, isExpired, toExpiryDate, useCardChoice, type PaymentCard } from './paymentCard';
export { throwUnknownBalance } from './throwUnknownBalance';
export { isClosed, isLeft, useBankPage, type AskBank, type BankPage } from './useBankPage';
