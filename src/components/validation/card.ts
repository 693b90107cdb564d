import { monthCount } from '@/components/formatters';
import { textRule, withoutBlanks, withoutSeparators } from './textRule';

// These rules wait for a card form of the app's own. Until then, cards are entered on the vendor's page (`card-page`).

/** Checks the last digit of a card number, which follows from the others (Luhn algorithm). */
function hasValidCheckDigit(number: string) {
  const digits = [...number].toReversed().map(Number);
  const sum = digits.reduce((total, digit, place) => {
    const counted = place % 2 ? digit * 2 : digit;
    return total + (counted > 9 ? counted - 9 : counted);
  }, 0);
  return sum % 10 === 0;
}

export const cardNumberValidation = textRule(
  withoutSeparators,
  (number) => /^\d{13,19}$/.test(number) && hasValidCheckDigit(number),
  'Enter the long number on your card',
);

/** A card is valid until the end of its last month. */
function isInFuture(expiry: string) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d{2})$/.exec(expiry) ?? [];
  return year !== undefined && (2000 + Number(year)) * 12 + Number(month) - 1 >= monthCount();
}

export const cardExpiryDateValidation = textRule(
  withoutBlanks,
  isInFuture,
  'Enter a date in the future, like 04/30',
);

export const cardCVVValidation = textRule(
  withoutBlanks,
  (code) => /^\d{3}$/.test(code),
  'Enter the 3 digits on the back of your card',
);
