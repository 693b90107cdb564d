import { formatPoundStringToPence } from '@/components/formatters';

/** Limits of a payment, in pence. */
const LEAST = 500;
const MOST = 200_000;

/** The error message for an amount, if it has an error. The amount is undefined until there is one. */
export function getAmountProblem(amount: string | undefined) {
  if (amount === undefined) return 'Please enter the amount';
  const pence = formatPoundStringToPence(amount);
  if (amount === '' || Number.isNaN(pence)) return 'Please enter valid amount';
  if (pence < LEAST) return 'Please enter amount greater than £5';
  if (pence > MOST) return 'Please enter amount lower than £2000';
  return undefined;
}
