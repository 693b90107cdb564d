import { formatThousands, getAmountOnly } from './formatText';

// `toFixed` rounds by the number's exact value and a tie away from zero, which `Math.round` does not.
const round = (value: number, decimals: number) => Number(value.toFixed(decimals)) + 0;

/** Written with digits, one point and a sign, as the API and customers write amounts. */
const PLAIN_NUMBER = /^[\d.+\-\s]*$/;

const toPence = (pounds: number) => round(pounds * 100, 0);

/** For sliders and limits that count in pounds. Show money with `formatPenceToPounds`. */
export const convertPenceToPounds = (pence: number, decimals = 2) => round(pence / 100, decimals);

/** £1,234.50, or "- £1,234.50" for an amount below zero. Not-a-number gives "NaN". */
export function formatNumberToPounds(pounds: number, withSymbol = true, decimals = 2, separator = ',') {
  if (!Number.isFinite(pounds)) return 'NaN';
  const sign = round(pounds, decimals) < 0 ? '- ' : '';
  const amount = formatThousands(Math.abs(pounds).toFixed(decimals), separator);
  return `${sign}${withSymbol ? '£' : ''}${amount}`;
}

export const formatPenceToPounds = (pence: number, withSymbol = true, decimals = 2, separator = ',') =>
  formatNumberToPounds(pence / 100, withSymbol, decimals, separator);

/** The pence of an amount as a customer typed it, never below zero. Unreadable text gives not-a-number. */
export const formatPoundStringToPence = (text?: string | number | null) =>
  toPence(Number(getAmountOnly(text)));

/** The pence of one of the API's pound texts, with its sign. Unreadable text gives not-a-number. */
export const formatPoundStringToPenceWithNegative = (pounds: string | number) =>
  typeof pounds === 'number' || PLAIN_NUMBER.test(pounds) ? toPence(Number(pounds)) : NaN;

export const preparePenceInputFromPounds = (pounds: number) => ({ value: toPence(pounds) });
