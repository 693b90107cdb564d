/*
 * Checks how the latest live date is picked from a group's services, and when the groups as a
 * whole no longer hold news. The second part passes its own moment, so no clock has to be faked.
 */
import { ServiceStatus } from '@/core/graphql/schema.generated';
import { getLatestLiveDate, liveServicesExceed14Days } from './liveDates';

const { None, InProgress, Live, Ended } = ServiceStatus;

/**
 * Fourteen days earlier is noon on 6 March. Exactly then is still news, and a minute before it is
 * not.
 */
const NOW = Date.parse('2025-03-20T12:00:00Z');
/**
 * Without a date, the whole liveSince is null and not just the date inside it.
 */
const service = (status: ServiceStatus, date?: string) => ({ status, liveSince: date ? { date } : null });

test.each([
  ['no service', [], undefined],
  ['no live service', [service(InProgress, '2025-03-01'), service(Ended, '2025-03-02')], undefined],
  ['a live service without a date', [service(Live)], undefined],
  ['an unreadable date', [service(Live, 'soon')], undefined],
  [
    'several services, in any order',
    [service(Live, '2025-01-05'), service(Live, '2025-03-01'), service(Live), service(Ended, '2025-03-09')],
    '2025-03-01T00:00:00.000Z',
  ],
])('the latest live date of %s', (_, services, latest) => {
  // Britain is on GMT on 1 March, so midnight there is also midnight in UTC. The ended service has
  // a later date, which must not win.
  expect(getLatestLiveDate(services)?.toISOString()).toBe(latest);
});

const none = { status: None };
/**
 * Without a date the service is live since an unknown time, which must count as news.
 */
const live = (liveDate?: string) => ({ status: Live, liveDate: liveDate ? new Date(liveDate) : undefined });

test.each([
  ['nothing at all', [none, none], true],
  ['something that has ended', [{ status: Ended }, none], true],
  ['an order', [{ status: InProgress }, live('2024-01-01')], false],
  ['live for 14 days and a minute', [live('2025-03-06T11:59:00Z'), none], true],
  ['live for exactly 14 days', [live('2025-03-06T12:00:00Z'), none], false],
  ['live from tomorrow', [live('2025-03-21')], false],
  ['live since an unknown date', [live()], false],
  ['one old and one new service', [live('2024-01-01'), live('2025-03-19')], false],
  ['no response', [{}], false],
])('with %s, no service is new: %s', (_, groups, hasNoNews) => {
  expect(liveServicesExceed14Days(groups, NOW)).toBe(hasNoNews);
});
