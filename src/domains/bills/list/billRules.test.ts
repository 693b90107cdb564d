/*
 * Tests the rules for bills: how amounts and titles are written, which bill belongs to a month,
 * how the years are grouped, when a bill is being prepared and how much of it is paid. One helper
 * makes the bills, and tests that depend on today set the clock first. Several times lie next to
 * midnight, because days and months follow UK time and not the device's zone.
 */
import {
  formatBalance,
  getBillForCurrentMonth,
  getBillForSpecifiedMonth,
  getBillListItemProps,
  getBillsGroupedByYear,
  getIsPreparingCurrentMonthBill,
  getPartialPaymentAmount,
  type AccountBill,
} from './billRules';
import { getNextMonthString, monthCount } from '@/components/formatters';

/**
 * Invoice dates are in seconds, while Date.parse returns milliseconds. A date without a time means
 * midnight UTC.
 */
const seconds = (date: string) => Date.parse(date) / 1000;

/**
 * The ID defaults to the date as text, so a bill without a date is called 'null' in the expected
 * groups. Totals are text in pounds, unlike due balances, which are numbers in pence.
 */
const bill = (date: string | null, pounds: string | null = '100.00', invoiceId = `${date}`): AccountBill => ({
  invoiceId,
  invoiceDate: date ? { seconds: seconds(date) } : null,
  total: { value: pounds },
  url: '',
  bexBillAvailable: false,
});

const setClock = (now: string) => jest.useFakeTimers({ now: new Date(now) });
// Otherwise the fake clock would stay on for the tests that follow.
afterEach(() => jest.useRealTimers());

// An empty total must not become £0.00, although Number('') is 0.
test.each([
  ['a debt', '75.20', '£75.20'],
  ['thousands', '1234.5', '£1,234.50'],
  ['a credit', '-12.34', '+£12.34'],
  ['nothing', '0.00', '£0.00'],
  ['no total', null, undefined],
  ['an empty total', '', undefined],
  ['text that is no number', 'soon', undefined],
])("a bill's amount: %s", (_, pounds, amount) => {
  expect(getBillListItemProps(bill('2025-03-01', pounds)).amount).toBe(amount);
});

test.each([
  // In summer, midnight in the UK is 23:00 UTC of the day before.
  ['2025-06-30T23:00:00Z', 'July 2025'],
  ['2025-12-31T23:59:59Z', 'December 2025'],
  ['2026-01-01T00:00:00Z', 'January 2026'],
])('a bill of %s is for %s, in every time zone', (date, title) => {
  expect(getBillListItemProps(bill(date)).title).toBe(title);
});

test('this month’s bill and the previous one are found across the turn of the year', () => {
  setClock('2026-01-31T12:00:00Z');
  // Two bills fall in January 2026, and the later one must win. The bill of January 2025 shows
  // that the month alone isn't enough for a match.
  const [december, first, second] = [bill('2025-12-01'), bill('2026-01-02'), bill('2026-01-20')];
  const bills = [december, first, second, bill('2025-01-01')];
  expect(getBillForCurrentMonth(bills)).toBe(second);
  // One less than the count for January must mean December of the year before.
  expect(getBillForSpecifiedMonth(bills, monthCount() - 1)).toBe(december);
  expect(getNextMonthString(seconds('2025-12-01'))).toBe('January');
});

test('bills are grouped by year, newest first, and a bill without a date leads the list', () => {
  // The bill without a date is expected in the clock's year, 2026, ahead of the dated one.
  setClock('2026-02-10T12:00:00Z');
  const bills = [bill('2025-12-01'), bill(null), bill('2026-01-01'), bill('2025-11-01')];
  const groups = getBillsGroupedByYear(bills).map(({ year, bills: inYear }) => [
    year,
    inYear.map(({ invoiceId }) => invoiceId),
  ]);
  expect(groups).toEqual([
    [2026, ['null', '2026-01-01']],
    [2025, ['2025-12-01', '2025-11-01']],
  ]);
});

// 23:00 UTC on 5 July is already midnight on the 6th in the UK, so the bill counts as being
// prepared. At the same hour on 5 March, in winter, it is still the 5th there.
test.each([
  ['the 5th', '2026-03-05T23:00:00Z', 5000, false, false],
  ['the 6th', '2026-03-06T00:00:00Z', 5000, false, true],
  ['the 6th in the UK, and the 5th elsewhere', '2026-07-05T23:00:00Z', 5000, false, true],
  ['a credit', '2026-03-20T12:00:00Z', -5000, false, true],
  ['nothing due', '2026-03-20T12:00:00Z', 0, false, false],
  ['a bill that is out', '2026-03-20T12:00:00Z', 5000, true, false],
])('whether this month’s bill is being prepared: %s', (_, now, duePence, hasBill, isPreparing) => {
  setClock(now);
  expect(getIsPreparingCurrentMonthBill(duePence, hasBill)).toBe(isPreparing);
});

// A bill of £100.00 is 10,000 pence, so 4000 due means that 6000 are paid. There is a paid part
// only if the due balance is above zero and below the total.
test.each([
  ['a part is due', '100.00', 4000, 6000],
  ['all is due', '100.00', 10_000, undefined],
  ['older debts are due too', '100.00', 15_000, undefined],
  ['nothing is due', '100.00', 0, undefined],
  ['a credit', '100.00', -500, undefined],
  ["a credit bill isn't a paid one", '-100.00', 4000, undefined],
  ['no total', null, 4000, undefined],
])('the paid part of a bill: %s', (_, pounds, duePence, paidPence) => {
  expect(getPartialPaymentAmount(duePence, bill('2026-03-01', pounds))).toBe(paidPence);
});

// The map call also passes the index, so an optional second parameter of formatBalance would
// receive it here.
test('a credit is written with a plus sign, never with a minus', () => {
  expect([0, 123_456, -1234].map(formatBalance)).toEqual(['£0.00', '£1,234.56', '+£12.34']);
});
