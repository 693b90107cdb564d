/*
 * Checks which dates count as a renewal date, and that the day stays the same whatever the time
 * zone.
 */
import { convertPlainTextToDate, daysUntil, maskDate, renewalDateSchema } from './renewalDate';

// The clock stands still late on 15 June 2027. queueMicrotask stays real so that work queued with
// it still runs.
beforeAll(() => jest.useFakeTimers({ now: new Date('2027-06-15T22:30:00Z'), doNotFake: ['queueMicrotask'] }));
afterAll(() => jest.useRealTimers());

// The range runs from tomorrow to the same day next year, both included. 31 June doesn't exist,
// and days and months need two digits.
test.each([
  ['', false],
  ['15-06-2027', false],
  ['16-06-2027', true],
  ['15-06-2028', true],
  ['16-06-2028', false],
  ['31-06-2027', false],
  ['1-7-2027', false],
])('whether %s is a renewal date: %s', (renewalDate, is) => {
  expect(renewalDateSchema.safeParse({ renewalDate }).success).toBe(is);
});

test('a renewal date is a calendar day, in every time zone', () => {
  const date = convertPlainTextToDate('30-07-2027')!;
  // 15 days are left in June and 30 follow in July, which makes 45.
  expect([date.toISOString(), daysUntil(date)]).toEqual(['2027-07-30T00:00:00.000Z', 45]);
  // A dash appears only once a digit follows it, at the third and the fifth digit.
  expect(['3', '300', '30072', '30072027'].map(maskDate)).toEqual(['3', '30-0', '30-07-2', '30-07-2027']);
});
