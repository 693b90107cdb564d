export { AmountField, readAmount, useAmountEntry } from './AmountField';
export { CardPicker } from './CardPicker';
export { sayPaymentUnconfirmed } from './paymentDialogs';
export { once } from './once';
export { describeCard, isExpired, toExpiryDate, useCardChoice, type PaymentCard } from './paymentCard';
export { isClosed, isLeft, useBankPage, type Bank, type BankPage } from './useBankPage';
export { usePayButton } from './usePayButton';
