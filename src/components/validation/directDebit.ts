/*
 * Cleans and checks the three bank details of a direct debit; both numbers stay text, which keeps
 * leading zeros.
 */
import { textRule, withoutSeparators } from './textRule';

/**
 * One letter of any script is enough, so "Siân & Zoë" passes and "12345678" doesn't.
 */
export const directDebitAccountHolderValidation = textRule(
  (name) => name.trim(),
  (name) => /\p{L}/u.test(name),
  'Enter the name on your bank account',
);

export const directDebitAccountNumberValidation = textRule(
  withoutSeparators,
  (number) => /^\d{8}$/.test(number),
  'Enter your 8-digit account number',
);

export const directDebitAccountSortCodeValidation = textRule(
  withoutSeparators,
  (sortCode) => /^\d{6}$/.test(sortCode),
  'Enter your 6-digit sort code',
);
