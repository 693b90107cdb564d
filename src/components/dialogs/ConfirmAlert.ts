import { showDialog } from '@/core/platform/dialog';
import { watchScreen } from './watchScreen';

/**
 * Asks a question with two answers. The promise resolves for the second button and rejects for the first. If the
 * screen that asked closes, so does the question, and the promise stays pending: neither answer is wanted any more.
 * A question that an expired session has covered is asked again once the session is renewed.
 */
export async function ConfirmAlert(
  title: string,
  message: string,
  confirmLabel = 'Confirm',
  cancelLabel = 'Cancel',
): Promise<void> {
  const buttons = [{ label: cancelLabel, role: 'cancel' }, { label: confirmLabel }] as const;
  const isChoice = cancelLabel !== 'Cancel';
  let answer = -1;
  while (answer === -1) {
    const asker = watchScreen();
    answer = await showDialog({ title, message, buttons, isChoice, signal: asker.signal });
    if (answer === -1) await asker.isBack;
    else asker.stop();
  }
  // A cancelled question isn't an error, so the promise rejects without one.
  if (answer === 0) return Promise.reject();
}

/** Like `ConfirmAlert`, but resolves for both buttons: true for the second one. */
export const asks = (...question: Parameters<typeof ConfirmAlert>): Promise<boolean> =>
  ConfirmAlert(...question).then(
    () => true,
    () => false,
  );
