import { showDialog } from '@/core/platform/dialog';
import { watchScreen } from './watchScreen';

/**
 * Asks a question with two answers. The promise resolves for the second button and rejects for the first. If the screen
 * that asked goes, so does the question, and nothing happens: by then neither answer is wanted.
 */
export async function ConfirmAlert(
  title: string,
  message: string,
  confirmLabel = 'Confirm',
  cancelLabel = 'Cancel',
): Promise<void> {
  const buttons = [{ label: cancelLabel, role: 'cancel' }, { label: confirmLabel }] as const;
  const asker = watchScreen();
  const isChoice = cancelLabel !== 'Cancel';
  const answer = await showDialog({ title, message, buttons, isChoice, signal: asker.signal });
  asker.stop();
  // Nothing went wrong, so there is no error to give.
  if (answer === 0) return Promise.reject();
}

/** The same question, for those who go on after either answer: true for the second button. */
export const asks = (...question: Parameters<typeof ConfirmAlert>): Promise<boolean> =>
  ConfirmAlert(...question).then(
    () => true,
    () => false,
  );
