/*
 * Checks with a table of messages and schedules when shouldDisplayBanner lets a banner show.
 */
import dayjs from 'dayjs';
import { configureDates } from '@/app/start/dates';
import { shouldDisplayBanner } from './shouldDisplayBanner';

beforeAll(configureDates);

/**
 * Counted from the present moment, so the cases hold on whatever day they run.
 */
const inDays = (days: number) => dayjs().add(days, 'day').toISOString();

// An end alone is measured from 1970, so only the end decides: tomorrow gives true, yesterday
// false.
test.each([
  ['no message', [''], false],
  ['no schedule', ['Outage'], true],
  ['over', ['Outage', inDays(-2), inDays(-1)], false],
  ['running', ['Outage', inDays(-1), inDays(1)], true],
  ['still to come', ['Outage', inDays(1), inDays(2)], false],
  ['an end alone, to come', ['Outage', undefined, inDays(1)], true],
  ['an end alone, past', ['Outage', undefined, inDays(-1)], false],
  ['an unreadable end', ['Outage', inDays(1), 'soon'], true],
  ['a start after its end', ['Outage', inDays(1), inDays(-1)], true],
  ['an empty message in time', ['', inDays(-1), inDays(1)], false],
] as const)('%s', (_, [message, from, to], isShown) => {
  expect(shouldDisplayBanner(message, from, to)).toBe(isShown);
});
