import { formatThousands } from '@/components/formatters';

/** What a field for pounds makes of an entry: thousands in groups, one point, two decimals, and nothing else. */
export function getDisplayValue(text = '') {
  if (text === '') return '';
  // The keyboard of a phone that isn't set to English has a comma for the point.
  const typed = text.replace(/,$/, '.').replace(/^[^\d.]+|,/g, '');
  const [amount = ''] = /^\d*(\.\d{0,2})?/.exec(typed)!;
  return formatThousands(`0${amount}`.replace(/^0+(?=\d)/, ''));
}

/** The same for what becomes of an amount. Where that had no thousands, 12,50 has a comma for the point. */
export const editDisplayValue = (before: string, text: string) =>
  getDisplayValue(before.includes(',') ? text : text.replace(/,(?=\d{1,2}$)/, '.'));
