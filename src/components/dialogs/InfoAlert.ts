import { showDialog } from '@/app/platform/dialog';

/** Tells the customer something, under the app's name if there is only one text. Resolves when it has been read. */
export async function InfoAlert(title: string, message?: string): Promise<void> {
  const texts = message ? { title, message } : { title: 'QV', message: title };
  await showDialog({ ...texts, buttons: [{ label: 'Ok' }] });
}
