/** An empty value stands for zeros. */
export const convertFormValueToItemValues = (value: string, places: number) =>
  value ? [...value] : Array.from({ length: places }, () => '0');

export const modifyInputValue = (value: string, index: number, modifiedValue: string) =>
  value.slice(0, index) + modifiedValue + value.slice(index + modifiedValue.length);

/** Drops the spaces, hyphens and other characters that a customer may type or paste. */
export const readDigits = (text: string) => text.replace(/\D/g, '');
