import { formatThousands } from '@/components/formatters';

/** Formats the text of a field for pounds: thousands separators, one decimal point and at most two decimals. */
export function getDisplayValue(text = '') {
  if (text === '') return '';
  // The number keys of a phone in another language may have a comma in place of the decimal point.
  const typed = text.replace(/,$/, '.').replace(/^[^\d.]+|,/g, '');
  const [amount = ''] = /^\d*(\.\d{0,2})?/.exec(typed)!;
  return formatThousands(`0${amount}`.replace(/^0+(?=\d)/, ''));
}

/** Formats an edited amount. If it had no thousands separator before, the comma in 12,50 is a decimal point. */
export const editDisplayValue = (before: string, text: string) =>
  getDisplayValue(before.includes(',') ? text : text.replace(/,(?=\d{1,2}$)/, '.'));
