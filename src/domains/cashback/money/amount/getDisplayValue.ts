import { formatThousands } from '@/components/formatters';

/** Formats the text of a field for pounds: thousands separators, one decimal point and at most two decimals. */
export function getDisplayValue(text: string) {
  if (text === '') return '';
  const [amount = ''] = /^\d*(\.\d{0,2})?/.exec(text.replace(/^[^\d.]+|,/g, ''))!;
  return formatThousands(`0${amount}`.replace(/^0+(?=\d)/, ''));
}
