import { showDialog } from '@/core/platform/dialog';
import { onLogout } from '@/core/session/onLogout';

// What a log-out cuts off fails at that moment, and has nobody left to tell.
let isCutOff = false;
onLogout(() => {
  isCutOff = true;
  setTimeout(() => (isCutOff = false));
});

/** Tells the customer something, under the app's name if there is only one text. Resolves when it has been read. */
export async function InfoAlert(title: string, message?: string): Promise<void> {
  if (isCutOff) return;
  const texts = message ? { title, message } : { title: 'QV', message: title };
  await showDialog({ ...texts, buttons: [{ label: 'Ok' }] });
}
