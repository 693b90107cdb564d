/*
 * Runs the calling functions against a simulated phone, whose state records what was dialled,
 * opened and copied, and reads the dialog that the customer gets.
 */
import { screen, waitFor } from '@testing-library/react';
import { phone } from '@/core/platform/phone-panel/phone';
import { callCustomerServices, callNumber, openURL } from './index';

beforeEach(() => {
  // The tests share this one phone, so an earlier number or clipboard would otherwise show up in
  // the next test.
  phone.reset();
  jest.spyOn(window, 'open').mockReturnValue(null);
});
// A dialog left open would make `findByRole` fail on two matches, and would break the check that
// no dialog appears.
afterEach(() => document.querySelectorAll('dialog').forEach((dialog) => dialog.remove()));

const message = async () => (await screen.findByRole('alertdialog')).querySelector('h2')?.textContent;

test('a number is dialled without its blanks', async () => {
  callNumber(' 0333 777 0777 ');
  // The call returns before the phone has dialled, hence the wait. `sanitizeNumber` trims the
  // ends, then drops the inner blanks.
  await waitFor(() => expect(phone.state.lastDialled).toBe('03337770777'));
  callCustomerServices();
  await waitFor(() => expect(phone.state.lastDialled).toBe('08000000000'));
  expect(phone.state.clipboard).toBe('');
});

test('where the phone has no dialler, the number is on the clipboard as it was written', async () => {
  phone.set({ isDiallerMissing: true });
  callNumber('0333 777 0777');
  expect(await message()).toBe(
    "We couldn't start a call, so we copied phone number to your clipboard instead.",
  );
  // `callNumber` dials the sanitized number but hands over the original for copying, so the blanks
  // are still there.
  expect(phone.state.clipboard).toBe('0333 777 0777');
});

test.each(['javascript:alert(1)', 'intent://pay#Intent;end', 'unknown-app:1'])(
  '%s is copied, not opened',
  async (url) => {
    // Without a second argument, the address itself is what gets copied.
    openURL(url);
    expect(await message()).toBe("We couldn't open this URL, so we copied it to your clipboard instead.");
    expect(phone.state).toMatchObject({ clipboard: url, opened: [] });
  },
);

test('an address that fails while it opens leaves the clipboard alone', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  jest.mocked(window.open).mockImplementation(() => {
    throw new Error('Refused');
  });
  openURL('https://example.com/help', 'help');
  // The warning has to come first: checked straight after the call, the clipboard and the dialog
  // would look untouched even if the failure changed them later.
  await waitFor(() => expect(warn).toHaveBeenCalled());
  expect(phone.state.clipboard).toBe('');
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
