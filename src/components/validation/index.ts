export { accountNumberValidation, emailValidation } from './account';
export { cardCVVValidation, cardExpiryDateValidation, cardNumberValidation } from './card';
export {
  directDebitAccountHolderValidation,
  directDebitAccountNumberValidation,
  directDebitAccountSortCodeValidation,
} from './directDebit';
export { landlineNumberValidation, mobileNumberValidation } from './phone';
