export {
  convertPenceToPounds,
  formatNumberToPounds,
  formatPenceToPounds,
  formatPoundStringToPence,
  formatPoundStringToPenceWithNegative,
  preparePenceInputFromPounds,
} from './money';
export {
  formatSortCode,
  formatThousands,
  getAmountOnly,
  removeDashes,
  removeNotNumbers,
  splitStringIntoChunks,
} from './text';
