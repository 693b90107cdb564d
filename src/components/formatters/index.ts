export { formatShortDate, formatUkDate } from './formatUkDate';
export {
  convertPenceToPounds,
  formatNumberToPounds,
  formatPenceToPounds,
  formatPoundStringToPence,
  formatPoundStringToPenceWithNegative,
  preparePenceInputFromPounds,
} from './money';
export { dayCount, getMonthString, getNextMonthString, monthCount, secondsOfDate, ukDay } from './ukDays';
export { formatSortCode, formatThousands, getAmountOnly, removeNotNumbers } from './formatText';
