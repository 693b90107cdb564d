export { AmountField, readAmount, useAmountEntry } from './AmountField';
export { CardPicker } from './CardPicker';
export { describeCard, isExpired, toExpiryDate, useCardChoice, type PaymentCard } from './paymentCard';
export { definePayments, usePayButton } from './payments';
export { useBankPage, type Bank, type BankPage } from './useBankPage';
