import { showDialog } from '@/core/platform/dialog';
import { onLogout } from '@/core/session/onLogout';

// A log-out makes running requests fail at once. Messages about these failures are not shown.
let isCutOff = false;
onLogout(() => {
  isCutOff = true;
  setTimeout(() => (isCutOff = false));
});

/** Shows a message, under the app's name if there is only one text. Resolves when the customer has closed it. */
export async function InfoAlert(title: string, message?: string): Promise<void> {
  if (isCutOff) return;
  const texts = message ? { title, message } : { title: 'QV', message: title };
  await showDialog({ ...texts, buttons: [{ label: 'Ok' }] });
}
