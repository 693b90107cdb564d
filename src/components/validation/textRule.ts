import { z } from 'zod';

/** A required text. `clean` removes blanks and separators before the check, and the form receives the result. */
export const textRule = (
  clean: (text: string) => string,
  isValid: (text: string) => boolean,
  message: string,
) => z.string({ error: message }).transform(clean).refine(isValid, { error: message });

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

export const withoutSeparators = (text: string) => text.replace(/[\s-]/g, '');
