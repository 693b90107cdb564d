import { phone } from '../phone-panel/phone';
import { STYLE } from './dialogStyle';
import type { ShowDialog } from './types';

export type { Dialog, DialogButton } from './types';

let made = 0;

export const showDialog: ShowDialog = ({
  title,
  message,
  buttons = [{ label: 'OK' }],
  isChoice = false,
  signal,
}) =>
  new Promise((resolve) => {
    const id = `dialog-${(made += 1)}`;
    const opener = document.activeElement;
    const dialog = document.createElement('dialog');
    const add = (tag: string, text: string, attributes: Record<string, string> = {}) => {
      const element = document.createElement(tag);
      element.textContent = text;
      for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, value);
      return element;
    };

    dialog.className = 'phone-dialog';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-labelledby', `${id}-title`);
    dialog.append(add('style', STYLE), add('h2', title, { id: `${id}-title` }));
    if (message) {
      dialog.setAttribute('aria-describedby', `${id}-message`);
      dialog.append(add('p', message, { id: `${id}-message` }));
    }

    // The back key doesn't close a phone's dialog, nor the screen behind it.
    const releaseBackKey = phone.onBackKey(() => dialog.isConnected);
    const close = () => {
      if (!dialog.isConnected) return;
      releaseBackKey();
      dialog.remove();
      if (opener instanceof HTMLElement) opener.focus();
    };
    signal?.addEventListener('abort', () => {
      close();
      resolve(-1);
    });

    const row = add('div', '');
    for (const [place, { label, role = '' }] of buttons.entries()) {
      const button = add('button', label, { type: 'button', 'data-role': role });
      button.addEventListener('click', () => {
        close();
        resolve(place);
      });
      row.append(button);
    }
    dialog.append(row);

    // Escape would close the dialog without an answer. Here it presses the cancel button.
    dialog.addEventListener('keydown', (event) => event.key === 'Escape' && event.preventDefault());
    dialog.addEventListener('keyup', (event) => {
      if (event.key !== 'Escape') return;
      // An open sheet beneath would close too.
      event.stopPropagation();
      if (!isChoice) dialog.querySelector<HTMLElement>('[data-role="cancel"]')?.click();
    });
    document.body.append(dialog);
    // The page of unit tests has no `showModal`.
    if (dialog.showModal) dialog.showModal();
    else dialog.open = true;
    row.querySelector<HTMLElement>('button:last-child')?.focus();
  });
