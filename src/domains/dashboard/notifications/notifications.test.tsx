/*
 * Checks when the alert banner shows: first by calling shouldDisplayBanner with many schedules and
 * with a fixed clock, then in the opened app with the banner's flag set.
 */
import { screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { testApp } from '@tests/support/app';
import { configureDates } from '@/shell/start/configureDates';
import { shouldDisplayBanner } from './shouldDisplayBanner';

const { sandbox, open } = testApp();
// isBetween, which shouldDisplayBanner calls, is a dayjs plugin, so the dates are set up before
// the first case.
beforeAll(configureDates);

const inDays = (days: number) => dayjs().add(days, 'day').toISOString();

// In the case with a start after its end, now still lies between the two days, and isBetween
// accepts its limits in either order. With an unreadable end, the start isn't looked at, even if
// it is still to come.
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
] as const)('whether the banner is shown: %s', (_, [message, from, to], isShown) => {
  expect(shouldDisplayBanner(message, from, to)).toBe(isShown);
});

test('a schedule without an offset is in UK time', () => {
  jest.useFakeTimers({ now: new Date('2027-07-01T08:30:00Z'), doNotFake: ['queueMicrotask'] });
  // In July, 08:30 UTC is 09:30 in the UK, which lies between 09:00 and 10:00. Read as UTC, the
  // start would still be ahead.
  expect(shouldDisplayBanner('Outage', '2027-07-01T09:00', '2027-07-01 10:00:00')).toBe(true);
  // Over since 09:00 UK time. Read as UTC, that end would still be half an hour away.
  expect(shouldDisplayBanner('Outage', '2027-07-01', '2027-07-01T09:00')).toBe(false);
  jest.useRealTimers();
});

test('the banner is shown with an unknown severity, and if the cards can’t be loaded', async () => {
  // The banner comes from a flag and not from the cards, so it has to appear although their
  // request is dropped.
  sandbox.faults.add({ path: '/messaging/cards', kind: 'drop' });
  await open({
    flags: { alert_banner: { title: 'Power cut', message: 'We are on it.', severity: 'huge' } },
  });
  // Title and message are separate elements, so their texts join without a space.
  expect((await screen.findByTestId('alert-banner')).textContent).toBe('Power cutWe are on it.');
  await screen.findByText("We're getting your messages ready");
});
