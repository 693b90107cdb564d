import { formatPoundStringToPence, getAmountOnly } from '@/components/formatters';

/** In pence. */
const LEAST = 500;
const MOST = 200_000;

/** The digits and points of what was typed. Phones set to other countries have a comma for the point. */
export const cleanAmount = (text: string) =>
  getAmountOnly(text.includes('.') ? text : text.replace(',', '.'));

/** What is wrong with an amount, if anything. It is missing until the customer types one. */
export function getAmountProblem(amount: string | undefined) {
  if (amount === undefined) return 'Please enter the amount';
  const pence = formatPoundStringToPence(amount);
  if (amount === '' || Number.isNaN(pence)) return 'Please enter valid amount';
  if (pence < LEAST) return 'Please enter amount greater than £5';
  if (pence > MOST) return 'Please enter amount lower than £2000';
  return undefined;
}
