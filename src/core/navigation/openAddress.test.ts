/*
 * Checks the three ways an address can go: into the app's link atom, out to the simulated phone,
 * or nowhere. The tables of addresses read both places, so an address that went to the wrong one
 * is noticed. The phone and the atom keep their state between tests, so both are cleared before
 * each one.
 */
import { waitFor } from '@testing-library/react';
import { crashReports } from '@tests/support/crashReports';
import { testSandbox } from '@tests/support/sandbox';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { deepLinkAtom } from './links';
import { openAddress } from './openAddress';

const sandbox = testSandbox();

beforeEach(() => {
  phone.reset();
  store.set(deepLinkAtom, '');
  jest.spyOn(window, 'open').mockReturnValue(null);
});

// Links into the app wait in this atom until the login.
const linksInside = () => store.get(deepLinkAtom);

test.each([
  'qv://bills',
  'larkspire://home/dashboard',
  'QV://bills',
  'https://app.qv.example/bills?from=card',
  'https://app.qv.example',
])('%s stays inside the app', async (address) => {
  expect(await openAddress(address)).toBe(true);
  expect(linksInside()).toBe(address);
  expect(phone.state.opened).toEqual([]);
});

test.each([
  'https://example.com/offer',
  'http://example.com',
  'mailto:help@example.com',
  'tel:08000000000',
  // This host only begins like the app's link host.
  'https://app.qv.example.attacker.example/bills',
])('%s is opened by the phone', async (address) => {
  expect(await openAddress(address)).toBe(true);
  expect(phone.state.opened).toEqual([address]);
  expect(linksInside()).toBe('');
});

// `NotificationCenter` has no scheme at all, and fails the same pattern as the unlisted schemes.
test.each([
  'javascript:alert(1)',
  'intent://pay#Intent;end',
  'file:///data/auth-store',
  'market://details?id=app',
  'NotificationCenter',
])('%s is refused', async (address) => {
  expect(await openAddress(address)).toBe(false);
  expect(phone.state.opened).toEqual([]);
  expect(linksInside()).toBe('');
});

test('a phone number is dialled without its blanks', async () => {
  await openAddress('tel:0800 138%201111');
  expect(phone.state.lastDialled).toBe('08001381111');
});

test('a refused address is reported without its query', async () => {
  void initSentry(beforeSend);
  await openAddress('intent:pay?token=secret');
  // `openAddress` doesn't wait for its report, so the report can arrive after the promise has
  // resolved.
  await waitFor(() =>
    expect(crashReports(sandbox).map(({ message }) => message)).toContain(
      'An address was refused: intent:pay',
    ),
  );
});

test('on a phone without a dialler, a phone number resolves to false', async () => {
  phone.set({ isDiallerMissing: true });
  // The false comes from `canOpenUrl`; a failure of `openUrl` itself would still give true.
  expect(await openAddress('tel:08000000000')).toBe(false);
});
