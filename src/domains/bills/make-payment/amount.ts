import { formatPoundStringToPence } from '@/components/formatters';

/** Limits of a payment, in pence. */
const LEAST = 500;
const MOST = 200_000;

/** Keeps digits, points and commas while the customer types. `readAmount` reads the commas afterwards. */
export const cleanAmount = (text: string) => text.replace(/[^\d.,]/g, '');

/** Drops the commas of thousands. In 12,50 the comma is a decimal point, since a German keypad has no other. */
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
