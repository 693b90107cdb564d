import { formatThousands } from '@/components/formatters';

/** What a field for pounds makes of an entry: thousands in groups, one point, two decimals, and nothing else. */
export function getDisplayValue(text = '') {
  if (text === '') return '';
  // The keyboard of a phone that isn't set to English has a comma for the point.
  const typed = text.replace(/,$/, '.').replace(/^[^\d.]+|,/g, '');
  const [amount = ''] = /^\d*(\.\d{0,2})?/.exec(typed)!;
  return formatThousands(`0${amount}`.replace(/^0+(?=\d)/, ''));
}
