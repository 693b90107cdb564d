/** Turns "bill_pdf_viewed" into "BillPdfViewed". */
export type Pascal<Name extends string> = Name extends `${infer Word}_${infer Rest}`
  ? `${Capitalize<Word>}${Pascal<Rest>}`
  : Capitalize<Name>;

/**
 * Throws on an empty word, as a leading underscore gives, because that has no first letter.
 */
export const pascal = (name: string) =>
  name
    .split('_')
    .map((word) => word[0]!.toUpperCase() + word.slice(1))
    .join('');

/**
 * Throws on an empty text.
 */
export const uncapitalize = (text: string) => text[0]!.toLowerCase() + text.slice(1);
