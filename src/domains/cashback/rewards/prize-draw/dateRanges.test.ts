/*
 * Pins the UK date arithmetic of the prize draw to fixed moments in summer, in winter and around
 * both changes of the clocks.
 */
import { configureDates } from '@/shell/start/configureDates';
import { daysSince } from '@/components/formatters/ukTime';
import { getTopWinnersFromDate, getTotalsFromDate, nextDraw, shouldPoll } from './dateRanges';

// The first table calls the date functions while this file loads, so the setup has to run before
// it.
configureDates();

const at = (date: string) => Date.parse(date);

// In June the UK is an hour ahead of UTC, so midnight on 3 June is 23:00 UTC on 2 June. Three
// months before 31 May would be 31 February, which becomes the 29th.
test.each([
  ['7 days', getTotalsFromDate(7, at('2024-06-10T13:30:00Z')), '2024-06-02T23:00:00.000Z'],
  [
    '30 days across a change of the clocks',
    getTotalsFromDate(30, at('2024-04-10T09:00:00Z')),
    '2024-03-11T00:00:00.000Z',
  ],
  [
    '3 months, to the end of a shorter one',
    getTopWinnersFromDate(3, at('2024-05-31T12:00:00Z')),
    '2024-02-29T00:00:00.000Z',
  ],
  ['all time', getTotalsFromDate(0), undefined],
])('%s begin at midnight in the UK', (_, from, expected) => expect(from).toBe(expected));

// The gap between two draws is 24 hours in summer, 23 in March and 25 in October.
test.each([
  ['in summer', '2024-06-09T10:00:00Z', '2024-06-10T10:00:00Z'],
  ['when the clocks go forward', '2024-03-30T11:00:00Z', '2024-03-31T10:00:00Z'],
  ['when the clocks go back', '2024-10-26T10:00:00Z', '2024-10-27T11:00:00Z'],
])('the next draw is at eleven %s', (_, draw, next) => {
  expect(nextDraw(draw)).toBe(at(next));
  // The window ends exactly 300,000 ms after the next draw, and that last moment no longer counts.
  expect([-1, 299_999, 300_000].map((after) => shouldPoll(draw, at(next) + after))).toEqual([
    true,
    true,
    false,
  ]);
  // A draw counts as today's until the next one.
  expect([-1, 0].map((after) => daysSince(draw, at(next) + after))).toEqual([0, 1]);
});
