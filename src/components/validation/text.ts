import { z } from 'zod';

/** A required text. The form receives it as `clean` leaves it, whatever blanks and signs were typed. */
export const textRule = (
  clean: (text: string) => string,
  isValid: (text: string) => boolean,
  message: string,
) => z.string({ error: message }).transform(clean).refine(isValid, { error: message });

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

export const withoutSeparators = (text: string) => text.replace(/[\s-]/g, '');
