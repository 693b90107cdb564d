import { showDialog } from '@/core/platform/dialog';
import { onLogout } from '@/core/session/onLogout';

// A log-out makes running requests fail at once. Messages about these failures are not shown.
let isCutOff = false;
/** Resolves when the customer has closed the messages so far. */
let read: Promise<unknown> | undefined;
onLogout(() => {
  read = undefined;
  isCutOff = true;
  setTimeout(() => (isCutOff = false));
});

/**
 * Shows a message, under the app's name if there is only one text. Resolves when the customer has closed it. A message
 * waits for the earlier ones, so that the newest is read last.
 */
export async function InfoAlert(title: string, message?: string): Promise<void> {
  if (isCutOff) return;
  const texts = message ? { title, message } : { title: 'QV', message: title };
  const show = () => showDialog({ ...texts, buttons: [{ label: 'Ok' }] });
  const shown = read ? read.then(show) : show();
  read = shown;
  await shown;
  if (read === shown) read = undefined;
}
