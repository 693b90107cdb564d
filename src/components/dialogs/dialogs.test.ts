/*
 * Checks which button of `ConfirmAlert` resolves or rejects its promise, and how `InfoAlert`
 * arranges its texts.
 */
import { fireEvent, screen } from '@testing-library/react';
import { ConfirmAlert, InfoAlert } from '.';

const labels = () => screen.getAllByRole('button').map(({ textContent }) => textContent);
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('a question resolves for its second answer and rejects for its first', async () => {
  const leave = ConfirmAlert('Are you sure?', 'Please confirm you want to leave the app.', 'Logout');
  expect(labels()).toEqual(['Cancel', 'Logout']);
  press('Logout');
  await expect(leave).resolves.toBeUndefined();

  // The label "Get a quote" takes the place of "Cancel", yet it is still the first button, so
  // pressing it rejects.
  const stay = ConfirmAlert('Renewal date', 'Tell us when your insurance ends.', 'Later', 'Get a quote');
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
  // The promise resolves only when the message is closed, so the press must come before the await.
  // Waiting also lets the next case's message show at once.
  press('Ok');
  await read;
});
