import { formatPoundStringToPence } from '@/components/formatters';

/** Limits of a payment, in pence. */
const LEAST = 500;
const MOST = 200_000;

/** Keeps digits, points and commas while the customer types. `readAmount` reads the commas afterwards. */
export const cleanAmount = (text: string) => text.replace(/[^\d.,]/g, '');

/**
 * Removes the commas of thousands, as in 1,234.50 or 1,234. Other commas are decimal points: a German keypad has only
 * those.
 */
export function readAmount(text: string) {
  const hasThousands = text.includes('.') || /^\d{1,3}(,\d{3})+$/.test(text);
  return hasThousands ? text.replaceAll(',', '') : text.replace(',', '.');
}

/** The error message for an amount, if it has an error. The amount is undefined until there is one. */
export function getAmountProblem(amount: string | undefined) {
  if (amount === undefined) return 'Please enter the amount';
  const pence = formatPoundStringToPence(readAmount(amount));
  if (amount === '' || Number.isNaN(pence)) return 'Please enter valid amount';
  if (pence < LEAST) return 'Please enter amount greater than £5';
  if (pence > MOST) return 'Please enter amount lower than £2000';
  return undefined;
}
