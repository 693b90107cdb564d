import { showDialog, type Dialog } from '@/core/platform/dialog';
import { watchScreen } from './watchScreen';

/**
 * Asks a question, and resolves to the index of the answer. If the screen that asked closes, so does the question, and
 * the promise stays pending: no answer is wanted any more. A question that an expired session has covered is asked again
 * once the session is renewed.
 */
export async function choose(question: Dialog): Promise<number> {
  for (;;) {
    const asker = watchScreen();
    const answer = await showDialog({ ...question, signal: asker.signal });
    if (answer !== -1) {
      asker.stop();
      return answer;
    }
    await asker.isBack;
  }
}

/** Asks a question with two answers. The promise resolves for the second button and rejects for the first. */
export async function ConfirmAlert(
  title: string,
  message: string,
  confirmLabel = 'Confirm',
  cancelLabel = 'Cancel',
): Promise<void> {
  const buttons = [{ label: cancelLabel, role: 'cancel' }, { label: confirmLabel }] as const;
  const answer = await choose({ title, message, buttons, isChoice: cancelLabel !== 'Cancel' });
  // A cancelled question isn't an error, so the promise rejects without one.
  if (answer === 0) return Promise.reject();
}

/** Like `ConfirmAlert`, but resolves for both buttons: true for the second one. */
export const asks = (...question: Parameters<typeof ConfirmAlert>): Promise<boolean> =>
  ConfirmAlert(...question).then(
    () => true,
    () => false,
  );
