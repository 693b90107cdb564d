/** Turns "bill_pdf_viewed" into "BillPdfViewed". */
export type Pascal<Name extends string> = Name extends `${infer Word}_${infer Rest}`
  ? `${Capitalize<Word>}${Pascal<Rest>}`
  : Capitalize<Name>;

/**
 * Needs a letter in each word: the middle word of "a__b" is empty, so `word[0]` is undefined and
 * this throws.
 */
export function pascal(name: string) {
  let title = '';
  for (const word of name.split('_')) title += word[0]!.toUpperCase() + word.slice(1);
  return title;
}

export const uncapitalize = (text: string) => text[0]!.toLowerCase() + text.slice(1);
