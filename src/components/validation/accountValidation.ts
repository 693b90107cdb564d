/*
 * Cleans and checks a customer's account number and email address; the patterns see the text only
 * after `textRule` has cleaned it.
 */
import { textRule, withoutBlanks } from './textRule';

/** The customer's account number, as printed on bills. */
export const accountNumberValidation = textRule(
  withoutBlanks,
  (number) => /^\d{8}$/.test(number),
  'Enter your 8-digit account number',
);

/**
 * Each part of the domain begins and ends with a letter or digit, so `a@-b.com` fails, and at
 * least one dot is required.
 */
const EMAIL = /^[^\s@<>(),;:"[\]\\]+@([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z][a-z\d-]*[a-z\d]$/i;

export const emailValidation = textRule(
  (email) => email.trim(),
  (email) => email.length <= 254 && EMAIL.test(email) && !/^\.|\.\.|\.@/.test(email),
  'Enter an email address, like name@example.com',
);
