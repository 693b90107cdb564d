import { formatThousands } from '@/components/formatters';

/** What a field for pounds makes of an entry: thousands in groups, one point, two decimals, and nothing else. */
export function getDisplayValue(text = '') {
  if (text === '') return '';
  const [amount = ''] = /^\d*(\.\d{0,2})?/.exec(text.replace(/^[^\d.]+|,/g, ''))!;
  return formatThousands(`0${amount}`.replace(/^0+(?=\d)/, ''));
}
