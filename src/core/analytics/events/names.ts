/** Turns "bill_pdf_viewed" into "BillPdfViewed". */
export type Pascal<Name extends string> = Name extends `${infer Word}_${infer Rest}`
  ? `${Capitalize<Word>}${Pascal<Rest>}`
  : Capitalize<Name>;

export const pascal = (name: string) =>
  name.replace(/(?:^|_)([a-z0-9])/g, (_, letter: string) => letter.toUpperCase());

export const camel = (name: string) => name[0] + pascal(name).slice(1);
