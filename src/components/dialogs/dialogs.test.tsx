/*
 * Checks the answers and texts of the dialogs, and then how an open question follows the screen
 * that asked it. The second part runs in the test app, where leaving the screen closes the
 * question without settling its promise, and returning after an expired session asks it again.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { isBiometricsRequiredAtom } from '@/core/session/state/auth';
import { ConfirmAlert, InfoAlert } from '.';

const labels = () => screen.getAllByRole('button').map(({ textContent }) => textContent);
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('a question resolves for its second answer and rejects for its first', async () => {
  const leave = ConfirmAlert('Are you sure?', 'Please confirm you want to leave the app.', 'Logout');
  expect(labels()).toEqual(['Cancel', 'Logout']);
  press('Logout');
  await expect(leave).resolves.toBeUndefined();

  const stay = ConfirmAlert('Renewal date', 'Tell us when your insurance ends.', 'Later', 'Get a quote');
  // Both answers do something, so neither the Escape key nor the phone's back key may choose one.
  fireEvent.keyDown(document.activeElement!, { key: 'Escape' });
  // The first button's label isn't "Cancel", so `ConfirmAlert` marks the question as a choice. If
  // a key had answered it, the press below would find no button.
  phone.pressBack();
  press('Get a quote');
  await expect(stay).rejects.toBeUndefined();
});

test.each([
  [['Success', 'Your bill is paid.'], 'Success', 'Your bill is paid.'],
  [['Your email has been sent.'], 'QV', 'Your email has been sent.'],
  [['Email update failed.', ''], 'QV', 'Email update failed.'],
] as const)('the texts %j stand under the right title', async ([title, message], name, description) => {
  const read = InfoAlert(title, message);
  expect(screen.getByRole('alertdialog', { name, description })).toBeTruthy();
  press('Ok');
  await read;
});

describe('a question closes with the screen that asked it', () => {
  const app = testApp();

  // The last column says whether the question disappears. A screen that merely lies over the asker
  // leaves it open.
  test.each([
    ['the customer goes back', () => app.goBack(), true],
    ['the customer logs out', () => act(logout), true],
    ['the app is locked', () => act(async () => store.set(isBiometricsRequiredAtom, true)), true],
    ['the session expires', () => app.go('SessionExpiredExpired'), true],
    ['the session can’t be renewed for now', () => app.go('SessionExpiredRetry'), true],
    ['another screen lies over it', () => app.go('Browser', { uri: 'about:blank' }), false],
  ])('%s', async (_, leave, isGone) => {
    await app.open();
    await app.go('ReferAFriend');
    // One mock handles both outcomes, so a single check shows that the promise has neither
    // resolved nor rejected.
    const answered = jest.fn();
    ConfirmAlert('Renewal date', 'Tell us when your insurance ends.', 'Later', 'Get a quote').then(
      answered,
      answered,
    );
    await leave();
    expect(screen.queryByRole('alertdialog') === null).toBe(isGone);
    expect(answered).not.toHaveBeenCalled();
    // Closes the question that is still open, so that it doesn't remain for the next test.
    if (!isGone) press('Later');
  });

  // A question closed without an answer makes `choose` wait until its screen is back and then loop
  // to ask again. The caller keeps the same promise throughout, so the answer to the second dialog
  // settles the first call.
  test('and is asked again once the session is renewed', async () => {
    await app.open();
    await app.go('ReferAFriend');
    const answer = ConfirmAlert('Pay again?', 'You may pay twice.', 'Pay again');
    await app.go('SessionExpiredRetry');
    expect(screen.queryByRole('alertdialog')).toBeNull();
    // Leaves the session screen for the one that asked, which brings the question back.
    await app.goBack();
    press('Pay again');
    await expect(answer).resolves.toBeUndefined();
    expect(screen.queryByRole('alertdialog')).toBeNull();
  });
});
