import { parsePhoneNumberFromString } from 'libphonenumber-js';

/** A phone number as it is written in its own country, or null where none can be read. A bare number is a UK one. */
export const formatPhoneNumber = (number: unknown): string | null =>
  parsePhoneNumberFromString(String(number ?? ''), 'GB')?.formatNational() ?? null;

/** Whether a text is one phone number of a length that its country has. */
export const isValidPhoneNumber = (number: string): boolean =>
  parsePhoneNumberFromString(number.trim(), { defaultCountry: 'GB', extract: false })?.isPossible() ?? false;
