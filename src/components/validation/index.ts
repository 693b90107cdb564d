export { accountNumberValidation, emailValidation } from './accountValidation';
export { cardCVVValidation, cardExpiryDateValidation, cardNumberValidation } from './card';
export {
  directDebitAccountHolderValidation,
  directDebitAccountNumberValidation,
  directDebitAccountSortCodeValidation,
} from './directDebit';
export { landlineNumberValidation, mobileNumberValidation } from './phoneValidation';
