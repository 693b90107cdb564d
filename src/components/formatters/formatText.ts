type Value = string | number | null;

const toText = (value?: Value) => String(value ?? '');

export const removeNotNumbers = (value?: Value) => toText(value).replace(/[^0-9]/g, '');

export const removeDashes = (text?: string | null) => toText(text).replaceAll('-', '');

/** The digits and points of an amount as it was typed. */
export const getAmountOnly = (value?: Value) => toText(value).replace(/[^0-9.]/g, '');

/** Puts the separator between the thousands of every number in a text. Decimals stay as they are. */
export const formatThousands = (value?: Value, separator = ',') =>
  toText(value).replace(/(?<!\.\d*)(?<=\d)(?=(?:\d{3})+(?!\d))/g, () => separator);

/** Cuts a text without its dashes into pieces and drops what is left over. */
export const splitStringIntoChunks = (text: string | null | undefined, size: number, maxChunks: number) =>
  Array.from({ length: maxChunks }, (_, index) =>
    removeDashes(text).slice(index * size, (index + 1) * size),
  ).filter(Boolean);

/** 12-34-56, also while it is being typed. */
export const formatSortCode = (text?: string | null) => splitStringIntoChunks(text, 2, 3).join('-');
