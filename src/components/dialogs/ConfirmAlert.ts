import { showDialog } from '@/app/platform/dialog';

/** Asks a question with two answers. The promise resolves for the second button and rejects for the first. */
export async function ConfirmAlert(
  title: string,
  message: string,
  confirmLabel = 'Confirm',
  cancelLabel = 'Cancel',
): Promise<void> {
  const buttons = [{ label: cancelLabel, role: 'cancel' }, { label: confirmLabel }] as const;
  // Nothing went wrong, so there is no error to give.
  if ((await showDialog({ title, message, buttons })) === 0) return Promise.reject();
}
