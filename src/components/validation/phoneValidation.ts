import { textRule } from './textRule';

/** A UK number as it is dialled at home: 07700900123 for "+44 (0)7700 900 123". */
const toNationalNumber = (number: string) =>
  number.replace(/[\s().-]/g, '').replace(/^(?:\+|00)440?(?=[1-9])/, '0');

/** 070 and 076 are forwarding services and pagers, but 07624 is the Isle of Man. */
const MOBILE = /^07(?:[1-57-9]\d{2}|624)\d{6}$/;

const LANDLINE = /^0(?:1\d{8,9}|[23]\d{9})$/;

export const mobileNumberValidation = textRule(
  toNationalNumber,
  (number) => MOBILE.test(number),
  'Enter a UK mobile number, like 07700 900123',
);

export const landlineNumberValidation = textRule(
  toNationalNumber,
  (number) => LANDLINE.test(number),
  'Enter a UK landline number, like 020 7946 0123',
);
