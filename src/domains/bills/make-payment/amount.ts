import { formatPoundStringToPence } from '@/components/formatters';

/** In pence. */
const LEAST = 500;
const MOST = 200_000;

/** What may stand in the field while the customer types. A comma is judged once they are done. */
export const cleanAmount = (text: string) => text.replace(/[^\d.,]/g, '');

/** 1,234.50 and 1,234 have thousands. A phone that is set to German writes 12,50, for want of a point. */
export function readAmount(text: string) {
  const hasThousands = text.includes('.') || /^\d{1,3}(,\d{3})+$/.test(text);
  return hasThousands ? text.replaceAll(',', '') : text.replace(',', '.');
}

/** What is wrong with an amount, if anything. It is missing until the customer types one. */
export function getAmountProblem(amount: string | undefined) {
  if (amount === undefined) return 'Please enter the amount';
  const pence = formatPoundStringToPence(readAmount(amount));
  if (amount === '' || Number.isNaN(pence)) return 'Please enter valid amount';
  if (pence < LEAST) return 'Please enter amount greater than £5';
  if (pence > MOST) return 'Please enter amount lower than £2000';
  return undefined;
}
