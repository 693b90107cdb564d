export {
  convertPenceToPounds,
  formatNumberToPounds,
  formatPenceToPounds,
  formatPoundStringToPence,
  formatPoundStringToPenceWithNegative,
  preparePenceInputFromPounds,
} from './money';
export { getMonthString, getNextMonthString, monthCount, ukDay } from './ukDays';
export {
  formatSortCode,
  formatThousands,
  getAmountOnly,
  removeDashes,
  removeNotNumbers,
  splitStringIntoChunks,
} from './text';
