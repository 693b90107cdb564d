/*
 * Checks which schemes `openOtherApp` hands to the phone, with `openUrl` mocked so that nothing
 * really opens and its calls can be counted.
 */
import { openUrl } from '@/core/platform/links';
import { openOtherApp } from './openOtherApp';

jest.mock('@/core/platform/links', () => ({ openUrl: jest.fn() }));

const opener = jest.mocked(openUrl);

// The reset also drops the rejection that the last test sets.
beforeEach(() => opener.mockReset().mockResolvedValue());

test.each(['https://shop.example/paid', 'bank://pay?id=1', 'com.bank.app:pay'])(
  '%s opens',
  async (address) => {
    expect(await openOtherApp(address)).toBe(true);
    expect(opener.mock.calls).toEqual([[address]]);
  },
);

test.each([
  'QV://home',
  'larkspire:home',
  'applinks://app.qv.example/home',
  'example.qv.app://home',
  'javascript:alert(1)',
  'data:text/html,Hello',
  'file:///data/auth-store',
  'content://contacts/people',
  'Intent://pay#Intent;end',
  'about:blank',
  'blob:https://shop.example/1',
  ' qv://home',
  'pay',
  '',
])('"%s" is refused', async (address) => {
  expect(await openOtherApp(address)).toBe(false);
  expect(opener).not.toHaveBeenCalled();
});

test('it says when the phone has no app for the address', async () => {
  opener.mockRejectedValue(new Error('No app'));
  expect(await openOtherApp('bank://pay')).toBe(false);
});
