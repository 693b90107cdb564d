/*
 * Puts every validation rule through one table-driven test. Each entry of `cases` pairs a rule
 * with texts it accepts, mapped to the cleaned text the form receives, and with input it refuses.
 * The clock is fixed for all of them, because the expiry date is compared with the current month.
 */
import { z } from 'zod';
import {
  accountNumberValidation,
  cardCVVValidation,
  cardExpiryDateValidation,
  cardNumberValidation,
  directDebitAccountHolderValidation,
  directDebitAccountNumberValidation,
  directDebitAccountSortCodeValidation,
  emailValidation,
  landlineNumberValidation,
  mobileNumberValidation,
} from './index';

/** Each rule with what it lets through, and how the form receives it; and with what it refuses. */
type Case = { rule: typeof emailValidation; valid: Record<string, string>; invalid: unknown[] };

/**
 * Many refused inputs miss by one detail. "4242 4242 4242 4243" has a valid length, but its Luhn
 * sum is 81 instead of 80. "12/26" counts as month 24323, one before the 24324 of "01/27", which
 * is still accepted during its own month. "+33 612345678" keeps its prefix, since only 44 is
 * turned into a leading 0. `undefined` stands for a field that was never filled in.
 */
const cases: Record<string, Case> = {
  'account number': {
    rule: accountNumberValidation,
    valid: { '40071234': '40071234', ' 4007 1234 ': '40071234' },
    invalid: ['', '4007123', '400712345', '4007123a', undefined],
  },
  email: {
    rule: emailValidation,
    valid: {
      'name@example.com ': 'name@example.com',
      "Ann.O'Neil+bills@mail.example.co.uk": "Ann.O'Neil+bills@mail.example.co.uk",
    },
    invalid: [
      '',
      'name',
      'name@example',
      'a b@example.com',
      'a@b@example.com',
      'a..b@example.com',
      'a@-b.com',
    ],
  },
  mobile: {
    rule: mobileNumberValidation,
    valid: {
      '07700900123': '07700900123',
      ' 07700 900 123 ': '07700900123',
      '+44 7700 900123': '07700900123',
      '+44 (0)7700 900123': '07700900123',
      '00447700900123': '07700900123',
      '07624 900123': '07624900123',
    },
    invalid: ['', '0770090012', '077009001234', '02079460123', '07000900123', '+33 612345678', '7700900123'],
  },
  landline: {
    rule: landlineNumberValidation,
    valid: {
      '020 7946 0123 ': '02079460123',
      '+442079460123': '02079460123',
      '01204 12345': '0120412345',
      '01632-960123': '01632960123',
    },
    invalid: ['', '07700900123', '0207946012', '020794601234', '09012345678'],
  },
  'account holder': {
    rule: directDebitAccountHolderValidation,
    valid: { ' Siân & Zoë O’Neil ': 'Siân & Zoë O’Neil' },
    invalid: ['', '  ', '12345678'],
  },
  'bank account': {
    rule: directDebitAccountNumberValidation,
    valid: { '12345678': '12345678' },
    invalid: ['', '1234567', '123456789'],
  },
  'sort code': {
    rule: directDebitAccountSortCodeValidation,
    valid: { '123456': '123456', '12-34-56': '123456' },
    invalid: ['', '12345', '1234567'],
  },
  'card number': {
    rule: cardNumberValidation,
    valid: { '4242 4242 4242 4242': '4242424242424242', '5555-5555-5555-4444': '5555555555554444' },
    invalid: ['', '4242 4242 4242 4243', '4242'],
  },
  'expiry date': {
    rule: cardExpiryDateValidation,
    valid: { '04/30': '04/30', ' 01 / 27': '01/27' },
    invalid: ['', '13/30', '4/30', '12/26', '01/20'],
  },
  'security code': {
    rule: cardCVVValidation,
    valid: { '012': '012' },
    invalid: ['', '12', '1234'],
  },
};

// A new year in the UK, and the old one on the phone.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-01T00:30:00Z') }));
// Gives the real clock back after each case, and `beforeEach` sets the fixed time again for the
// next.
afterEach(() => jest.useRealTimers());

test.each(Object.entries(cases))('%s', (_, { rule, valid, invalid }) => {
  // Wraps the rule in an object, so it is tested as a field of a form, including one whose value
  // is `undefined`.
  const form = z.object({ field: rule });
  for (const [typed, field] of Object.entries(valid)) {
    // The typed text stands on both sides so that a failure names the input. If the rule refuses
    // it, `data` is undefined and the comparison fails.
    expect([typed, form.safeParse({ field: typed }).data]).toEqual([typed, { field }]);
  }
  for (const field of invalid) {
    // Stays undefined when the input is wrongly accepted, which then fails the comparison below.
    const messages = form.safeParse({ field }).error?.issues.map(({ message }) => message);
    // The array has one element, so exactly one message may appear. That holds for `undefined`
    // too: `z.string` reports the rule's own message, and the later check doesn't add a second.
    expect([field, messages]).toEqual([field, [expect.stringMatching(/^Enter /)]]);
  }
});
