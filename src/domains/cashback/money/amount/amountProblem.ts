import { formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';

/** The limits of an amount, in pence. */
export type Range = { min: number; max: number };

export const isInRange = (text: string, { min, max }: Range) => {
  const pence = formatPoundStringToPence(text);
  return text !== '' && pence >= min && pence <= max;
};

/** The error message for a typed amount. An empty field has none. */
export function getAmountProblem(text: string, { min, max }: Range, name = 'top-up') {
  if (text === '' || isInRange(text, { min, max })) return undefined;
  return formatPoundStringToPence(text) > max
    ? `Maximum ${name} amount is ${formatPenceToPounds(max)}.`
    : `Minimum ${name} amount is ${formatPenceToPounds(min)}.`;
}
