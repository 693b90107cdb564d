import { act, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { logIn, testSandbox } from '../../../../tests/support/sandbox';
import { setFlags } from '../../../../sandbox/flags/service';
import { App } from '@/app/shell/App';
import { configureDates } from '@/app/start/dates';
import { logout } from '@/auth/session/logout';
import { shouldDisplayBanner } from './shouldDisplayBanner';

const sandbox = testSandbox();
beforeAll(configureDates);

const inDays = (days: number) => dayjs().add(days, 'day').toISOString();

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
] as const)('the banner with %s', (_, [message, from, to], isShown) => {
  expect(shouldDisplayBanner(message, from, to)).toBe(isShown);
});

test('the banner shows whatever becomes of the cards, also with a severity that nobody knows', async () => {
  setFlags(sandbox.world, {
    alert_banner: { title: 'Power cut', message: 'We are on it.', severity: 'huge' },
  });
  sandbox.faults.add({ path: '/messaging/cards', kind: 'drop' });
  logIn(sandbox);
  render(<App />);
  expect((await screen.findByTestId('alert-banner')).textContent).toBe('Power cutWe are on it.');
  await screen.findByText("We're getting your messages ready");
  await act(logout);
});
