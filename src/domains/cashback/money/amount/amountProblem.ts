import { formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';

/** In pence. */
export type Range = { min: number; max: number };

export const isInRange = (text: string, { min, max }: Range) => {
  const pence = formatPoundStringToPence(text);
  return text !== '' && pence >= min && pence <= max;
};

/** What is wrong with an amount that was typed, if anything. An empty one is missing, which needs no words. */
export function getAmountProblem(text: string, { min, max }: Range, name = 'top-up') {
  if (text === '' || isInRange(text, { min, max })) return undefined;
  return formatPoundStringToPence(text) > max
    ? `Maximum ${name} amount is ${formatPenceToPounds(max)}.`
    : `Minimum ${name} amount is ${formatPenceToPounds(min)}.`;
}
