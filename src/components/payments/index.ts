export { AmountField, readAmount, useAmountEntry } from './AmountField';
export { CardPicker } from './CardPicker';
export { describeCard, isExpired, toExpiryDate, useCardChoice, type PaymentCard } from './paymentCard';
export { isClosed, isLeft, useBankPage, type Bank, type BankPage } from './useBankPage';
export { sayPaymentUnconfirmed, usePayButton } from './usePayButton';
