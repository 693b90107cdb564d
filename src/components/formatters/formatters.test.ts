/*
 * Pins down how money, sort codes and typed text are converted, with tables of inputs and expected
 * results. Money is checked in both directions: amounts to text, and text to whole pence, where a
 * customer's typing is read leniently and the API's text strictly.
 */
import {
  convertPenceToPounds,
  formatNumberToPounds,
  formatPenceToPounds,
  formatPoundStringToPence,
  formatPoundStringToPenceWithNegative,
  formatSortCode,
  formatThousands,
  getAmountOnly,
  preparePenceInputFromPounds,
  removeNotNumbers,
} from './index';

type Amount = Parameters<typeof formatPenceToPounds>;

// The sign follows the rounded amount, so -49 pence without decimals reads £0. A tie such as 250
// rounds away from zero.
test.each<[Amount, string]>([
  [[123456], '£1,234.56'],
  [[-500], '- £5.00'],
  [[0], '£0.00'],
  [[-0], '£0.00'],
  [[7], '£0.07'],
  [[99_999_999_999], '£999,999,999.99'],
  [[1_234_567_890_123_456], '£12,345,678,901,234.56'],
  [[1999, false], '19.99'],
  [[500, true, 0], '£5'],
  [[249, true, 0], '£2'],
  [[250, true, 0], '£3'],
  [[-250, true, 0], '- £3'],
  [[-49, true, 0], '£0'],
  [[undefined as unknown as number], 'NaN'],
])('%j pence read %s', (amount, text) => {
  expect(formatPenceToPounds(...amount)).toBe(text);
});

// 1.005 is stored as slightly less than that, so it rounds down.
test.each<[Amount, string]>([
  [[1_000_000], '£1,000,000.00'],
  [[-1234.5, false], '- 1,234.50'],
  [[1234.5, true, 2, ''], '£1234.50'],
  [[-0.004], '£0.00'],
  [[1.005], '£1.00'],
  [[NaN], 'NaN'],
  [[Infinity], 'NaN'],
])('%j pounds read %s', (amount, text) => {
  expect(formatNumberToPounds(...amount)).toBe(text);
});

// Other characters are dropped before the number is read. "abc" becomes an empty text, which
// counts as 0, while "1.2.3" keeps both points and can't be read.
test.each([
  ['£1,234.56', 123456],
  ['12.5', 1250],
  ['12.', 1200],
  ['.5', 50],
  ['0.29', 29],
  ['-5', 500],
  [' 7 ', 700],
  ['', 0],
  ['abc', 0],
  [undefined, 0],
  ['.', NaN],
  ['1.2.3', NaN],
])('"%s", as typed, is %d pence', (text, pence) => {
  expect(formatPoundStringToPence(text)).toBe(pence);
});

// "£5" and "1e3" fail the pattern. "1-2" passes it but isn't a number. `toBe` tells 0 from -0, so
// -0.001 also proves that rounding leaves no negative zero.
test.each([
  ['-12.34', -1234],
  ['+12.34', 1234],
  [' -0.29 ', -29],
  [-0.001, 0],
  [-1.15, -115],
  ['', 0],
  ['£5', NaN],
  ['1,234', NaN],
  ['1e3', NaN],
  ['0x10', NaN],
  ['1-2', NaN],
])('"%s", from the API, is %d pence', (text, pence) => {
  expect(formatPoundStringToPenceWithNegative(text)).toBe(pence);
});

test('pence survive the way to pounds and back', () => {
  for (let pence = -30_000; pence <= 30_000; pence += 1) {
    const { value } = preparePenceInputFromPounds(convertPenceToPounds(pence));
    // Asserting just on a mismatch spares 60,001 assertions, and a failure still names the amount.
    if (value !== pence) expect(value).toBe(pence);
  }
  expect(convertPenceToPounds(199, 0)).toBe(2);
});

test.each([
  ['123456', '12-34-56'],
  ['12-34-56', '12-34-56'],
  ['1234', '12-34'],
  ['12345', '12-34-5'],
  ['1234567', '12-34-56'],
  ['', ''],
  [undefined, ''],
])('sort code %s reads %s', (text, sortCode) => {
  expect(formatSortCode(text)).toBe(sortCode);
});

test.each([
  [-1234.5, '-1,234.5'],
  [1234567, '1,234,567'],
  ['1,234.56', '1,234.56'],
  ['£12345.6789', '£12,345.6789'],
  ['', ''],
])('%s in thousands is %s', (value, text) => {
  expect(formatThousands(value)).toBe(text);
});

test('a typed value is stripped to its digits and points', () => {
  expect(removeNotNumbers(12.5)).toBe('125');
  expect(removeNotNumbers('٣4')).toBe('4');
  expect(getAmountOnly('£1,234.50')).toBe('1234.50');
  expect(getAmountOnly(-7)).toBe('7');
  expect(getAmountOnly()).toBe('');
  expect(formatThousands(1234, ' ')).toBe('1 234');
});
