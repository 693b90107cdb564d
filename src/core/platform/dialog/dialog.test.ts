import { fireEvent, screen } from '@testing-library/react';
import { showDialog } from '.';

const escape = () => fireEvent.keyUp(document.activeElement!, { key: 'Escape' });

test('A question can be answered with the keyboard', async () => {
  const opener = document.body.appendChild(document.createElement('button'));
  opener.focus();
  const buttons = [{ label: 'Cancel', role: 'cancel' }, { label: 'Logout' }] as const;

  const confirmed = showDialog({ title: 'Are you sure?', message: 'You leave the app.', buttons });
  const dialog = screen.getByRole('alertdialog', {
    name: 'Are you sure?',
    description: 'You leave the app.',
  });
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Logout' }));
  fireEvent.click(document.activeElement!);
  expect(await confirmed).toBe(1);
  expect(dialog.isConnected).toBe(false);
  expect(document.activeElement).toBe(opener);

  const sheetBeneath = jest.fn();
  document.addEventListener('keyup', sheetBeneath);
  const cancelled = showDialog({ title: 'Are you sure?', buttons });
  escape();
  expect(await cancelled).toBe(0);
  expect(sheetBeneath).not.toHaveBeenCalled();
});

test('A dialog without a cancel button closes only by its button', async () => {
  const read = showDialog({ title: 'Email sent' });
  escape();
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  expect(await read).toBe(0);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
